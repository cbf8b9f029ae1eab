using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Platform.Payments;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.HeroPacks;

namespace Kelvory.Game.Shop;

/// <summary>Holds the saved lists of the pack controllers, and opens a hero pack for each new hero.</summary>
public sealed class PackSystem : GameSystem
{
    /// <summary>The ids of the chains, in the order in which they opened.</summary>
    public SaveList<int> OpenedChains { get; } = new("Modules/OpenedChainPackage");

    public SaveList<InstructorPackageCtrl.PackageSaveData> HeroPacks { get; } = new("InstructorPackages");

    protected override void OnInit() =>
        GameApp.RegisterEvent<InstructorUtil.Event_NewInstructor>(InstructorPackageCtrl.TriggerByInstructor);

    /// <summary>Forgets packs and chains that the tables no longer know, and sales that lie ahead.</summary>
    protected override void OnDeinit()
    {
        var tables = TableManager.It.table;
        OpenedChains.RemoveAll(id => !tables.ChainPackageDataByID.ContainsKey(id));
        HeroPacks.RemoveAll(pack => !tables.InstructorPackageByID.ContainsKey(pack.packageID));
        Cashier.ForgetMonthsAhead();
    }
}
