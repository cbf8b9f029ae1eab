namespace Kelvory.Game.Shop.Rows;

/// <summary>Hero coins, which are sold by the time in which the patrols would earn them.</summary>
public sealed class ShopInstructorCoinItem : ShopSperCoinItem
{
    public override void RefreshView()
    {
        base.RefreshView();
        ShowIncomeTime();
    }
}
