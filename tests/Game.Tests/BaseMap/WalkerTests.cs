/*
 * Sends single walkers through the real base and checks their status, the queues and slots they
 * take, what they pay and where they end. The constructor clears the map, so a test creates its
 * people with Send and lets time run with Follow. Queues, slots and head counts are static state
 * in MapParam, which several tests set by hand to reach a full or nearly full base. Payments are
 * collected from the MapSystem's Paid event, in the order in which they are made.
 */
using System.Numerics;
using Kelvory.Engine.Behaviour;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.BaseMap;
using Kelvory.Game.BaseMap.Behaviours;
using Kelvory.Game.BaseMap.Commands;
using Kelvory.Game.BaseMap.Paths;
using Kelvory.Game.Core.Architecture;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Talk;
using Kelvory.Game.Rewards.Effects;
using Kelvory.Game.Shell;
using static Kelvory.Game.BaseMap.MapParam;
using Status = Kelvory.Game.BaseMap.MapSystem.E_map_person_status;

namespace Kelvory.Game.Tests.BaseMap;

/// <summary>
/// Single walkers in the real base. Nobody else is there, and nobody arrives unless a test lets them.
/// </summary>
public sealed class WalkerTests : PlayTest
{
    private readonly List<double> payments = [];

    /// <summary>
    /// People who arrive while the base starts are removed before ResetData clears the counts. Paid
    /// is subscribed last, so what they paid is not in the list.
    /// </summary>
    public WalkerTests()
    {
        Boot();
        Play(6, 20);
        People.ForEach(one => one.RecyclePerson());
        ResetData();
        GameApp.GetSystem<MapSystem>().Paid += payments.Add;
    }

    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static List<MapPersonControl> People => GameControl.It.Map_Layer_person.AllBelow<MapPersonControl>();

    [Fact]
    public void A_recruit_enlists_changes_clothes_trains_and_ends_in_the_barracks_paying_at_every_station()
    {
        int stock = Save.barrack_zs;
        var way = new List<(string, Status)>();
        Send(new Command_map_createPtPerson());

        Follow(() => People is [], () => way.AddRange(People.Select(one => (one.Object.Name, one.status))));

        // The way is noted at each check, and Distinct keeps first appearances in order, so this
        // compares the sequence of stations. The name changes from pt to zs when he gets his new
        // clothes.
        Assert.Equal(
            [
                ("age2_pt", Status.入口), ("age2_pt", Status.招募处_队列1), ("age2_pt", Status.战士分配处),
                ("age2_zs", Status.训练营战士1), ("age2_zs", Status.训练营战士1_训练0), ("age2_zs", Status.战士兵营),
            ],
            way.Distinct());
        Assert.Equal([GetTrainingIncome("zm"), GetTrainingIncome("fp"), GetTrainingIncome("zs1")], payments);
        // Without this, incomes of 0 would match payments of 0 above and prove nothing.
        Assert.DoesNotContain(0, payments);
        Assert.Equal((stock + 1, 0), (Save.barrack_zs, person_SceneNum));
    }

    [Fact]
    public void Of_a_queue_at_the_barracks_only_as_many_go_in_as_there_are_beds()
    {
        // Leaves two beds for four soldiers, so two go in and two must still stand in the queue
        // after 40 seconds.
        Save.barrack_zs = person_barrack_zsMax - 2;
        for (int i = 0; i < 4; i++)
            Send(new Command_map_createZs { mapStatus = Status.训练营战士2 });

        double end = Clocks.Now + 40;
        Follow(() => Clocks.Now > end);

        Assert.Equal(person_barrack_zsMax, Save.barrack_zs);
        Assert.Equal(2, People.Count(one => one.status == Status.战士兵营));
    }

    [Fact]
    public void On_a_full_map_recruits_wait_each_on_his_own_spot_and_the_eleventh_goes_home()
    {
        // Sets the head count to its limit without creating anybody, so recruits may queue but
        // none is let in.
        person_SceneNum = person_Max_SceneNum;
        var queued = Enumerable.Range(0, 11).Select(_ => Send(new Command_map_createPtPerson())).ToList();

        Follow(() => People.Count == 10);
        Play(5, 20);

        Assert.Empty(payments);
        Assert.Contains(person_at_zhaomu0, queued);
        var waiting = People.Where(queued.Contains).Where(one => one.status.Family() == Status.招募处).ToList();
        Assert.Equal(10, waiting.Count);
        // Each one finds just himself within .4, so no two share a spot.
        Assert.All(waiting, one => Assert.Single(
            waiting, other => Vector2.Distance(one.Object.Position, other.Object.Position) < .4f));

        // One free head lets one recruit in; he pays, and the count is back at its limit.
        person_SceneNum--;
        Follow(() => payments.Count > 0);
        Assert.Equal(person_Max_SceneNum, person_SceneNum);
    }

