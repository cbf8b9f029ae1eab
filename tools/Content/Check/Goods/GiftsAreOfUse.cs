/*
 * Compares the home level at which something is given with the level at which the item's feature
 * opens. Each source of gifts passes its rows and its own feature to the local Require, which
 * finds the items' features through FeatureOf. Features that don't depend on the home level count
 * as open from level 1, so they cause no fault.
 */
using Kelvory.ContentTool.Tables;
using Kelvory.Game.Rewards.Features;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Goods;

/// <summary>The wheel, the chests and the sign-in give nothing that belongs to a feature still closed.</summary>
public sealed class GiftsAreOfUse : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var wheel in tables["SpinData"])
            Require(wheel, E_unlock.转盘, ItemsOf(wheel.List("Reward")));
        foreach (var day in tables["SignInData"])
            Require(day, E_unlock.签到, ItemsOf(day["Reward"], day["DefaultReward"]));
        // Only chests with a guarantee count here; other rewards are not looked at.
        var groups = tables["RewardData"].Where(chest => chest.Int("UseSperCount") > 0)
            .SelectMany(chest => chest.List("RewardInfoIDs").Concat(chest.List("SpecialRewardInfoIDs")));
        // Chests can share groups, and Distinct keeps a shared draw from being reported once per
        // chest.
        foreach (var draw in groups.Distinct().SelectMany(group => tables.Where("RewardInfoData", "InfoID", group)))
            Require(draw, E_unlock.商城_经理箱子, [draw.Int("ItemID")]);

        void Require(SheetRow row, E_unlock giver, IEnumerable<int> items)
        {
            // A gift needs both its giver and its own row to be open. With a giver at 5 and a row
            // at 8, a feature that opens at 8 passes and one that opens at 9 is reported.
            int level = Math.Max(tables.HomeLevelOf(giver), row.Int("NeedFactoryLevel"));
            foreach (int item in items)
            {
                if (FeatureOf(item) is { } feature && tables.HomeLevelOf(feature) > level)
                    faults.Add(row, $"item {item} is given from home level {level}, before {feature} opens");
            }
        }
    }

    private static IEnumerable<int> ItemsOf(params string[] rewards) =>
        rewards.SelectMany(RewardEntry.All).Select(entry => entry.Item);

    /// <summary>The feature in which a player first meets the item.</summary>
    private static E_unlock? FeatureOf(int item) => item switch
    {
        4 or (>= 997 and < 1200) => E_unlock.经理按钮,
        5 => E_unlock.订单_产升星币,
        6 => E_unlock.时代地标,
        7 or 8 or 16 => E_unlock.雕像,
        9 => E_unlock.跳过券和广告跳过,
        10 or 11 => E_unlock.商城_经理箱子,
        12 => E_unlock.转盘,
        15 => E_unlock.订单_半价道具,
        81 or 82 => E_unlock.竞技场,
        92 => E_unlock.探险,
        _ => null,
    };
}
