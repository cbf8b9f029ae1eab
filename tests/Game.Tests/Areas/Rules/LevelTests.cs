using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using static Kelvory.Game.Areas.Rules.TrainingUtil;

namespace Kelvory.Game.Tests.Areas.Rules;

public sealed class LevelTests : CampTest
{
    [Fact]
    public void Each_level_costs_the_price_of_its_own_row_and_stops_at_the_cap_and_at_an_empty_purse()
    {
        Set(Camp, rank: 1, income: 4, speed: 3, slots: 2);
        Home.Coin.Value = 40 + 60 + 60 + 79;
        for (int round = 0; round < 2; round++)
        {
            UpgradeIncome(Home, Camp);
            UpgradeSlot(Home, Camp);
            UpgradeSpeed(Home, Camp);
        }

        var levels = Home.MachineDatas[Camp];
        Assert.Equal((5, 4, 3, 79), (levels.incomeLevel, levels.speedLevel, levels.slots.Count, Home.Coin.Value));
        Assert.Equal(
            [UpdateAreaType.upgrade, UpdateAreaType.addSlot, UpdateAreaType.powerUp], Updates.Select(e => e.Type));
    }

    [Theory]
    [InlineData(0, 1, 1, 1, 0)]
    [InlineData(1, 9, 1, 1, 7f / 13)]
    [InlineData(2, 7, 5, 4, .25f)]
    [InlineData(2, 1, 1, 1, 0)]
    [InlineData(3, 1, 1, 1, 1)]
    public void Progress_is_the_way_between_the_caps_of_two_ranks(int rank, int income, int speed, int slots, float way)
    {
        Set(Camp, rank, income, speed, slots);
        Assert.Equal(way, RankFinishProgress(Home, Camp));
    }

    [Fact]
    public void Each_third_of_a_rank_pays_once_and_the_last_raises_the_home_level()
    {
        Tables.FactoryLevelRewardByLevel.Clear();
        Set(Camp, rank: 2, income: 7, speed: 5, slots: 4);
        Home.Coin.Value = 1e6;
        Assert.Equal((2, 0, 1), After(() => UpgradeIncome(Home, Camp), times: 2));
        Assert.Equal((2, 0, 1), After(() => UpgradeSpeed(Home, Camp), times: 2));
        Assert.Equal((2, 2, 1), After(() => UpgradeSpeed(Home, Camp), times: 3));
        Assert.Equal((2, 2, 1), After(() => UpgradeIncome(Home, Camp)));
        Assert.Equal((2, 2, 2), After(() => UpgradeSlot(Home, Camp)));
        Assert.Equal((2, 2, 2), After(() => CheckRankProgressReward(Home, Camp)));
        Assert.Equal([2001, 2002, 2003], Home.RankDatas[Camp].rank_rewards);
    }

    [Fact]
    public void The_area_to_suggest_is_the_lowest_in_which_a_level_can_be_bought()
    {
        Assert.Equal(0, GetTrainingByRankMin());
        Set(31, rank: 4);
        Set(21, rank: 3);
        Home.RankDatas[23] = new() { rank = 1, rank_upgrading = true };
        Set(Camp, rank: 2, income: 10, speed: 10, slots: 5);
        Assert.Equal(21, GetTrainingByRankMin());
    }

    private (int Jewels, int Cards, int HomeLevel) After(Action buy, int times = 1)
    {
        for (int i = 0; i < times; i++)
            buy();
        Frames(1);
        int jewels = Inventory.GetCountByID(Const.JewelID), cards = Inventory.GetCountByID(Const.TimeCardID);
        return (jewels, cards, Home.FactoryLevel.Value);
    }
}
