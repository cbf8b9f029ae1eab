/*
 * Connects the shop button on the home screen to the shop's unlock feature. Entering opens the
 * shop at its top, and the badge number is summed afresh by ShopCtrl at each read.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop;

/// <summary>Opens the shop, and counts what waits in it.</summary>
public sealed class ShopHomeButton() : HomeButton(E_unlock.商城)
{
    public override Button Button => Home.btnShop;

    public override int? RedPointCount => ShopCheckRedPoint();

    protected override string ClosedTip => "商城开启条件";

    protected override void Enter() => Panel_Shop.OpenAtTop();

    private static int ShopCheckRedPoint() => ShopCtrl.CheckRedPointAll();
}