    /// <summary>
    /// The middle value is the one area that gets unlocked. With 42 built, a shooter leaving his
    /// second camp goes on to the third; with 41, a camp of another line, he goes to the barracks.
    /// </summary>
    [Theory]
    [InlineData(Status.训练营射手2_训练4, 42, Status.训练营射手3)]
    [InlineData(Status.训练营射手2_训练4, 41, Status.射手兵营)]
    [InlineData(Status.训练营盾兵3_训练0, 151, Status.训练营盾兵4)]
    [InlineData(Status.训练营战士4_训练8, 131, Status.战士兵营)]
    [InlineData(Status.招募处_队列2, 22, Status.射手分配处)]
    [InlineData(Status.兵营满离开喝酒_训练19, 121, Status.喝酒后退伍)]
    [InlineData(Status.分配满离开, 21, Status.出口)]
    public void Where_a_path_leads_on_depends_on_what_is_built(Status from, int built, Status to)
    {
        TrainingUtil.Unlock(Home, built, free: true);
        var person = Send(new Command_map_createPtPerson());
        // Puts him straight at the end of a stage, so the choice of the next one is tested without
        // any walking.
        person.SetStatus(from, clearTarget: true);

        person.TryNextStatus();

        Assert.Equal(to, person.status);
    }

    [Fact]
    public void A_camp_takes_as_many_as_it_has_open_slots_for_as_long_as_its_level_says()
    {
        Home.Coin.Value = 1e9;
        int before = building_zs1_slots;
        TrainingUtil.UpgradeSlot(Home, 21);
        TrainingUtil.UpgradeSpeed(Home, 21);
        // A moment of play lets the upgrades reach the static building values that are read below.
        Play(.1, 20);

        int[] taken = [.. Enumerable.Range(0, 8).Select(_ => CheckStudyPosEmpty(E_study_pos.战士1, new()))];

        Assert.Equal((before + 1, 0), (building_zs1_slots, building_zs2_slots));
        // Eight newcomers ask, and those who find no slot get a negative number. The rest must
        // have received 0 up to the old slot count, without a gap.
        Assert.Equal(Enumerable.Range(0, before + 1), taken.Where(slot => slot >= 0));
        Assert.Equal(AreaRows.Level(21, Home.MachineDatas[21].speedLevel)!.Speed, building_zs1_speed);
    }

    [Theory]
    [InlineData(2, E_sequence.分配射手, Status.分配满离开, null)]
    [InlineData(2, E_sequence.射手2, Status.射手退伍, E_PersonTalks.sequence_ss0_full)]
    [InlineData(2, E_sequence.射手兵营, Status.兵营满离开, E_PersonTalks.sequence_by_full)]
    [InlineData(3, E_sequence.射手兵营, Status.兵营满离开喝酒, E_PersonTalks.sequence_by_full)]
    [InlineData(3, E_sequence.酒吧, Status.喝酒后退伍, null)]
    public void Whoever_is_turned_away_leaves_the_map_and_the_count(
        int era, E_sequence queue, Status status, E_PersonTalks? talk)
    {
        Home.EvolutionLv.Value = era;
        var person = Send(new Command_map_createSs());
        // Counts him in by hand, so that the count of 0 at the end shows that leaving took him off
        // again.
        person_SceneNum = 1;
        payments.Clear();
        // Fills the queue with others until nothing is left, which forces the command to turn him
        // away.
        while (!S_Sequence[queue].IsFull)
            S_Sequence[queue].Join(new MapPersonControl());
        E_PersonTalks? said = null;
        GameApp.RegisterEvent<Command_person_talk.Event_talk>(e => said = e.talks);

        GameApp.SendCommand(new Command_map_dispenseSequence { mapPersonControl = person, fenpeiSequence = queue });

        Assert.Equal((status, talk), (person.status, said));
        Follow(() => People is []);
        Assert.Equal(0, person_SceneNum);
        // No tavern has been built, so nobody drinks there.
        Assert.Empty(payments);
    }

    [Fact]
    public void A_trap_holds_a_runner_once_and_even_at_the_finish_he_still_pays_and_frees_his_slot()
    {
        TrainingUtil.Unlock(Home, 31, free: true);
        var runner = Send(new Command_map_createZs { mapStatus = Status.训练营战士2 });
        // Waits until he is within .3 of the finish and no earlier hit is still at work, so the
        // trap holds him at the last moment.
        Follow(() => runner.MoveTarget?.PointType == MapMoveNode.E_point.training_move_end && runner.inZs2_trapTime <= 0
            && (runner.Destination - runner.Object.Position).Length() < .3f);
        var trap = new SceneObject("trap") { Position = runner.Object.Position };

        GameApp.SendEvent(new MapPersonControl.Event_trapHappen(0, trap, 0));
        Play(.1, 20);
        var place = runner.Object.Position;
        Play(.3, 20);
        // Strikes again while he is still reeling. He must not have moved since the first hit, and
        // the short limit below leaves little time for a longer hold.
        GameApp.SendEvent(new MapPersonControl.Event_trapHappen(0, trap, 0));
        Assert.Equal(("Hited", place), (runner.skeleton.Animation, runner.Object.Position));

        Follow(() => runner.status == Status.战士兵营, seconds: .5);
        Assert.Equal([GetTrainingIncome("zs2")], payments);
        // The slot must be free again, or the hit at the finish would leave it booked for good.
        Assert.Equal(0, S_StudyPos[E_study_pos.战士2].Booked);
    }

