/*
 * Resolves the group ids of each reward into their rows of RewardInfoData and tests the groups as
 * a whole. Normal and special groups go into one list, so the checks on contents treat them alike.
 * Rewards behind items of type 7 or 8 are choices and face a stricter test.
 */
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Goods;

/// <summary>
/// Every group of a reward has something to draw from the first home level on, and choices keep their indices.
/// </summary>
public sealed class ChestsAreNeverEmpty : IRule
{
    private static readonly string[] Lists = ["RewardInfoIDs", "SpecialRewardInfoIDs"];

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var reward in tables["RewardData"])
        {
            var groups = Lists.SelectMany(list => reward.List(list))
                .Select(group => tables.Where("RewardInfoData", "InfoID", group).ToList()).ToList();
            // An unknown group id yields an empty list and fails here. The count is tested as
            // well, since All holds for a reward without groups.
            faults.Require(groups.Count > 0 && groups.All(group => group.Exists(IsThereFromTheStart)), reward,
                "a group has nothing to draw at home level 1");
            faults.Require(reward.Int("UseSperCount") == 0 || reward["SpecialRewardInfoIDs"] != "", reward,
                "the guarantee has no groups");
            faults.Require(groups.All(group => group.TrueForAll(IsHero) || !group.Exists(IsHero)), reward,
                "a group mixes heroes with other things: the odds shown would be wrong");

            // The player's pick is saved as an index into the list.
            bool isChoice = tables.Where("ItemData", "TypeID", reward["ID"]).Any(item => item.Int("Type") is 7 or 8);
            int items = groups.SelectMany(group => group).DistinctBy(draw => draw["ItemID"]).Count();
            // Groups holding items 12, 15 and 12 give three groups but two distinct items, so the
            // choice is reported.
            faults.Require(!isChoice || (groups.All(group => group.Count == 1) && items == groups.Count), reward,
                "each group of a choice holds one item, and each another");
        }
    }

    private static bool IsThereFromTheStart(SheetRow draw) =>
        draw.Int("Weight") > 0 && draw.Int("NeedFactoryLevel") <= 1;

    /// <summary>
    /// The same ids, 1001 to 1199, are tied to managers in ItemsCanBeUsed.
    /// </summary>
    private static bool IsHero(SheetRow draw) => draw.Int("ItemID") is > 1000 and < 1200;
}
