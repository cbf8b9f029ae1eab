/*
 * Checks the barracks on the map of era 2: sending soldiers out for an order, the stock they come
 * from, and patrols. Order hands the wanted lines to the barracks, soldiers leave one after
 * another while time plays, and each is listed in barrack_underWay until it arrives. The stock
 * lives in the save, so it outlasts a factory that is destroyed.
 */
using System.Numerics;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.EraViews;
using Kelvory.Game.Areas.Kinds;
using Kelvory.Game.Areas.Pipeline;
using Kelvory.Game.BaseMap;
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using static Kelvory.Game.Areas.SoldierType;

namespace Kelvory.Game.Tests.Areas.Kinds;

public sealed class BarracksTests : FactoryTest
{
    public BarracksTests()
    {
        (Save.barrack_zs, Save.barrack_ss, Save.barrack_ds) = (5, 1, 4);
        // Stock, camp and walker templates are all set before the factory starts, which then finds
        // them in place.
        Build(22);
        GameApp.GetUtility<MapUtility>().BindPersonsList(MapUtility.LoadTemplates());
        EnterFactory(EraView.Build(2));
    }

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    [Fact]
    public void The_lines_of_an_order_take_turns_as_far_as_stock_and_camps_allow_and_wait_during_a_battle()
    {
        Order((Warrior, 3), (Knight, 1), (Shooter, 2));
        Play(.3);
        MapParam.s_pause_person_action = true;
        Play(1);
        // Knights are in stock but none leaves, as no camp of theirs is built. Warriors and
        // shooters take turns until the single shooter is gone, and then the warriors go on alone.
        // The pause lets nobody out, though a second passes.
        Assert.Equal([Warrior, Shooter], Save.barrack_underWay);
        MapParam.s_pause_person_action = false;
        Play(1);
        Assert.Equal([Warrior, Shooter, Warrior, Warrior], Save.barrack_underWay);
        Assert.Equal((2, 0, 4), (Save.barrack_zs, Save.barrack_ss, Save.barrack_ds));
    }

    [Fact]
    public void Only_soldiers_who_never_reached_the_ship_are_back_in_the_next_factory()
    {
        Order((Warrior, 3), (Shooter, 1));
        Play(1);
        // Runs until everyone has arrived, with 120 seconds as a bound, so that a stuck walker
        // fails the next check instead of hanging the test.
        for (int seconds = 0; seconds < 120 && Save.barrack_underWay.Count > 0; seconds++)
            Play(1, framesPerSecond: 20);
        Assert.Empty(Save.barrack_underWay);

        // The camps have delivered meanwhile.
        (Save.barrack_zs, Save.barrack_ss) = (2, 0);
        Order((Warrior, 2));
        Play(1);
        Assert.Equal(0, Save.barrack_zs);
        // These two warriors are still on their way and return to the stock. The shooter and the
        // three warriors who arrived earlier do not, hence 2 and 0. The old factory has to be gone
        // at once, before the next one enters.
        Root.Object.DestroyNow();
        EnterFactory();
        Assert.Equal((2, 0), (Save.barrack_zs, Save.barrack_ss));
    }

    [Fact]
    public void The_walkers_learn_of_the_room_that_a_home_level_brings()
    {
        Home.FactoryLevel.Value = 80;
        // No frame runs in between, so the new limit must be passed on as soon as the level
        // changes.
        Assert.Equal(Tables.BarracksLevelByFactoryLevel[80].ShooterMax, MapParam.person_barrack_ssMax);
    }

    [Fact]
    public void Nobody_sets_out_who_is_not_in_stock()
    {
        Save.barrack_ss = 0;
        int people = GameControl.It.Map_Layer_person.Children.Count;

        // Shooters are out of stock and None is no line at all. Neither may add a walker to the
        // layer.
        Area<AreaBarrack>(101).ProductExit(Shooter);
        Area<AreaBarrack>(101).ProductExit(None);

        Assert.Equal(people, GameControl.It.Map_Layer_person.Children.Count);
    }

    [Fact]
    public void A_product_on_patrol_strolls_to_its_post_and_takes_rests_near_it()
    {
        var barracks = Area<AreaBarrack>(101);
        var post = ((FactoryView.BarrackConfig)barracks.View!).patrolPoints[0].Position;
        var soldier = Root.GetProduct(7);
        soldier.Object.Position = post + new Vector2(3, 0);
        // Being listed here is what puts product 7 on patrol. It starts 3 units from its post and
        // is 2 away after a second, so it walks about one unit per second. The next 2.5 seconds
        // cover the rest and end in a pause.
        barracks.inOuterIds.Add(7);

        Play(1);
        Assert.Equal(2, Vector2.Distance(post, soldier.Object.Position), .05f);
        Assert.Equal(Product.State.Moving, soldier.state.Value);
        Play(2.5);
        Assert.Equal(Product.State.Idle, soldier.state.Value);
        Play(6, framesPerSecond: 20);
        Assert.InRange(Vector2.Distance(post, soldier.Object.Position), 0, .5f);
    }

    private static void Order(params (SoldierType Line, int Count)[] wanted) => Area<AreaBarrack>(101).SetTask(
        [.. wanted.Select(one => new IndentCore.IndentRequire
        {
            require_product_type = one.Line,
            require_level = 1,
            require_num = one.Count,
        })]);
}
