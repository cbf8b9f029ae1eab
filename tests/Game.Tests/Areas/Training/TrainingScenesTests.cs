using System.Numerics;
using Kelvory.Engine;
using Kelvory.Engine.Animation;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Areas.Training.Battles;
using Kelvory.Game.Areas.Training.Camps;
using Kelvory.Game.Areas.Training.Scenes;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Game.Tests.Areas.EraViews;
using static Kelvory.Game.BaseMap.MapParam.E_study_pos;

namespace Kelvory.Game.Tests.Areas.Training;

public sealed class TrainingScenesTests : MapTest
{
    [Theory]
    [InlineData(21, 战士1)]
    [InlineData(22, 射手1)]
    [InlineData(23, 盾兵1)]
    [InlineData(32, 射手2)]
    [InlineData(33, 盾兵2)]
    [InlineData(41, 战士3)]
    [InlineData(43, 盾兵3)]
    public void A_double_is_seen_at_the_walkers_place_for_as_long_as_he_trains_battles_not_counted(
        int area, MapParam.E_study_pos camp)
    {
        Set(area, rank: 1, slots: 3);
        Enter();
        // The camera has to stand at the camp, or the scene would sleep and no double would run.
        Camera_control.Create().Object.Position = Camp(area).Object.Position;
        Play(.5);
        // Gives one count per slot, so [0, 1, 0] means a single running camp figure, in slot 1.
        int[] Doubles() => [.. Enumerable.Range(0, 3).Select(i => Station(area, i).model!.AllBelow<Figure>()
            .Count(figure => figure.IsRunning && figure.Skeleton.StartsWith("camp_", StringComparison.Ordinal)))];
        Assert.Equal([0, 0, 0], Doubles());

        Train(camp, 1, seconds: 30);
        Play(1);
        // The 40 paused seconds do not count towards the 30. Counted time is 1 + 28.7 = 29.7
        // seconds, when the double is still there, and .6 later it is 30.3 and he is gone.
        MapParam.s_pause_person_action = true;
        Play(40, 20);
        MapParam.s_pause_person_action = false;
        Play(28.7, 20);
        Assert.Equal([0, 1, 0], Doubles());

        Play(.6);
        Assert.Equal([0, 0, 0], Doubles());
    }

    [Fact]
    public void A_scene_far_from_the_camera_sleeps_and_wakes_in_the_middle_of_the_training()
    {
        Enter();
        var camera = Camera_control.Create().Object;
        var soldier = Station(21, 0).model!.GetBelow<Figure>()!;
        camera.Position = Camp(151).Object.Position with { X = 18 };
        Train(战士1, 0, seconds: 10);
        Play(1);
        Assert.False(soldier.IsRunning);

        camera.Position = soldier.Object.Position;
        // About 1.3 of the 10 seconds have passed, so the figure must join a training that began
        // while it slept.
        Play(.3);
        Assert.Equal((true, "Attack"), (soldier.IsRunning, soldier.Animation));
    }

    /// <summary>
    /// The rows agree with 6 / (seconds - 4) held between .2 and 5: 10 gives 6 / 6 = 1 and 7 gives
    /// 6 / 3 = 2. At 4 and below the upper bound applies, which also covers the zero divisor, and
    /// 600 falls to the lower one.
    /// </summary>
    [Theory]
    [InlineData(10, 1)]
    [InlineData(7, 2)]
    [InlineData(4, 5)]
    [InlineData(0, 5)]
    [InlineData(600, .2f)]
    public void The_block_is_pushed_at_the_speed_that_fits_the_training_within_bounds(float seconds, float speed)
    {
        Set(23, rank: 1);
        Enter();

        Camp(23).Stations[0].SetWorkTime(seconds);

        Assert.Equal(speed, Station(23, 0).model!.GetBelow<DunTrainingGroundAnimation>()!._speedScale, 3);
    }

