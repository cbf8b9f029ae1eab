/*
 * Exercises training camps with products put in by hand through ProductEnter, Product or a push
 * into innerStorage. A test sets camp ranks, enters the factory, places a product and then
 * advances the clock with Play or Frames before it reads the station again. Ranks, views and
 * tables have to be in place before the factory is entered, because the camps and stations are
 * fetched from it afterwards. In these checks a free station shows state None and product 0.
 */
using System.Numerics;
using Kelvory.Engine;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Areas.Training.Battles;
using Kelvory.Game.Areas.Training.Camps;
using Kelvory.Game.Areas.Training.Traps;
using Kelvory.Game.Config;
using Kelvory.Game.Tests.Areas.EraViews;
using static Kelvory.Game.Areas.Stations.MachineBase.State;

namespace Kelvory.Game.Tests.Areas.Training;

/// <summary>What the camps do with products. Nothing in play makes one, so only these tests run this code.</summary>
public sealed class ProductsInCampsTests : MapTest
{
    [Fact]
    public void Every_kind_of_station_works_a_product_and_is_free_again()
    {
        // Camp 42 is left out here because its product rides a cart, which the next test follows;
        // 121 is added by hand.
        int[] camps = [.. TrainingUtil.AllTrainingIDs.Where(id => id != 42), 121];
        Array.ForEach(camps, id => Set(id, rank: 1));
        Enter(4);
        MachineBase[] stations = [.. camps.Select(id => Camp(id).Stations[0])];

        Array.ForEach(camps, id => Camp(id).ProductEnter(productId: id, progress: .1f));
        Assert.All(stations, station => Assert.Equal(Working, station.state.Value));
        // The longest work time plus half a second covers the slower stations too, so one wait
        // serves the whole list.
        Play(stations.Max(station => station.CurWorkTime) + .5, 20);

        Assert.All(stations, station => Assert.Equal((None, 0), (station.state.Value, station.productId)));
    }

    [Fact]
    public void A_product_gets_on_a_cart_makes_it_shoot_and_gets_off_after_a_lap()
    {
        Set(42, rank: 1);
        Enter(3);
        var track = (AreaTraining_Shooter3)Camp(42);
        var (seat, carts) = (track.Stations[0], track.Object.AllBelow<CrossbowCart>());
        var seen = new HashSet<(int Product, bool Shooting)>();
        track.innerStorage.Push(7);

        // Samples 2.5 work times at 20 frames a second; a work time of 10 seconds would give 500
        // frames.
        for (int frame = 0; frame < 2.5 * seat.CurWorkTime * 20; frame++)
        {
            Frames(1, 1 / 20f);
            seen.Add((seat.productId, carts.Exists(cart => cart.attacking)));
        }

        // Seat and shooting are stored as a pair, so the product must be seated in the very frame
        // in which a cart attacks.
        Assert.Contains((7, true), seen);
        Assert.Equal((0, seat.standPoint!.Position), (seat.productId, Root.GetProduct(7).Object.Position));
    }

    [Fact]
    public void A_runner_hops_to_the_last_stump()
    {
        Set(31, rank: 1);
        Enter();
        var (station, stumps) = ((Machine_Warrior2)Camp(31).Stations[0], View.Object.GetBelow<Trap_跳桩>()!);
        station.Product(7, is_reload: true, progress: 0);
        float nearest = float.MaxValue;

        stumps.JumpFunc(station);
        for (int frame = 0; frame < 60; frame++)
        {
            Frames(1);
            // The smallest distance is kept, so it does not matter in which frame he touches the
            // stump or where he goes afterwards.
            nearest = Math.Min(nearest, Vector2.Distance(station.pmono!.Object.Position, stumps.poss[^1].Position));
        }

        Assert.InRange(nearest, 0, .05f);
    }

    [Fact]
    public void A_warrior_stands_for_his_station_fells_an_enemy_and_leaves_when_the_work_ends()
    {
        Set(41, rank: 1);
        var view = EraView.Build(3);
        var fighter = view.射手训练2!.enemyPrefab!;
        // The view needs its warrior prefab before EnterFactory; the enemy figure of another camp
        // serves for both sides.
        view.战士训练3 = new FactoryView.WarriarTrainingConfig3
        {
            root = view.战士训练3!.root,
            warriorPrefab = fighter,
        };
        EnterFactory(view);
        var camp = (AreaTraining_Warrior3)Camp(41);
        camp.ProductEnter(7, progress: .1f);
        var (warrior, plan) = Assert.Single(camp.playerApendDatas);
        // The two are made each other's targets, and the enemy gets one hit point so that the
        // fight is over within the .6 seconds played.
        var enemy = plan.attack_targetr = camp.enemyGroup.CreateRole(fighter, Vector2.UnitX);
        (enemy.hp, camp.enemyApendDatas[enemy]) = (1, new() { attack_targetr = warrior });

        camp.enemyApendDatas[enemy].Dash2(enemy, camp).Forget();
        plan.Attack(warrior, camp).Forget();
        Play(.6);
        Assert.Equal((0, "Dead"), (camp.enemyGroup.roles.Count, enemy.anim.Animation));

        Play(camp.Stations[0].CurWorkTime, 20);
        Assert.True(warrior.IsDestroyed);
    }

    [Fact]
    public void Without_a_fit_manager_the_work_stands_still_until_one_comes()
    {
        var parameters = (TableManager.It.table = TableManager.Read()).ParameterDataByParameterType;
        // Both bounds of the interval at 0 and a chance of 1 take the luck out of the laziness
        // check.
        parameters["士兵偷懒_时间间隔下限"].ParameterValue = parameters["士兵偷懒_时间间隔上限"].ParameterValue = "0";
        parameters["士兵偷懒_出现概率"].ParameterValue = "1";
        AreaRows.Rank(21, 1)!.ManageLevel = 2;
        Enter();
        var (laziness, station) = (new TrainingLazyCtrl(), Camp(21).Stations[0]);
        Camp(21).ProductEnter(7, progress: 1);

        laziness.CheckTrainingLaze(21);
        Play(1);
        // The timer still shows the 1 it entered with after a second of play, so the work is held
        // and not reset.
        Assert.Equal((1, 1f), (laziness.GetLazyCount(21), station.CurWorkProressTimer));

        // Level 2 meets the ManageLevel set above; the plan ties this manager to camp 21, and the
        // next check sets the station working again.
        Home.ManagerDatas[1] = new(rank: 0, level: 2);
        Home.managerPlanDatas.Add(new(managerId: 1, 21));
        laziness.CheckTrainingLaze(21);
        Assert.Equal(Working, station.state.Value);
    }
}
