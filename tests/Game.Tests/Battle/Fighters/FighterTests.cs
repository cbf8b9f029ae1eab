/*
 * Puts single units on the field and checks how they walk, hit, get stunned, take damage and
 * choose targets. No battle window is opened, so the constructor starts hit handling and marks the
 * battle as running, and Place does the work of spawning and registering. A placed unit stays
 * passive until a test starts its behaviour tree, which keeps targets from hitting back. Most
 * checks then read the life lost, as one hit takes 10 of 1000.
 */
using System.Numerics;
using Kelvory.Engine.Behaviour;
using Kelvory.Engine.Time;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Behaviours;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Hits;
using Kelvory.Game.Battle.Skills;
using Kelvory.Game.Core;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Tests.Battle.Fighters;

/// <summary>Units on a bare field, without the battle's window.</summary>
public sealed class FighterTests : GameTest
{
    private const int Warrior = 321, Archer = 322, Boss = 65454;
    private const int Full = 1000, Attack = 10;

    public FighterTests()
    {
        HitResolution.Listen(UI.Life);
        GameApp.GetModel<BattleModel>().battle_run = true;
    }

    private static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    /// <summary>
    /// The interval is in battle seconds; dividing by the speed turns it into played time.
    /// </summary>
    [Theory]
    [InlineData(Warrior, 1f, 1.4)]
    [InlineData(Warrior, 2.5f, 1.4)]
    [InlineData(Archer, 1f, 1.8)]
    [InlineData(Archer, 2.5f, 1.8)]
    public void A_soldier_walks_into_reach_and_hits_once_in_each_interval(int monster, float speed, double interval)
    {
        BattleModel.s_fight_speed = speed;
        var (soldier, target) = (Place(monster, -300), Place(Warrior, 300, isEnemy: true));
        soldier.Control.Tree.Start();
        // Four battle seconds for the walk, which starts 600 apart.
        Play(4 / speed);
        int before = target.life;
        // Twenty intervals: for the warrior at speed 2.5 that is 11.2 played seconds.
        Play(20 * interval / speed, framesPerSecond: 20);

        // At most 990 proves that the first hit has landed, so the count below starts in the
        // steady rhythm and without the walk.
        Assert.InRange(before, 1, Full - Attack);
        Assert.Equal(20, (before - target.life) / Attack);
        float reach = BE_action_MoveTowards.Reach(soldier, target);
        // The walk must stop as soon as the target is in reach, so the soldier may stand at most
        // 10 inside it.
        Assert.InRange(Vector2.Distance(soldier.GetPos(), target.GetPos()), reach - 10, reach);
    }

    [Fact]
    public void An_arrow_hits_when_it_arrives_and_never_after_the_battle_has_stopped()
    {
        var (archer, target) = (Place(Archer, -150), Place(Warrior, 150, isEnemy: true));
        archer.Control.Tree.Start();
        Play(1);
        // After one second the arrow is in the air and has done nothing yet; half a second later
        // it is gone and has taken 10.
        Assert.Equal((1, Full), (Arrows(), target.life));
        Play(.5);
        Assert.Equal((0, Full - Attack), (Arrows(), target.life));

        // At 2.8 seconds, one interval of 1.8 after the first sighting, the second arrow is
        // flying.
        Play(1.3);
        Assert.Equal(1, Arrows());
        // Raising this event clears the arrow in flight, and the second played afterwards shows
        // that its hit doesn't come late.
        EventManager.instance.Raise(new Event_battle_spawnAll());
        Play(1);
        Assert.Equal((0, Full - Attack), (Arrows(), target.life));

        static int Arrows() => UI.Object.AllBelow<Battle_arrow>().Count;
    }

