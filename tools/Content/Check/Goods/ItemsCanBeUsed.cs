/*
 * Tests each row of ItemData by itself, except that types from 5 up must also lead to a row of
 * RewardData.
 */
namespace Kelvory.ContentTool.Check.Goods;

/// <summary>Items can be shown in a slot and spent, and those that are opened hold something.</summary>
public sealed class ItemsCanBeUsed : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var item in tables["ItemData"])
        {
            int id = item.Int("ID"), type = item.Int("Type");
            faults.Require(item.Int("Quality") is >= 2 and <= 5, item, "only the qualities 2 to 5 have a frame");
            faults.Require(item.Int("CanPile") == 1, item, "what does not pile cannot be spent");
            faults.Require(item["IconName"] != "" && item["NameKey"] != "", item, "an item has an icon and a name");
            // Below type 5, TypeID is not looked up in RewardData.
            faults.Require(type < 5 || tables.Find("RewardData", item["TypeID"]) != null, item,
                $"RewardData has no {item["TypeID"]}");
            // The last two digits name the manager, so 1003 and 1103 both need type 4 and TypeID
            // 3.
            faults.Require(id is <= 1000 or >= 1200 || (type == 4 && item.Int("TypeID") == id % 100), item,
                $"this id belongs to manager {id % 100}");
            // Only ids 1001 to 1099 need this; with a discount below 1, one chip would be worth
            // less than one.
            faults.Require(id is <= 1000 or >= 1100 || item.Number("ManagerChipDiscount") >= 1, item,
                "a single spare chip would vanish for nothing");
        }
    }
}
