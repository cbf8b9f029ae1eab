/*
 * Gives the queue an action that opens the Chest chain if its shop entry is open, or null, which
 * Queue drops.
 */
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.ChainPacks;

namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>Offers the chain of packs with chest keys.</summary>
public sealed class Command_check_chain_instructor : OfferCheck
{
    protected override Action? OnExecute() => ShopCtrl.IsOpen(E_unlock.经理箱子链式礼包)
        ? () => ChainPackageContent.Open(ChainPackageCtrl.ChainPackageType.Chest)
        : null;
}
