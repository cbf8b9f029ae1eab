using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Platform.Payments;

/// <summary>
/// Payments without real money: the cashier takes the price in the good's row, jewels or minutes of income, and limits
/// the sales in a day, a week or a month.
/// </summary>
/// <param name="asks">If false, the price is taken without asking, for simulations.</param>
public sealed class Cashier(bool asks) : IPayments
{
    private const long SecondsPerMonth = 30 * 24 * 60 * 60;

    private static SaveMgr Records => SaveMgr.It;

    /// <summary>
    /// Forgets the months that were begun while the computer's clock was ahead. They are over, and would lock their
    /// goods again when those days come.
    /// </summary>
    public static void ForgetMonthsAhead()
    {
        foreach (var good in TableManager.It.table.ShopData)
        {
            if (Records.stats.Get(MonthEndKey(good)) > Time.Ticks + SecondsPerMonth)
                Records.stats.Set(MonthEndKey(good), 0);
        }
    }

    public PriceTag PriceOf(ShopData good) =>
        IsSoldOut(good) ? new(LanguageConfig.Get("收银_售罄"), IsSoldOut: true) : TagOf(CostOf(good));

    public void Buy(ShopData good, Action deliver, Func<bool>? isAllowed = null)
    {
        // The price that the player agrees to holds, also if the income grows meanwhile.
        var cost = CostOf(good);
        if (!MaySell())
            return;
        if (asks)
            UIManager.It.Open<CashierContent>(UILayer.top)?.Offer(good, TagOf(cost), Sell);
        else
            Sell();

        bool MaySell() => isAllowed?.Invoke() != false && CanSell(good, cost);

        void Sell()
        {
            if (!MaySell())
                return;
            Take(cost);
            CountSale(good);
            deliver();
        }
    }

    private static RewardSystem.RewardData CostOf(ShopData good) =>
        good.Price == "" ? new(Const.JewelID, 0)
        : int.TryParse(good.Price, out int jewels) ? new(Const.JewelID, jewels)
        : RewardSystem.Parse(good.Price);

    private static PriceTag TagOf(RewardSystem.RewardData cost) => cost is { Count: 0, BigCount: 0 }
        ? new(LanguageConfig.Get("免费"))
        : new(cost.CountToString(), GameApp.GetUtility<UIUtility>().GetCoinSpriteById(cost.ID));

    private static bool CanSell(ShopData good, RewardSystem.RewardData cost)
    {
        if (IsSoldOut(good))
            UIManager.It.ShowTips(LanguageConfig.Get("购买次数已用完"));
        else if (Records.mainFactory.Coin.Value < cost.BigCount
            || !Records.InventoryCtrl.HasCountByID(cost.ID, cost.Count))
            UIManager.It.ShowItemEnoughTips(cost.ID);
        else
            return true;
        return false;
    }

    private static void Take(RewardSystem.RewardData cost)
    {
        Records.mainFactory.Coin.Value -= cost.BigCount;
        if (cost.Count > 0)
            Records.InventoryCtrl.TryReduceByID(cost.ID, cost.Count);
        SDKManager.LogCurrencyChange(cost.ID, -cost.Count, nameof(Cashier));
    }

    private static bool IsSoldOut(ShopData good) =>
        good.CountLimit > 0 && LedgerOf(good)?.Get(SoldKey(good)) >= good.CountLimit && !IsMonthOver(good);

    private static void CountSale(ShopData good)
    {
        // A month begins with its first sale.
        if (IsMonthOver(good))
        {
            Records.stats.Set(SoldKey(good), 0);
            Records.stats.Set(MonthEndKey(good), Time.Ticks + SecondsPerMonth);
        }

        LedgerOf(good)?.Add(SoldKey(good));
    }

    /// <summary>Null for goods whose sales are counted by their own windows.</summary>
    private static StatsData? LedgerOf(ShopData good) => good.PayKey switch
    {
        "day" => Records.dailyStats,
        "week" => Records.weeklyStats,
        "month" => Records.stats,
        _ => null,
    };

    private static bool IsMonthOver(ShopData good) =>
        good.PayKey == "month"
        && TimeMark.SecondsLeft(Records.stats.Get(MonthEndKey(good)), Time.Ticks, SecondsPerMonth) == 0;

    private static string SoldKey(ShopData good) => $"cashier_sold_{good.ID}";

    private static string MonthEndKey(ShopData good) => $"cashier_month_end_{good.ID}";
}
