/*
 * Holds discharged soldiers for a fixed time and pays coins as each one leaves. Coming has a
 * product carried to the entrance, and on arrival ProductEnter hides its figure and lists it with
 * the time at which it may go. UpdateFunc checks that list against the clock and hands each
 * finished product to ProductExit, which shows the figure at the exit and adds the coins. Refresh
 * supplies the stay and the pay from the current factory level.
 */
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Areas.Kinds;

/// <summary>
/// The veterans' office. A product that goes in comes out after a while, and pays for its retirement.
/// </summary>
public sealed class AreaVeteran : Area
{
    private readonly List<ProductData> productIds = [];

    /// <summary>Coins for each retired soldier.</summary>
    public double income { get; private set; } = 100;

    /// <summary>Seconds that a soldier stays inside.</summary>
    public int work_time { get; private set; }

    private static long Now => GameApp.GetUtility<TimeUtility>().currentTime;

    private FactoryView.AreaVeteranConfig? Doors => View as FactoryView.AreaVeteranConfig;

    public override void Refresh()
    {
        base.Refresh();
        // A new stay counts only for later arrivals, as the finish time is fixed on entry, while
        // the pay is read on leaving and so also applies to those already inside.
        work_time = AreaRows.Veteran(Data.FactoryLevel.Value).VeteranTime;
        income = VeteranUtil.GetIncome(calc_boost: true);
    }

    public override void OnClick() => UIManager.It.OpenWhenFree<AreaVeteranContent>();

    public override void Coming(int productId) =>
        Carry(productId, Doors?.enterPoint ?? center, () => ProductEnter(productId, 0));

    public override int ProductEnter(int productId, float progress)
    {
        // With a clock of 1000 and a stay of 30 the product is released by the first update at
        // 1030 or later.
        productIds.Add(new ProductData(productId, Now + work_time));
        Home.GetProduct(productId).Object.Active = false;
        return 0;
    }

    public override int ProductExit(int productId)
    {
        var figure = Home.GetProduct(productId).Object;
        figure.Position = (Doors?.leavePoint ?? center).Position;
        figure.Active = true;
        if (income <= 0)
            return 0;
        GameApp.GetSystem<RewardSystem>().AddFactoryCoin(income);
        UIManager.It.FlyMoneyInWorld(Const.Coinkey, figure, new Vector2(0, .8f), income);
        return 0;
    }

    public override void UpdateFunc()
    {
        // Runs backwards because RemoveAt shifts the entries behind it, which have already been
        // visited.
        for (int i = productIds.Count - 1; i >= 0; i--)
        {
            var (productId, finishTime) = productIds[i];
            if (finishTime > Now)
                continue;
            productIds.RemoveAt(i);
            ProductExit(productId);
        }
    }

    private readonly record struct ProductData(int productId, long finish_time);
}