    [Fact]
    public void Dummies_gather_at_an_idle_palisade_until_a_shooter_comes_and_fires_one_volley()
    {
        Set(32, rank: 1, slots: 2);
        Enter();
        var camp = (AreaTraining_Shooter2)Camp(32);
        Play(40, 20);
        List<TrainingBattleRole> crowd = [.. camp.Enemies.roles];
        Assert.Equal((10, 4), (crowd.Count, crowd.Count(camp.EnemyIsInAttackPoint)));

        Train(射手2, 0, seconds: 2.8f);
        // At 2.5 of 2.8 seconds the volley has already thinned the crowd of ten, but the shooter
        // has not left yet.
        Play(2.5);
        Assert.InRange(camp.Enemies.roles.Count, 5, 7);
        Assert.False(camp.CanSuperAttackAnim());

        // Long enough for the shooter to finish and for the crowd to grow back to ten.
        Play(40, 20);
        Assert.Equal((MachineBase.State.None, 10), (camp.Stations[0].state.Value, camp.Enemies.roles.Count));
        Assert.All(camp.Enemies.roles, dummy => Assert.True(dummy is { hp: > 0, IsRunning: true }));
    }

    [Fact]
    public void Traps_sleep_until_the_course_is_built_and_then_strike_at_their_pace()
    {
        var strikes = new List<string>();
        // Registered before the factory is entered, so a strike during the first seconds would be
        // noticed.
        GameApp.RegisterEvent<MapPersonControl.Event_trapHappen>(strike => strikes.Add(strike.trapTransform.Name));
        Enter();
        Play(5, 20);
        Assert.Empty(strikes);

        Build(31);
        Play(30, 20);

        // Over 30 seconds this is about one post strike every half second, and one of the spikes
        // every three to five seconds.
        Assert.InRange(strikes.Count(name => name == "post"), 56, 60);
        Assert.InRange(strikes.Count(name => name == "spikes"), 6, 10);
    }

    [Fact]
    public void A_cart_drives_one_lap_in_the_time_of_one_training()
    {
        Set(42, rank: 1);
        Enter(3);
        var carts = Camp(42).Object.AllBelow<CrossbowCart>();
        var (start, lap) = (carts[1].Object.Position, Camp(42).Stations[0].CurWorkTime);
        float Distance() => Vector2.Distance(start, carts[1].Object.Position);

        Play(lap / 2);
        // The half-way check proves that the cart moved at all; one that stood still would pass
        // the check after the full lap.
        Assert.True(Distance() > 1);
        Play(lap / 2);
        Assert.True(Distance() < .1f);
        Assert.Equal(3, carts.Select(cart => cart.Object.Position).Distinct().Count());
    }

    [Fact]
    public void A_product_on_the_course_makes_up_for_the_stumps_and_is_at_the_end_when_its_work_is()
    {
        Set(31, rank: 1);
        Enter();
        var (course, station) = ((AreaTraining_Warrior2)Camp(31), (Machine_Warrior2)Camp(31).Stations[0]);
        // Starting at 3 of 12 seconds, the work goes on while the runner is held: 3 + 1 + 1.9 +
        // 6.05 = 11.95. He has to regain the time lost to stand at the last path point by then.
        station.SetWorkTime(12);
        station.Product(7, is_reload: true, progress: 3);
        var runner = station.pmono!.Object;

        Play(1);
        station.SetCustomSpeed(0, 2, revivi: true).Forget();
        var held = runner.Position;
        Play(1.9);
        Assert.Equal(held, runner.Position);

        Play(6.05);
        Assert.True(Vector2.Distance(runner.Position, course.paths[^1]) < .1f, $"{runner.Position}");
    }

    /// <summary>
    /// Sends the event directly, so no walker has to reach the camp first.
    /// </summary>
    private static void Train(MapParam.E_study_pos camp, int place, float seconds) =>
        GameApp.SendEvent(new Map_training_animator.Event_play_training_animator(camp, place, seconds));
}
