using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Shortage;

/// <summary>What is missing of an item that the player tried to spend, and its price in jewels.</summary>
public sealed record Shortfall(ItemData Item, int Count)
{
    public bool IsForSale => Item.JewelBuy != 0;

    /// <summary>Rounded down: a small shortfall can be free.</summary>
    public int Jewels => (int)MathF.Floor(Item.JewelBuy * Count);

    /// <param name="itemId">The item.</param>
    /// <param name="needed">The whole amount that was asked for.</param>
    public static Shortfall Of(int itemId, int needed) =>
        new(ItemRows.Of(itemId), Math.Max(0, needed - SaveMgr.It.InventoryCtrl.GetCountByID(itemId)));

    /// <summary>The key of the text that says where an item comes from; null for one that is not exchanged.</summary>
    public static string? SourceOf(int itemId) => itemId switch
    {
        Const.ManagerRankCoinID => "战斗币来源描述",
        Const.ManagerCoinID => "经理币来源描述",
        Const.MineID => "地标币来源描述",
        Const.BlessID1 => "Item7来源描述",
        Const.BlessID2 => "Item8来源描述",
        >= 1000 and <= 1099 => "经理碎片来源描述",
        _ => null,
    };

    /// <summary>Takes the jewels and adds what is missing. False, with a toast, if they are short.</summary>
    public bool Buy()
    {
        if (!IsForSale || !GameApp.GetUtility<UIUtility>().UseCoin(Const.JewelID, Jewels))
            return false;
        SaveMgr.It.InventoryCtrl.AppendByID(Item.ID, Count);
        string? source = Item switch
        {
            { ID: Const.MineID } => "BuyStonesCost",
            { ID: Const.ManagerRankCoinID } => "BuyManagerStarCost",
            { ID: Const.ManagerCoinID } => "BuyManagerCoinsCost",
            { Type: Const.ItemType_Manager } => "BuyManagerCost",
            _ => null,
        };
        if (source != null)
            SDKManager.LogCurrencyChange(Const.JewelID, -Jewels, source);
        return true;
    }
}
