using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Shop.ChainPacks;
using Kelvory.Game.Shop.HeroPacks;
using Kelvory.Game.Shop.ThreeDayGift;

namespace Kelvory.Game.Shop;

/// <summary>Holds the saved lists of the pack controllers, and starts the controllers once the game is loaded.</summary>
public sealed class PackSystem : GameSystem
{
    /// <summary>The ids of the chains, in the order in which they opened.</summary>
    public SaveList<int> OpenedChains { get; } = new("Modules/OpenedChainPackage");

    public SaveList<InstructorPackageCtrl.PackageSaveData> HeroPacks { get; } = new("InstructorPackages");

    protected override void OnDeinit()
    {
        IAPRewardCtrl.Init();
        InstructorPackageCtrl.Init();
        ChainPackageCtrl.Init();
    }
}
