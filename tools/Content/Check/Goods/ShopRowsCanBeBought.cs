/*
 * Derives from a row's id which pay type its window needs, and checks that the row lists it. Ids
 * without a fixed type must still offer one of the three ways that have a button. Rows that list
 * IAP, whether needed or not, also go through CheckCashier for their price and limit.
 */
using Kelvory.ContentTool.Tables;
using Kelvory.Game.Config.Rows;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Goods;

/// <summary>
/// Each row of the shop is paid in a way for which its window has a button, and is limited where it must be.
/// </summary>
public sealed class ShopRowsCanBeBought : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        foreach (var row in content.Tables["ShopData"])
        {
            int id = row.Int("ID");
            var goods = RewardEntry.All(row["Rewards"]);
            faults.Require(id >= 100 || goods.Count == 1, row, "a tile of the shop shows exactly one entry");
            // An item missing from ItemData has no type and so passes this check.
            faults.Require(id is >= 1101 and <= 1205
                           || goods.All(good => content.Tables.Find("ItemData", good.Item)?.Int("Type") != 8), row,
                "choices work in daily and weekly packs only");

            var needed = NeededPay(id);
            faults.Require(needed == null || Pays(row, needed.Value), row, $"its window needs the pay type {needed}");
            bool hasButton = Pays(row, PayType.Free) || Pays(row, PayType.IAA) || Pays(row, PayType.IAP);
            // A row without a fixed pay type fails if it lists only Jewel, since that way has no
            // button here.
            faults.Require(needed != null || hasButton, row, "no button would be shown");
            // Row 1 is the one free row that may have another limit.
            faults.Require(needed != PayType.Free || id == 1 || row.Int("CountLimit") == 1, row,
                "a gift is taken once");
            faults.Require(needed != PayType.Jewel || row.Int("Price") > 0, row, "the price must be whole jewels");
            if (Pays(row, PayType.IAP))
                CheckCashier(row, faults);
        }
    }

    private static void CheckCashier(SheetRow row, Faults faults)
    {
        // Three forms pass: empty, a positive whole number, or an entry of item 1 counted in
        // minutes.
        faults.Require(row["Price"] == "" || row.Int("Price") > 0
                       || RewardEntry.Parse(row["Price"]) is { Item: 1, IsMinutes: true }, row,
            "the price is jewels, minutes of coin income or nothing");
        faults.Require(row["PayKey"] is "" or "day" or "week" or "month", row, "PayKey is day, week, month or nothing");
        faults.Require(row.Int("ID") >= 100 || (row["PayKey"] != "" && row.Int("CountLimit") > 0), row,
            "no window limits this row: it needs PayKey and CountLimit");
    }

    /// <summary>
    /// The first match wins, so the narrow cases must stay above the wide one: 1 and 11 are also
    /// below 1100 and would become IAP. Id 2010 is free, while 2015 matches nothing and gets null.
    /// </summary>
    private static PayType? NeededPay(int id) => id switch
    {
        1 or 1101 or 1201 => PayType.Free,
        >= 2000 and <= 2060 when id % 10 == 0 => PayType.Free,
        >= 11 and <= 13 => PayType.Jewel,
        < 1100 or (>= 1103 and <= 1105) or (>= 1203 and <= 1301) or 1503 or 1506 or 1509 or >= 4000 => PayType.IAP,
        _ => null,
    };

    /// <summary>
    /// A row may list several ways, and text that doesn't parse as a PayType is passed over.
    /// </summary>
    private static bool Pays(SheetRow row, PayType way) =>
        row.List("PayType").Any(text => Enum.TryParse(text, out PayType listed) && listed == way);
}
