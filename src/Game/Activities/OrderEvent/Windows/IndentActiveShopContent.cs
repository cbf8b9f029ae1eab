namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>The page of the packs. It scrolls to the first that can still be had.</summary>
public sealed class IndentActiveShopContent : IndentActivePage
{
    private const float ScrollSeconds = .15f;

    public override void RefreshView()
    {
        itemList.InitDatas(Tables.IndentActive_Package);
        if (Tables.IndentActive_Package.FindIndex(package => system.PurchasesLeft(package) > 0) is > 0 and var first)
            itemList.ShowIndexInScreen(first, ScrollSeconds);
    }
}
