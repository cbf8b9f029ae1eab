/*
 * Shows a red point on the home button while the day's or the week's free pack is left, and opens
 * the pack window.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop.DailyPacks;

/// <summary>Opens the daily and weekly packs.</summary>
public sealed class DailyPacksHomeButton() : HomeButton(E_unlock.每日周礼包)
{
    public override Button Button => Home.btnDailyPackage;

    public override bool HasRedPoint => DailyGoods.DailyPackageRedPoint() || DailyGoods.WeekPackageRedPoint();

    protected override void Enter() => UIManager.It.Open<DailyPackgeContent>(UILayer.front);
}
