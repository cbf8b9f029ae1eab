using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Shop.Shortage;
using Kelvory.Game.Ui.Messages;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Areas.Rules.TrainingUtil;

namespace Kelvory.Game.Tests.Areas.Rules;

public sealed class RankTests : CampTest
{
    [Theory]
    [InlineData(0, 1)]
    [InlineData(3, 3)]
    public void Building_is_paid_once_takes_its_time_and_brings_slots_and_a_line(int initial, int slots)
    {
        Base.InitialCapacityLevel = initial;
        Home.Coin.Value = 1200;
        Assert.True(Unlock(Home, Camp, free: false));
        Assert.True(Unlock(Home, Camp, free: false));
        Pass(29);
        Assert.False(CheckRankUpgradeFinish(Home, Camp));
        Pass(1);
        Assert.True(CheckRankUpgradeFinish(Home, Camp));
        Assert.False(CheckRankUpgradeFinish(Home, Camp));

        Assert.Equal((700, 1), (Home.Coin.Value, Home.RankOf(Camp)));
        Assert.Equal((slots, 4), (Home.MachineDatas[Camp].slots.Count, Home.Storages[Camp].maxValue));
        Assert.Equal([(Camp, UpdateAreaType.unlock)], Updates);
    }

    [Theory]
    [InlineData(0, 0, 1000, 10, 601)]
    [InlineData(.25f, .5f, 750, 7, 300)]
    public void A_rank_costs_coins_rank_coins_and_time_less_the_reductions_and_only_once(
        float priceCut, float timeCut, double coins, int rankCoins, long seconds)
    {
        (Boost.MachineSpendReduceRate[Camp], Boost.MachineUpgradeTimeReduceRate[Camp]) = (priceCut, timeCut);
        Afford(2000, 20);
        Assert.True(UpgradeRank(Home, Camp));
        Assert.False(UpgradeRank(Home, Camp));
        Assert.Equal((2000 - coins, 20 - rankCoins), (Home.Coin.Value, Inventory.GetCountByID(RankCoinID)));
        Assert.Equal(seconds, GetRemainingTime(Home, Camp));
    }

    [Theory]
    [InlineData(1, 3, 9, CanUpgradeRankResult.NeedAgeLevel, 1000)]
    [InlineData(1, 2, 9, CanUpgradeRankResult.NeedFactoryLevel, 1000)]
    [InlineData(3, 2, 1, CanUpgradeRankResult.Max, 0)]
    [InlineData(0, 2, 1, CanUpgradeRankResult.Max, 0)]
    public void A_rank_out_of_reach_says_why_and_is_not_sold(
        int rank, int era, int homeLevel, CanUpgradeRankResult why, double price)
    {
        (FirstRank.NeedAgeLevel, FirstRank.NeedFactoryLevel) = (era, homeLevel);
        Afford(2000, 20);
        Set(Camp, rank);
        Assert.Equal((why, price), (CanUpgradeRank(Home, Camp, out double coins, out _, out _), coins));
        Assert.False(UpgradeRank(Home, Camp));
    }

    [Theory]
    [InlineData(999, 10)]
    [InlineData(1000, 9)]
    public void Who_is_short_of_either_price_is_told_and_pays_nothing(double coins, int rankCoins)
    {
        Afford(coins, rankCoins);
        Assert.False(UpgradeRank(Home, Camp));
        Assert.Equal((coins, rankCoins), (Home.Coin.Value, Inventory.GetCountByID(RankCoinID)));
        Assert.False(Home.RankDatas[Camp].rank_upgrading);
        Assert.Equal(coins < 1000 ? 1 : 0, UI.Object.AllBelow<TipsContent>(hidden: false).Count);
        Assert.Equal(rankCoins < 10, UIPanelStack.It.Top()?.HasModule<CoinExchangePanel>() == true);
    }

    [Fact]
    public void A_rank_without_a_wait_comes_at_once_even_after_the_clock_was_set_back_and_keeps_the_line()
    {
        FirstRank.NeedSpendTime = 0;
        Afford(1000, 10);
        JumpRankBuildTime(Home, Camp);
        Home.Storages[Camp] = new() { maxValue = 2, productIds = [7] };
        Pass(-3600);
        UpgradeRank(Home, Camp);
        Assert.Equal([(Camp, UpdateAreaType.upgradeRank)], Updates);
        Assert.Equal([7], Home.Storages[Camp].productIds);
    }

    [Fact]
    public void A_clock_that_is_set_back_never_makes_the_wait_longer_than_the_whole_upgrade()
    {
        BeginRankWith(500);
        Pass(-30 * 86_400);
        CheckRankUpgradeFinish(Home, Camp);
        Assert.Equal(FirstRank.NeedSpendTime, GetRemainingTime(Home, Camp));

        Pass(FirstRank.NeedSpendTime);
        Assert.True(CheckRankUpgradeFinish(Home, Camp));
    }

    [Theory]
    [InlineData(121, 5, 2, 0)]
    [InlineData(121, 2, 0, 1)]
    [InlineData(120, 0, 0, 120)]
    [InlineData(-300, 5, 5, 0)]
    public void Time_cards_take_a_minute_each_and_none_is_wasted(int remaining, int held, int left, long stillToWait)
    {
        BeginRankWith(remaining);
        Inventory.AppendByID(Const.TimeCardID, held);
        JumpRankBuildTimeByTimeCard(Home, Camp);
        Assert.Equal((left, stillToWait), (Inventory.GetCountByID(Const.TimeCardID), GetRemainingTime(Home, Camp)));
        Assert.Equal(stillToWait == 0 ? 2 : 1, Home.RankOf(Camp));
    }

    [Theory]
    [InlineData(600, 0, true)]
    [InlineData(600, 1, false)]
    [InlineData(-5, 0, true)]
    public void Jewels_skip_the_whole_wait_or_nothing(int remaining, int lacking, bool skips)
    {
        BeginRankWith(remaining);
        int held = CurrencyExchange.TimeToJewel(remaining) - lacking;
        Inventory.AppendByID(Const.JewelID, held);
        Assert.Equal(skips, JumpRankBuildTimeByJewel(Home, Camp));
        Assert.Equal(skips ? (2, 0) : (1, held), (Home.RankOf(Camp), Inventory.GetCountByID(Const.JewelID)));
    }

    [Theory]
    [InlineData(SoldierType.Warrior, new[] { 21, 31, 41, 131 })]
    [InlineData(SoldierType.Shooter, new[] { 22, 32, 42, 141 })]
    [InlineData(SoldierType.Knight, new[] { 23, 33, 43, 151 })]
    public void Each_line_has_four_camps_that_the_graph_joins(SoldierType line, int[] camps)
    {
        Assert.Equal(camps, GetTrainingLine(line));
        Assert.All(camps, camp => Assert.Equal(line, GetTrainingType(camp)));
        var next = camps.SelectMany(camp => ProductLine.It.GetNext(ProductLine.NodeType.WorkArea, camp));
        Assert.Equal(camps[1..], next.Select(node => node.id));
    }

    private static void Afford(double coins, int rankCoins)
    {
        Set(Camp, rank: 1);
        Home.Coin.Value = coins;
        Inventory.AppendByID(TrainingUtil.RankCoinID, rankCoins);
    }

    private void BeginRankWith(int remaining)
    {
        Afford(1000, 10);
        UpgradeRank(Home, Camp);
        Pass(FirstRank.NeedSpendTime - remaining);
    }
}
