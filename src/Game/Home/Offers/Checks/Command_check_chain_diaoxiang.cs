using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.ChainPacks;

namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>Offers the chain of packs with the statue's stones.</summary>
public sealed class Command_check_chain_diaoxiang : OfferCheck
{
    protected override Action? OnExecute() => ShopCtrl.IsOpen(E_unlock.雕像石头链式礼包)
        ? () => ChainPackageContent.Open(ChainPackageCtrl.ChainPackageType.Bless)
        : null;
}
