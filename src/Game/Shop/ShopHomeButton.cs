using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop;

/// <summary>Opens the shop.</summary>
public sealed class ShopHomeButton() : HomeButton(E_unlock.商城)
{
    public override Button Button => Home.btnShop;

    protected override string ClosedTip => "商城开启条件";
}
