namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>The page of the packs. It scrolls to the first that can still be had.</summary>
public sealed class IndentActiveShopContent : IndentActivePage
{
    private const float ScrollSeconds = .15f;

    private int first;

    public override void RefreshView()
    {
        int before = first;
        first = Tables.IndentActive_Package.FindIndex(package => system.PurchasesLeft(package) > 0);
        if ((itemList.ShowDatas(Tables.IndentActive_Package) || first != before) && first > 0)
            itemList.ShowIndexInScreen(first, ScrollSeconds);
    }
}