    /// <summary>
    /// The first stun starts at 0.3 and would end at 1.3. The second, at 1.1, moves the end to 2.1:
    /// at 2.0 the soldier is still stunned, and at 2.7 it is free and has hit once. Had the stuns
    /// been added up, it would be held until 2.3; had the first swing landed, the target would have
    /// lost life by 2.0.
    /// </summary>
    [Fact]
    public void A_stun_breaks_a_swing_off_and_a_second_one_starts_the_time_anew()
    {
        var (soldier, target) = (Place(Warrior, 0), Place(Warrior, 50, isEnemy: true));
        soldier.Control.Tree.Start();
        Drive(.3);
        soldier.Control.AddBuff(E_buff.眩晕, 1);
        Drive(.8);
        soldier.Control.AddBuff(E_buff.眩晕, 1);
        Drive(.9);
        Assert.Equal((true, Full), (soldier.inFaint, target.life));

        Drive(.7);
        Assert.Equal((false, Full - Attack), (soldier.inFaint, target.life));

        void Drive(double seconds)
        {
            for (int frame = 0; frame < seconds * 60; frame++)
            {
                Frames(1);
                // Called by hand after every frame, because no battle window is there to do it.
                soldier.Control.Update_run();
            }
        }
    }

    /// <summary>
    /// The unit starts at 900 of 1000. Healing by 500 therefore gains 100, and the largest int
    /// takes just the 900 that are left.
    /// </summary>
    [Theory]
    [InlineData(1, true, false, 1)] // Too small for a number.
    [InlineData(2, true, true, 2)]
    [InlineData(50, false, false, 50)] // A soldier's hit shows none.
    [InlineData(-500, true, true, -100)]
    [InlineData(int.MaxValue, false, false, 900)]
    public void A_hit_keeps_life_within_its_bounds_and_only_a_heros_shows_a_number(
        int damage, bool byHero, bool showsNumber, int lost)
    {
        var unit = Place(Warrior, 0);
        unit.life = 900;
        bool shown = false;
        EventManager.instance.AddListener<Event_battle_show_hit_dam>(_ => shown = true, Life.Game);
        unit.BeHitPlainly(damage, byHero: byHero);

        // Losing the whole 900 is the one case in which the unit must count as dead.
        Assert.Equal((lost, showsNumber, lost == 900), (900 - unit.life, shown, unit.isDead));
    }

    /// <summary>
    /// The push of 100 goes away from the source along x. From 250 a unit at 300 would reach 400
    /// but is held at 350; with the source at the same x there is no direction and no move; a boss
    /// stays where it is.
    /// </summary>
    [Theory]
    [InlineData(Warrior, 300, 250, 0, 350)]
    [InlineData(Warrior, 0, 50, 0, -100)]
    [InlineData(Warrior, 0, 0, 50, 0)]
    [InlineData(Boss, 0, 50, 0, 0)]
    public void A_knock_back_moves_a_unit_sideways_within_the_field(int monster, int x, int fromX, int fromY, int endX)
    {
        var unit = Place(monster, x);
        unit.BeHitBack(100, BattleModel.FieldCentre + new Vector2(fromX, fromY));
        Assert.Equal(BattleModel.FieldCentre + new Vector2(endX, 0), unit.fighter.Position);
    }

    [Fact]
    public void An_area_attack_takes_the_nearest_living_units_of_its_targets_side()
    {
        int[] positions = [0, 10, 40, 60, 200];
        var enemies = Array.ConvertAll(positions, x => Place(Warrior, x, isEnemy: true));
        var friend = Place(Warrior, 20);
        // Killed first, to show that a dead unit inside the range doesn't use up one of the two
        // places.
        enemies[1].BeHitPlainly(Full);
        EventManager.instance.Raise(
            new BattleView.Event_battle_target_hit { hitData = enemies[0], dam = 1, range = 160, limit = 2 });

        // The units at 0 and 40 lose 1. The one at 60 is in range but third, and the friend at 20
        // is spared although it stands nearer than 40.
        Assert.Equal([1, Full, 1, 0, 0, 0], enemies.Append(friend).Select(unit => Full - unit.life));
    }

