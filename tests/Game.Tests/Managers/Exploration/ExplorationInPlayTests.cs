using System.Numerics;
using Kelvory.Game.Config;
using Kelvory.Game.Managers.Exploration;
using Kelvory.Game.Managers.Exploration.Windows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Messages;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Tests.Managers.Exploration;

public class ExplorationInPlayTests : HeroTest
{
    public ExplorationInPlayTests()
    {
        Own(1, 2, 3);
        Camp.Start();
    }

    private static ExplorationSystem Camp => GameApp.GetSystem<ExplorationSystem>();

    private static Data Record => Camp.GetData();

    [Fact]
    public void A_team_lives_through_a_restart_in_every_phase_and_pays_once()
    {
        Record.points[0].needTime = 600;
        Camp.Plan(Record.points[0].id, [1], useAd: false);
        int stones = Items.GetCountByID(Const.BlessID2);

        (int Elapsed, March.Phase Phase)[] visits =
        [
            (100, March.Phase.Out), (597, March.Phase.AtPoint), (900, March.Phase.Returning),
            (1300, March.Phase.Home), (86_400, March.Phase.Home),
        ];
        foreach (var (elapsed, phase) in visits)
        {
            Restart(TimeSpan.FromSeconds(elapsed - Camp.MarchOf(Record.workings[0]).Elapsed));
            PlayUntil(() => Camp.MarchOf(Record.workings[0]).Stage == phase, seconds: 4);
        }

        var team = Record.workings[0];
        Assert.NotEmpty(Camp.Reward(team));
        Assert.Empty(Camp.Reward(team));
        Restart();
        Assert.Equal((stones + 2, 3, false), (Items.GetCountByID(Const.BlessID2), Record.exp, Camp.IsAway(1)));
    }

    [Fact]
    public void A_team_is_sent_hurried_and_received_by_clicks()
    {
        var map = OpenMap();
        Record.exp = ExplorationRows.Level(2)!.NeedExp - 1;
        var plan = Draft(map, 0);
        Click(plan.btnFunc);
        Assert.Equal(LanguageConfig.Get("出征经理数量不足"), Toast);
        Click(plan.btnOnekey);
        Use<ExplorationContent>(plan.btnFunc);

        Items.AppendByID(Const.TimeCardID, 1);
        var detail = Use<ExplorationPointDetailContent>(map.workingItems.Shown.Single());
        Picture("explore-march");
        Use<ExplorationContent>(detail.btnFunc);
        Assert.Equal(March.Phase.AtPoint, Camp.MarchOf(Record.workings[0]).Stage);
        PlayUntil(Camp.HasRedpoint, seconds: 18);
        Use<ExplorationPointDetailContent>(map.Guide_getOnePoint()!);
        Picture("explore-home");
        Use<RewardResultContent>(detail.btnFunc).Panel.Close();
        PlayUntil(() => map.levelContent.Object.Active, seconds: 4);
        Picture("explore-level");
        Assert.Empty(map.workingItems.Shown);
    }

    [Fact]
    public void The_map_can_be_closed_while_loot_flies_to_the_counters()
    {
        var map = OpenMap();
        UI.ShowRewards(GameApp.GetSystem<RewardSystem>().AddReward(RewardSystem.ParseArray("(1,1000)|(2,5)")));
        Settle();
        UI.Find<RewardResultContent>()!.Panel.Close();
        Play(.5);
        Picture("explore-loot");

        Click(map.Panel.ExitBtns[0]!);
        Play(.5);
        Assert.False(UI.IsOpen<ExplorationContent>());
    }

    [Fact]
    public void A_team_moves_as_long_as_it_walks()
    {
        Record.points[0].needTime = 10;
        Camp.Plan(Record.points[0].id, [1], useAd: false);
        var figure = OpenMap().Object.AllBelow<ExplorationTeamItem>(hidden: false).Single();

        var (last, seconds) = (Pose(), 0f);
        for (Frames(1, .1f); !Camp.HasRedpoint(); Frames(1, .1f))
        {
            seconds += .1f;
            Assert.True(Pose() != last || last.Animation != "Walk", $"It marches on the spot after {seconds} s.");
            Assert.InRange(seconds, 0, 60);
            last = Pose();
        }

        (Vector2 Position, string Animation) Pose() => (figure.Object.LocalPosition, figure.skeleton.Animation);
    }

    [Fact]
    public void Short_energy_a_weak_team_and_full_slots_each_ask_first()
    {
        Record.points.ForEach(point => (point.needTeamNum, point.needTime) = (1, 90));
        Record.points[0].needForce = 1_000_000;
        Items.TryReduceByID(EnargyID, Camp.Enargy);
        Items.AppendByID(Const.JewelID, 3 * EnergyOffers.JewelPrice);
        SaveMgr.It.adFree.Value = true;
        var map = OpenMap();
        var plan = Draft(map, 0);
        Click(plan.btnOnekey);
        var energy = Use<ExplorationEnargyBuyContent>(plan.btnFunc);
        Click(energy.btnFunc1);
        Click(energy.btnFunc1);
        Picture("explore-energy");
        Use<ExplorationPointPlanContent>(energy.Panel.ExitBtns[0]!);
        Picture("explore-plan");
        Use<PublishPanel>(plan.btnFunc);
        Assert.Empty(Record.workings);
        Continue<ExplorationContent>();

        Camp.Plan(Record.points[1].id, [Record.workings[0].instructorIds[0] % 3 + 1], useAd: false);
        Click(Draft(map, 2).btnOnekey);
        var extra = Use<ExplorationAddTeamContent>(plan.btnFunc);
        Picture("explore-extra");
        Use<ExplorationContent>(extra.btnAds);
        Assert.Equal([false, false, true], Record.workings.Select(team => team.useAD));
        Assert.Equal([1, 2, 3], Record.workings.SelectMany(team => team.instructorIds).Order());
        Wall.Advance(TimeSpan.FromSeconds(50));
        Frames(1);
        Picture("explore-map");
    }

    private ExplorationContent OpenMap()
    {
        var map = UI.Open<ExplorationContent>()!;
        Settle();
        return map;
    }

    private ExplorationPointPlanContent Draft(ExplorationContent map, int point) => Use<ExplorationPointPlanContent>(
        Use<ExplorationPointDetailContent>(map.pointItems.Shown.ElementAt(point)).btnFunc);
}
