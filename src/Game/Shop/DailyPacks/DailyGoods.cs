using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Shop.SelfSelect;
using static Kelvory.Game.Shop.DailyPacks.DailyPackgeContent;

namespace Kelvory.Game.Shop.DailyPacks;

/// <summary>The daily and the weekly packs, of which so many can be taken in their period.</summary>
public sealed class DailyGoods : ShopGoods
{
    private const string CountKeyHead = "daily_package_buy_count_";
    private const int FreeDaily = 1101, FreeWeekly = 1201;
    private const long SecondsPerDay = 86400;

    /// <summary>The free pack of the day is still there.</summary>
    public static bool DailyPackageRedPoint() =>
        SaveMgr.It.dailyStats.Get(CountKeyHead + "1101") < Row(FreeDaily).CountLimit;

    /// <summary>The free pack of the week is still there.</summary>
    public static bool WeekPackageRedPoint() =>
        SaveMgr.It.weeklyStats.Get(CountKeyHead + "1201") < Row(FreeWeekly).CountLimit;

    /// <summary>Seconds until the counters of the period are emptied. Their week begins on Sunday.</summary>
    public static long SecondsLeft(PackageType type) => Time.GetSecondsToTomorrow() + (type == PackageType.Daily
        ? 0
        : (DayOfWeek.Saturday - Time.TickToDateTime(Time.Ticks).DayOfWeek) * SecondsPerDay);

    public static bool IsUsedUp(ShopData good, PackageType type) =>
        good.CountLimit > 0 && CountersOf(type).Get(CountKeyHead + good.ID) >= good.CountLimit;

    /// <summary>Grants a pack with the player's picks and counts it. It tests nothing.</summary>
    public static List<RewardSystem.RewardData> Grant(int shopId, PackageType type)
    {
        CountersOf(type).Add(CountKeyHead + shopId);
        var granted = Rewards.AddReward(SelfSelectShopCtrl.ShopSelectRewardResult(shopId));
        bool isDaily = type == PackageType.Daily;
        foreach (var reward in granted)
            SDKManager.LogCurrencyChange(reward.ID, reward.Count, isDaily ? "DailyPackGet" : "WeekPackGet");
        SDKManager.LogRewardGet(isDaily ? 14 : 15, shopId);
        return granted;
    }

    public override bool Covers(int shopId) => shopId is (>= FreeDaily and <= 1199) or (>= FreeWeekly and <= 1299);

    public override string? Refusal(ShopData good) => IsUsedUp(good, TypeOf(good)) ? LL("次数已用完")
        : SelfSelectShopCtrl.ShopPitchFinish(good.ID) ? null
        : LL("请先选择奖励");

    // A mail offers no choice, and the item that stands for one would be of no use.
    public override void DeliverLater(ShopData good, Action<string> mail) =>
        mail(SelfSelectShopCtrl.ShopSelectRewardText(good.ID));

    protected override List<RewardSystem.RewardData> Grant(ShopData good) => Grant(good.ID, TypeOf(good));

    private static PackageType TypeOf(ShopData good) => good.ID < FreeWeekly ? PackageType.Daily : PackageType.Week;

    private static StatsData CountersOf(PackageType type) => type switch
    {
        PackageType.Daily => SaveMgr.It.dailyStats,
        PackageType.Week => SaveMgr.It.weeklyStats,
        _ => SaveMgr.It.stats,
    };
}
