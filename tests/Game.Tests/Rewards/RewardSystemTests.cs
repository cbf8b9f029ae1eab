/*
 * Checks how rewards are granted, rolled and previewed, on a small reward table built in the
 * constructor. Grants go through AddReward, whose returned entries must match what reaches the
 * coins, the inventory and the home level. Configs pick groups of rows by counted rolls, and an
 * item can itself point to a config, so one grant may roll several times.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Core;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Rewards;

public class RewardSystemTests : GameTest
{
    private const int Config = 77;
    private const int Package = 770;

    /// <summary>
    /// Each test case gets its own freshly read table, so rows can be cleared and changed freely.
    /// </summary>
    private readonly Table tables = TableManager.Read();
    private readonly RewardSystem rewards;

    public RewardSystemTests()
    {
        TableManager.It.table = tables;
        rewards = GameApp.GetSystem<RewardSystem>();
        // Sets the income to 100 a minute, on which the coin amounts below rest: five minutes give
        // 500.
        EventManager.instance.Raise(
            new StatusBar_dynamic.Event_flush_statusBar_show_num { flag = Const.StatusIncomekey, showNum = 100 });

        // Two plain rolls give a silver key each, the third one five jewels.
        tables.RewardInfoData.Clear();
        Row(group: 1, item: Const.SilverKey, count: 1);
        Row(group: 2, item: Const.JewelID, count: 5);
        tables.RewardDataByID[Config] = new() { UseSperCount = 3, RewardInfoIDs = [1], SpecialRewardInfoIDs = [2] };
        // Type 5 makes the item a package: granting it rolls the config named by TypeID. Four
        // packages roll silver, silver, jewels, silver, which gives the reported (10,3) (2,5).
        tables.ItemDataByID[Package] = new() { ID = Package, Type = 5, TypeID = Config };
    }

    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static int Jewels => SaveMgr.It.InventoryCtrl.GetCountByID(Const.JewelID);

    [Theory]
    [InlineData("(2,100)|(2,50)|(1,10)", "(2,150) (1,10)", 10, 150)]
    [InlineData("(2,0)|(1,0)|(2,-5)", "", 0, 0)]
    [InlineData("(112,2)|(111,1)|(1m,1)", "(1,7100)", 7100, 0)]
    [InlineData("(770,4)", "(10,3) (2,5)", 0, 5)]
    public void A_grant_gives_what_it_reports_and_leaves_the_entries_as_they_were(
        string text, string reported, double coins, int jewels)
    {
        var entries = RewardSystem.ParseArray(text);
        // Entries of the same item are merged in the report, 100 + 50 jewels becoming (2,150), but
        // the list passed in must keep its two entries. A fresh parse of the text serves as the
        // comparison.
        Assert.Equal(reported, string.Join(' ', rewards.AddReward(entries)));
        Assert.Equal((coins, jewels), (Home.Coin.Value, Jewels));
        Assert.Equal(string.Join(' ', RewardSystem.ParseArray(text)), string.Join(' ', entries));
    }

    [Fact]
    public void What_cannot_be_granted_is_not_reported_as_granted()
    {
        // An unknown item and jewels given as a BigCount, which is reserved for factory coins, are
        // both reported as errors and left out of the result.
        Assert.Empty(rewards.AddReward([new(424242, 1), new() { ID = Const.JewelID, BigCount = 2500 }]));
        Assert.Equal(0, Jewels);
        ExpectError("获得了一个道具表中没有的:Id=424242");
        ExpectError("数量用Double类型的应该只有工厂货币");
    }

    [Fact]
    public void The_owner_of_an_item_grants_it_in_the_inventory_s_place()
    {
        // The handler is also called for the jewels granted inside it; the check on the id ends
        // that recursion. What it adds to granted becomes the report, and no golden key enters the
        // inventory.
        rewards.SpecialAddRewardFunc += (id, count, granted) =>
        {
            if (id == Const.GoldenKey)
                granted.AddRange(rewards.AddReward(Const.JewelID, count * 10));
        };
        Assert.Equal("(2,20)", $"{rewards.AddReward(Const.GoldenKey, 2).Single()}");
        Assert.Equal((0, 20), (SaveMgr.It.InventoryCtrl.GetCountByID(Const.GoldenKey), Jewels));
    }

    [Theory]
    [InlineData(147, 2, "(3,2)", 149, 0)]
    [InlineData(149, 1, "(3,1)", 150, 7)]
    [InlineData(149, 2, "(3,1)", 150, 7)]
    [InlineData(150, 1, "", 150, 0)]
    public void The_home_level_ends_at_the_highest_and_pays_the_level_reached(
        int from, int count, string reported, int to, int jewels)
    {
        tables.FactoryLevelRewardByLevel.Clear();
        // Only levels 148 and 150 pay. Going from 147 to 149 skips 148 and earns nothing, while
        // two stars at 149 stop at 150, report one star and pay 7 jewels.
        tables.FactoryLevelRewardByLevel[148] = tables.FactoryLevelRewardByLevel[150] = new() { Rewards = "(2,7)" };
        Home.FactoryLevel.Value = from;
        Assert.Equal(reported, string.Join(' ', rewards.AddReward(Const.StarID, count)));
        Assert.Equal((to, jewels), (Home.FactoryLevel.Value, Jewels));
    }

    [Fact]
    public void Every_third_roll_is_special_and_previews_do_not_count()
    {
        var special = new List<bool>();
        for (int i = 0; i < 5; i++)
        {
            // The preview shows the plain silver key even when the next real roll is special, and
            // leaves the counter alone.
            Assert.Equal(Const.SilverKey, rewards.GetFromRewardConfig(Config, isRead: true).Single().ID);
            rewards.GetFromRewardConfig(Config, isRead: false, out var how);
            special.Add(how.UseSper);
        }

        Assert.Equal([false, false, true, false, false], special);
        // The counter starts over after the special third roll, so five rolls leave 2.
        Assert.Equal(2, SaveMgr.It.stats.Get("use_reward_count_77"));
    }

    [Theory]
    [InlineData(Const.CoinID, 1, "(1,500)")]
    [InlineData(Const.ManagerCoinID, 1, "(4,50)")]
    [InlineData(Const.JewelID, 2, "")]
    [InlineData(0, 1, "")]
    public void A_group_pays_coins_in_minutes_and_nothing_for_a_blank_or_a_row_above_the_level(
        int item, int needLevel, string entry)
    {
        var row = Row(group: 3, item, count: 5);
        // The table holds this same object, so changing it after the insert still affects the
        // draw.
        row.NeedFactoryLevel = needLevel;
        Assert.Equal(entry, $"{rewards.GetFromRewardInfo(3, out int drawn)}");
        // When nothing is granted the drawn row is reported as 0.
        Assert.Equal(entry == "" ? 0 : row.ID, drawn);
    }

    [Fact]
    public void The_chances_of_cards_leave_everything_else_out()
    {
        Row(group: 3, item: 1101, count: 1);
        Row(group: 3, item: 1102, count: 1).Weight = 3;
        Row(group: 3, item: Const.CoinID, count: 1).Weight = 6;
        // Coins are excluded from the total as well as from the list, so weights 1 and 3 become
        // 1/4 and 3/4 rather than shares of 10.
        Assert.Equal([.25f, .75f], rewards.GetRewardInfoRadios(3).Select(card => card.radio));
    }

    /// <summary>
    /// Ids follow the number of rows, starting at 1 because the constructor clears the list. Weight
    /// and level can be adjusted on the returned row.
    /// </summary>
    private RewardInfoData Row(int group, int item, int count)
    {
        var rows = tables.RewardInfoData;
        rows.Add(new() { ID = rows.Count + 1, InfoID = group, ItemID = item, ItemCount = count, Weight = 1 });
        return rows[^1];
    }
}