    [Fact]
    public void A_trap_that_was_meant_for_an_earlier_person_spares_the_next_one_in_his_figure()
    {
        TrainingUtil.Unlock(Home, 31, free: true);
        var runner = Send(new Command_map_createZs { mapStatus = Status.训练营战士2 });
        Follow(() => runner.inZs2_act);
        var trap = new SceneObject("trap");
        // The strike is due in 40 seconds, long after this runner has been recycled.
        GameApp.SendEvent(new MapPersonControl.Event_trapHappen(40, trap, 0));
        double strike = Clocks.Now + 40;
        runner.RecyclePerson();

        // Confirms that the same object is used again; otherwise the late strike could not reach
        // the new person at all.
        Assert.Same(runner, Send(new Command_map_createZs()));
        runner.SetStatus(Status.训练营战士2_训练0, clearTarget: true);
        Follow(() => runner.inZs2_act && runner.inZs2_trapTime <= 0);
        // Stops him so that he stays on the trap until the strike is due, which leaves his being a
        // new person as the reason why he is spared.
        GameApp.SendEvent<MapPersonControl.Event_stopPersonBehaviorTree>();
        trap.Position = runner.Object.Position;
        Follow(() => Clocks.Now > strike + .2);

        Assert.Equal(0, runner.inZs2_trapTime);
    }

    [Fact]
    public void The_task_for_a_trap_lets_a_walker_reel_and_run_on()
    {
        var runner = Send(new Command_map_createZs());
        var tree = runner.Object.Get<BehaviourTree>()!;
        (tree.Plan, tree.RestartWhenComplete) = (new(() => new BE_action_Map_beHitBy_trap()), false);
        tree.Start();
        Frames(2);
        Assert.Equal("Hited", runner.skeleton.Animation);
        Play(.6, 20);
        Assert.Equal(("Run", false), (runner.skeleton.Animation, tree.IsBusy));
    }

    [Fact]
    public void During_a_carnival_some_pay_double()
    {
        var person = Send(new Command_map_createPtPerson());
        double coins = Home.Coin.Value;
        GameApp.GetSystem<EffectSystem>().RandomRaward_kuanghuan_start();

        for (int i = 0; i < 30; i++)
            GameApp.SendCommand(new Command_show_studyGetMoney { mapPerson = person, income = 150 });

        // Both the plain and the doubled amount must occur among the 30 payments; the coins gained
        // are then checked against their sum.
        Assert.Equal([150, 300], payments.Distinct().Order());
        Assert.Equal(coins + payments.Sum(), Home.Coin.Value);
    }

    [Fact]
    public void A_soldier_sent_to_the_ship_is_armed_and_a_new_era_does_not_lose_him()
    {
        int stock = Save.barrack_zs;
        ((AreaBarrack)Factory.It!.machines[101]).ProductExit(SoldierType.Warrior);
        Assert.Equal((stock - 1, 1), (Save.barrack_zs, Assert.Single(People).skeleton.GetSlotColor("武器").A));

        GameControl.It.Debug_EnterNextEra();
        // Somebody created during the change of era must leave no trace: no walker remains, and
        // the stock is back to its first value with just the soldier sent out.
        GameApp.SendCommand(new Command_map_createZs());
        Play(9.9, 20);

        Assert.Empty(People);
        Assert.Equal(stock, Save.barrack_zs);
        PlayUntil(() => People.Count > 0, 7);
        Assert.StartsWith("Lv_02", People[0].skeleton.Skin);
    }

    private static MapPersonControl Send(Command creation)
    {
        GameApp.SendCommand(creation);
        // Takes the last in the layer as the newcomer, so the command must have created him by the
        // time it returns.
        return People[^1];
    }

    /// <summary>Plays until the condition holds, and sends away whoever arrives by himself meanwhile.</summary>
    private void Follow(Func<bool> done, Action? look = null, double seconds = 180)
    {
        // People are known by Use and not by object, because a recycled figure comes back as
        // somebody else.
        var invited = People.Select(one => one.Use).ToHashSet();
        PlayUntil(
            () =>
            {
                // Strangers are removed at the entrance before look and done run, so neither of
                // them sees one who has just arrived.
                foreach (var stranger in People.Where(one => one.status == Status.入口 && !invited.Contains(one.Use)))
                    stranger.RecyclePerson();
                look?.Invoke();
                return done();
            },
            seconds);
    }
}
