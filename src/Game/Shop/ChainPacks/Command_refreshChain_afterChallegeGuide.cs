using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop.ChainPacks;

/// <summary>Opens the chain of statue stones once its feature is open.</summary>
public sealed class Command_refreshChain_afterChallegeGuide : Command
{
    protected override void OnExecute()
    {
        if (ShopCtrl.IsOpen(E_unlock.雕像石头链式礼包))
            ChainPackageCtrl.Refresh();
    }
}