    [Fact]
    public void A_boss_shot_bursts_where_its_target_stood_and_goes_back_to_its_pool()
    {
        var boss = Place(Boss, 200, isEnemy: true);
        Fighter_data[] soldiers = [Place(Warrior, -100), Place(Warrior, -150), Place(Warrior, -300)];
        // Replaces the plan set by Place, and must do so before Start. The target is found first
        // because the shot needs one; the 10-second pause outlasts the test, so there is a single
        // shot.
        boss.Control.Tree.Plan = new(() => Tasks.InOrder(
            new BE_action_findTarget(), new BE_action_boss_Long(), Tasks.Pause(10)));
        boss.Control.Tree.Start();
        Play(2);

        // The shot is aimed at the nearest soldier, at -100; the burst also reaches -150 but not
        // -300.
        Assert.Equal([Attack, Attack, 0], soldiers.Select(unit => Full - unit.life));
        Assert.Empty(UI.Object.AllBelow<Battle_boss_long>());
    }

    /// <summary>
    /// The enemy at 200 is both a hero and nearly dead, so it wins by rank and by lowest life. For
    /// highest life the units at 100 and 300 are equal, and the later one is expected. The friendly
    /// case returns the chooser itself, the one unit on its side.
    /// </summary>
    [Theory]
    [InlineData(E_selectTargetSubType.距离最近, false, false, 0)]
    [InlineData(E_selectTargetSubType.距离最近, true, false, 1)]
    [InlineData(E_selectTargetSubType.距离最远, false, false, 2)]
    [InlineData(E_selectTargetSubType.生命百分比最低, false, false, 1)]
    [InlineData(E_selectTargetSubType.生命百分比最高, false, false, 2)]
    [InlineData(E_selectTargetSubType.距离最近, false, true, 3)]
    public void A_skill_chooses_its_target(E_selectTargetSubType order, bool heroesFirst, bool friendly, int expected)
    {
        Fighter_data[] units =
            [Place(Warrior, 100, true), Place(Warrior, 200, true), Place(Warrior, 300, true), Place(Warrior, 0)];
        units[1].SetEnemyHero(true, skillLevel: 0);
        units[1].life = 1;
        var skill = new BattleSkillScriptObject { 目标优先级 = order, 优先经理 = heroesFirst, 友方目标 = friendly };

        Assert.Same(units[expected], Rules.GetSkillTarget(units[3], skill));
    }

    [Fact]
    public void One_skill_of_the_player_runs_at_a_time_and_an_old_timer_frees_no_later_lock()
    {
        // The hold lasts between 1 and 2 seconds, which the waits below are measured against.
        Rules.SetConfig([new BattleSkillScriptObject { skillId = 1, 最小时停 = 1, 最大时停 = 2 }]);
        var (first, second) = (Place(Warrior, 0).Control, Place(Warrior, 100).Control);
        Rules.SetSkillIdToShootTimeWait(first);
        Rules.SetSkillIdToShootTimeWait(second);
        Assert.True(Rules.CheckSkillHappen(first));
        Rules.SetShootTimeCheck(1, first);
        Play(1.9);
        // 1.9 seconds is just short of the maximum, so the first unit still holds the lock and the
        // second is refused.
        Assert.False(Rules.CheckSkillHappen(second));

        // Frees the lock early while the first unit's timer is still due at 2 seconds.
        Rules.ClearShootTimeList();
        Rules.SetSkillIdToShootTimeWait(second);
        Assert.True(Rules.CheckSkillHappen(second));
        // Now 2.9 seconds after the first lock, past its old timer, but one second into the
        // second. The second unit must still be the holder.
        Play(1);
        Assert.Same(second, Rules.CurrentShootTimeFighter);

        // The death of the holder releases the lock without waiting for its time.
        second.data!.BeHitPlainly(Full);
        Assert.False(Rules.GetShootTimeRun());
    }

    private static Fighter_data Place(int monster, float x, bool isEnemy = false)
    {
        // Life and attack are fixed so that results don't depend on the tables; the other stats
        // still come from there.
        var stats = Rules.GetFullAttr(monster, isEnemy, false, 1) with { HP = Full, cur_HP = Full, ATK = Attack };
        var unit = Fighter_control.Spawn(stats, UI.GetBattleLayerRoot(UIManager.BattleLayer.person), new Vector2(x, 0));
        unit.init(stats, isEnemy, unit.Object, isIdlePlay: false);
        unit.EnterFight(FighterPlans.For(unit.data!));
        // Registered last, when the unit is complete, because target searches go through the
        // rules' list.
        Rules.AddFighter(unit.data!);
        return unit.data!;
    }
}
