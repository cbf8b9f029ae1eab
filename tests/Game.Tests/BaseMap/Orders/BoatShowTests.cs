/*
 * Plays the voyage that shows an accepted order: soldiers board, land, fight in waves, and the
 * ship returns with a chest. Tests accept offer 0, deliver its soldiers and then follow the ship's
 * position, its wave effect and the fighters on land. The show is checked when it runs through,
 * when the order is given up, and when the wall clock jumps ahead of the played time.
 */
using Kelvory.Engine.Time;
using Kelvory.Game.Areas;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Cameras;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.Tests.BaseMap.Orders;

public sealed class BoatShowTests : OrdersPlayTest
{
    /// <summary>
    /// Searched anew at each read, as fighters come and go; BattleIdlePlay.It must exist by then.
    /// </summary>
    private static List<Fighter_control> Fighters => BattleIdlePlay.It!.Object.AllBelow<Fighter_control>();

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void The_ship_takes_its_soldiers_to_a_fight_and_brings_a_chest_home(int era)
    {
        Begin(E_unlock.引导_订单, E_unlock.引导_订单完成);
        // Era 2 needs no step and era 4 takes two. Each change must have ended, and its windows be
        // closed, before the next.
        for (int reached = 2; reached < era; reached++)
        {
            GameControl.It.Debug_EnterNextEra();
            PlayUntil(() => GameControl.S_updateEvolutionEnd);
            GoHome();
        }

        var ship = ((FactoryView.IndentConfig)Factory.It!.indentCenter.View!).ship!;
        CameraManager.FocusPos(new(21, 14), TweenOrthoSize: true, .1f, size: 15);
        Data.indents[0].requires = [new() { require_level = 1, require_num = 8 }];
        Play(8, 5);
        Receive(0, use_discount: false);
        // Seven of the eight soldiers board one to a seat; the eighth, delivered below, completes
        // the order and lets the ship sail.
        for (int i = 0; i < 7; i++)
            AddProgress(SoldierType.Warrior + i % 3);
        Assert.All(ship.soldiers_group.Children, seat => Assert.Single(seat.Children));
        Watch(.2, "boarded");

        AddProgress(SoldierType.Warrior);
        Watch(2.5, "sailing");
        Watch(4, "landed");
        Assert.Equal(ship.Waypoints[^1], ship.Object.LocalPosition);
        // Order puts false before true, so this means three soldiers of ours and one enemy,
        // whatever order they are found in.
        Assert.Equal([false, false, false, true], Fighters.Select(unit => unit.data!.isEnemy).Order());
        HashSet<Fighter_data> landed = [.. Fighters.Select(unit => unit.data!)];
        Watch(3.4, "fighting");
        PlayUntil(
            () =>
            {
                // Fighters are gathered at each poll, because the felled ones are gone by the end
                // and could not be counted then.
                landed.UnionWith(Fighters.Select(unit => unit.data!));
                return ship.comingWave.Active;
            },
            60);
        // The boss, and four waves of three: he fells each in time for the next.
        Assert.Equal(1 + 4 * 3, landed.Count);
        Watch(2, "returning");

        PlayUntil(() => CurrentState() == IndentState.Finished && !ship.comingWave.Active);
        Watch(.2, "home");
        Assert.Equal(ship.comingPoint.LocalPosition, ship.Object.LocalPosition);
        Assert.True(ship.awardBox.Active);
        Assert.Empty(Fighters);

        void Watch(double seconds, string moment)
        {
            Play(seconds, 20);
            Picture($"show-{era}-{Clocks.Frame}-{moment}");
        }
    }

    [Fact]
    public void A_show_that_is_broken_off_leaves_nobody_behind_and_does_not_go_on()
    {
        Begin();
        var ship = ((FactoryView.IndentConfig)Factory.It!.indentCenter.View!).ship!;
        Receive(0, use_discount: false);
        DeliverAll();
        Play(6, 10);
        Giveup();
        // Plays well past the point of giving up, so a show that went on would have time to bring
        // fighters or the chest.
        Play(15, 5);
        Assert.Empty(Fighters);
        Assert.Equal(ship.comingPoint.LocalPosition, ship.Object.LocalPosition);
        Assert.False(ship.awardBox.Active);
    }

    [Fact]
    public void A_ship_whose_order_ends_while_the_machine_sleeps_comes_home_once()
    {
        Begin();
        var ship = ((FactoryView.IndentConfig)Factory.It!.indentCenter.View!).ship!;
        Receive(0, use_discount: false);
        DeliverAll();
        Play(8, 10);
        // Only the wall clock jumps, so the order runs out of time while the show is still in the
        // middle of its voyage.
        Wall.Advance(TimeSpan.FromMinutes(5));

        // Waits for the wave to appear before waiting for it to vanish; the second wait alone
        // could be met before the return begins.
        PlayUntil(() => ship.comingWave.Active);
        PlayUntil(() => !ship.comingWave.Active);
        // Looked at once a second for 30 seconds, so that a second voyage home would be caught on
        // its way.
        for (int second = 0; second < 30; second++)
        {
            Play(1, 10);
            Assert.Equal(ship.comingPoint.LocalPosition, ship.Object.LocalPosition);
        }

        Assert.True(ship.awardBox.Active);
        Assert.Empty(Fighters);
    }
}
