using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop.ChainPacks;

/// <summary>Opens the chest chain once its feature is open.</summary>
public sealed class Command_refreshChain_afterShopGuideEnd : Command
{
    protected override void OnExecute()
    {
        if (ShopCtrl.IsOpen(E_unlock.经理箱子链式礼包))
            ChainPackageCtrl.Refresh();
    }
}
