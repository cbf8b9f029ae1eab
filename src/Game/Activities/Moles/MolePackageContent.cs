/*
 * Shows one row per id in MoleGoods.packageIds, each as a pack of type Once. The list of rows is
 * built at the first refresh, so the prefab must be set by then.
 */
using Kelvory.Game.Shop.DailyPacks;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Activities.Moles;

/// <summary>The packs that are sold while the mole game runs.</summary>
public sealed class MolePackageContent : UIPanelModule, ISample
{
    public DailyPackageItem packageItemPrefab = null!;

    private CopyList<DailyPackageItem> packageItems => field ??= new(packageItemPrefab);

    public override void RefreshView() => packageItems.Show(MoleGoods.packageIds, static (row, id) =>
    {
        row.SetData(id, DailyPackgeContent.PackageType.Once);
        row.RefreshView();
    });

    void ISample.ShowSample() => RefreshView();
}
