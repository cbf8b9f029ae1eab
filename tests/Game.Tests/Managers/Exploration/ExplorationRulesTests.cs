using Kelvory.Engine.Time;
using Kelvory.Game.Config;
using Kelvory.Game.Managers.Exploration;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Areas;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Tests.Managers.Exploration;

public class ExplorationRulesTests : AreaTest
{
    private const int Hour = 3600;

    public ExplorationRulesTests()
    {
        Home.ManagerDatas[1] = new(0, 1);
        Camp.Deinit();
        Camp.Start();
    }

    private static ExplorationSystem Camp => GameApp.GetSystem<ExplorationSystem>();

    private static Data Record => Camp.GetData();

    [Theory]
    [InlineData(100, 100, 100)]
    [InlineData(91, 100, 75)]
    [InlineData(90, 100, 50)]
    [InlineData(80, 100, 0)]
    [InlineData(5, 0, 100)]
    public void The_chance_falls_in_steps(int power, int needed, int percent) =>
        Assert.Equal(percent, WinChance.Percent(power, needed));

    [Fact]
    public void Every_level_fills_the_map_with_one_boss_at_most_and_no_shared_station()
    {
        Assert.Equal((1, 10, Camp.MaxEnargy), (Record.points[0].cfgId, Record.points[0].needTime, Camp.Enargy));
        foreach (var level in Tables.ExplorationLevel.Skip(1))
        {
            GameApp.GetSystem<RewardSystem>().AddReward(ExpID, level.NeedExp);
            Assert.Equal((level.Lv, 0), (Record.lv, Record.exp));
            Assert.Equal(level.MaxNum, Record.points.DistinctBy(point => point.p_index).Count());
            Assert.Equal(level.BossWeight > 0 ? 1 : 0, Record.points.Count(point => point.Kind() == ExTy.Boss));
        }
    }

    [Fact]
    public void Experience_that_lay_in_the_inventory_counts_at_the_next_start()
    {
        Inventory.AppendByID(ExpID, 30);
        Camp.Deinit();
        Assert.Equal((30, 0), (Record.exp, Inventory.GetCountByID(ExpID)));
    }

    [Fact]
    public void A_restock_spares_points_in_use_and_a_point_that_is_gone_costs_nothing()
    {
        var (visited, watched, gone) = (Record.points[0], Record.points[1], Record.points[2]);
        Camp.Plan(visited.id, [1], useAd: false);
        Camp.Map.Hold(watched, new Life());

        Elapse(Hour);

        Assert.Equal([visited, watched], Record.points.Where(point => point.id <= gone.id));
        Assert.False(Camp.Plan(gone.id, [2], useAd: false));
        Assert.False(Camp.Plan(watched.id, [1], useAd: false));
        Assert.Equal(Camp.MaxEnargy, Camp.Enargy);
    }

    [Theory]
    [InlineData(4, true, 4)]
    [InlineData(12, false, 13)]
    [InlineData(20, false, 5)]
    public void A_team_turns_round_only_on_its_way_out(int calledAfter, bool turns, int homeAfter)
    {
        var team = Send(Record.points[0]);
        Elapse(calledAfter);
        Camp.CanclePlan(team);
        Elapse(homeAfter);
        Assert.False(Camp.HasRedpoint());
        Elapse(1);
        Assert.Equal((true, turns, !turns), (Camp.HasRedpoint(), team.isCancle, team.isWin));
    }

    [Fact]
    public void Time_cards_end_a_walk_and_a_clock_that_is_set_back_does_not_lengthen_it()
    {
        Record.points[0].needTime = 61;
        var team = Send(Record.points[0]);
        Inventory.AppendByID(Const.TimeCardID, 3);
        Assert.True(Camp.SpeedUp(team));
        Assert.Equal(March.Phase.AtPoint, Camp.MarchOf(team).Stage);
        Elapse(battleTime + 1);
        Elapse(-100 * Hour);
        Assert.False(Camp.SpeedUp(team));
        Assert.Equal((61, 1), (Camp.MarchOf(team).SecondsLeft, Inventory.GetCountByID(Const.TimeCardID)));
    }

    [Theory]
    [InlineData(1, 1002)]
    [InlineData(int.MaxValue, 1001)]
    public void A_boss_makes_way_for_the_next_only_when_beaten(int needed, int rowAfterwards)
    {
        var boss = Camp.Map.CreateNewTask(17, Tables.ExplorationTaskByID[1001]);
        boss.needForce = needed;
        var team = Send(boss);
        Elapse(Hour);
        Assert.Equal(needed == 1, Camp.Reward(team).Count > 0);
        Camp.Delete(team);
        Assert.Equal((rowAfterwards, false), (Camp.FindPoint(boss.id)!.cfgId, Camp.IsAway(1)));
    }

    [Fact]
    public void Bought_energy_exceeds_the_cap_and_regenerated_energy_does_not()
    {
        Assert.Equal(EnergyOffers.Purchase.TooFewJewels, EnergyOffers.BuyForJewels());
        Inventory.AppendByID(Const.JewelID, 4 * EnergyOffers.JewelPrice);
        Assert.Equal(3, Enumerable.Range(0, 4).Count(_ => EnergyOffers.BuyForJewels() == EnergyOffers.Purchase.Done));
        Elapse(Hour);
        Assert.Equal(Camp.MaxEnargy + 3 * EnergyOffers.EnergyForJewels, Camp.Enargy);

        Inventory.TryReduceByID(EnargyID, Camp.Enargy);
        Elapse(359);
        Assert.Equal(1, Camp.Enargy);
        Elapse(10 * Hour);
        Assert.Equal(Camp.MaxEnargy, Camp.Enargy);
    }

    private static Working Send(Point point)
    {
        Assert.True(Camp.Plan(point.id, [1], useAd: false));
        return Record.workings[^1];
    }

    private void Elapse(int seconds)
    {
        Pass(seconds);
        Frames(1, seconds: .001f);
    }
}
