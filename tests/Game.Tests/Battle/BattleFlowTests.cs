/*
 * Drives whole battles through the real window and checks the ways they can end: won, lost, left,
 * left while paused, restarted or refused. The constructor sets up heroes and formations and
 * records reported results in a shared list. Tests open a battle with the inherited Enter or by
 * sending a command, start it, force an outcome with Defeat or a call on the view, and then wait
 * for the window to change. What is left in the model, the save and the layers decides whether the
 * test passes.
 */
using Kelvory.Engine;
using Kelvory.Engine.Audio;
using Kelvory.Engine.Physics;
using Kelvory.Engine.Time;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills.Shows;
using Kelvory.Game.Config;
using Kelvory.Game.Core.Scheduling;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Tests.Battle;

/// <summary>Entering a battle, and every way out of it.</summary>
public sealed class BattleFlowTests : BattleScreenTest
{
    /// <summary>
    /// Filled by the listener in the constructor, in the order battles end; true is a win. Leaving
    /// or restarting adds nothing.
    /// </summary>
    private readonly List<bool> results = [];

    public BattleFlowTests()
    {
        Own(homeLevel: 20, 1, 2, 7);
        // Own fills the ordinary formation, while tower battles have a separate list, so the
        // heroes are copied there. The spread makes a new list, so later edits to one don't change
        // the other.
        Save.tower_battle_drag_pos = [.. Save.battle_drag_pos];
        Save.battle_skill_auto = true;
        GameApp.RegisterEvent<BattleView.Event_battleEnd>(end => results.Add(end.isWin), Life.Game);
    }

    /// <summary>
    /// The same three heroes meet both line-ups: the first is weak enough to win against, the
    /// second beats them and also selects the boss music.
    /// </summary>
    [Theory]
    [InlineData("24000|24000|24000", true, "战斗bgm")]
    [InlineData("65454,61454,6|43230", false, "战斗bgm_boss")]
    public void A_fight_runs_to_its_end_and_is_heard(string enemies, bool isWon, string music)
    {
        HashSet<string> heard = [];
        // Attached before Enter, so that sounds from the opening onwards are caught. The set folds
        // repeats.
        Sounds.Played += sound => heard.Add(sound);
        Enter(enemies, E_battleMapType.tower);
        Assert.Equal(music, Music.Playing);
        Click(Editor.startBtn);
        // A fight played out without help needs more than the default 20 seconds; 60 allows 1200
        // frames.
        Until(() => !UI.IsOpen<BattleView>(), 60);

        Assert.Equal([isWon], results);
        Assert.Equal(isWon ? 2 : 1, Save.tower_today_level);
        // The first set must be contained in the second, so other sounds may be heard too.
        Assert.Superset(new HashSet<string> { "battle_start", "unit_fall" }, heard);
    }

    [Fact]
    public void However_a_battle_is_left_nothing_of_it_stays_behind()
    {
        Action[] ways = [() => Defeat(enemies: true), () => Defeat(enemies: false), () => View.Exit(), PauseAndExit];
        // Four ways, twice around, make eight battles in one game. The second pass would show
        // anything the first left behind.
        for (int round = 0; round < 2 * ways.Length; round++)
        {
            Enter("43230|46230,41230,4|47234,42234,4", E_battleMapType.challege_1);
            StartEndlessFight();
            // Undoes the 90 that StartEndlessFight has just given the fighters.
            foreach (var fighter in Rules.fighters)
                fighter.skillTotalTime = 0;
            // The length grows from 1 to 3.1 seconds, so the battle is broken off at a different
            // moment in each round.
            Play(1 + round * .3, 20);
            ways[round % ways.Length]();
            Until(() => !UI.IsOpen<BattleView>());
            // Time for delayed work of the closed battle to show itself before panels are closed
            // and the leftovers counted.
            Play(2, 10);
            UIPanelStack.It.CloseAll();
            Play(1, 10);

            // Pause, time scale, step limit and speed outlive the window, so a value left over
            // here would change the next battle.
            Assert.Equal((1, false), (Clocks.Scale, BattleModel.s_fight_pause));
            Assert.Equal((float.PositiveInfinity, 1), (Loop.LongestStep, Simulation.Speed));
            Assert.False(Rules.GetShootTimeRun());
            Assert.Empty(Rules.fighters);
            Assert.Empty(UI.Object.AllBelow<Fighter_control>());
            Assert.Empty(UI.GetBattleLayerRoot(UIManager.BattleLayer.person).Children);
            Assert.Empty(UI.GetBattleLayerRoot(UIManager.BattleLayer.lifeBar).Children);
            Assert.Empty(UI.GetBattleLayerRoot(UIManager.BattleLayer.effect).Children);
        }

        // Two wins and two losses from eight rounds: the two kinds of exit report no result.
        Assert.Equal([true, false, true, false], results);

        void PauseAndExit()
        {
            Click(Controls.pause_btn);
            Assert.Equal(0, Clocks.Scale);
            View.Exit();
        }
    }

    [Fact]
    public void A_result_that_comes_during_a_pause_is_not_lost_to_the_exit_button()
    {
        Enter(Wolves, E_battleMapType.tower);
        StartEndlessFight();
        Defeat(enemies: true);
        // Set directly and not through the button, so the pause falls between the last enemy's
        // death and the report of the win.
        BattleModel.s_fight_pause = GameSpeed.Paused = true;
        Until(() => results.Count > 0);
        View.Exit();
        Until(() => !UI.IsOpen<BattleView>());

        // Level 2 means the win was counted although the player left by the exit.
        Assert.Equal(2, Save.tower_today_level);
    }

    [Theory]
    [InlineData(1, E_battleMapType.challege_1)]
    [InlineData(2, E_battleMapType.challege_2)]
    public void A_restart_brings_the_same_challenge_back_with_fresh_enemies(int dungeon, E_battleMapType type)
    {
        var level = TableManager.It.table.Active_ChallegeLevel[0];
        // Read for the effect of its getter; the value isn't needed.
        _ = UI;
        GameApp.SendCommand(new Command_Challege_enterBattle { map = level, challegeType = dungeon });
        WaitForFormation();
        // Kept for comparison: the data tells the old battle from the new one, and the unit count
        // would reveal enemies spawned twice.
        var (first, units) = (Model.currentBattleMapData, Shown<Fighter_control>(UI).Count);
        StartEndlessFight();
        // The second call comes before any frame has run, and must not add a second battle.
        View.Restart();
        View.Restart();
        // Data that is null for a while also ends this wait, so WaitForFormation has to follow
        // before the model is read.
        Until(() => Model.currentBattleMapData != first);
        WaitForFormation();

        Assert.Equal((type, level.Lv), (Model.currentBattleMapData!.type, Model.currentBattleMapData.id));
        Assert.Equal(units, Shown<Fighter_control>(UI).Count);
        Assert.Empty(results);
    }

    [Theory]
    [InlineData("||", E_battleMapType.guanqia, "has no enemies")]
    [InlineData(Wolves, E_battleMapType.judian, "未知的战斗类型judian")]
    public void A_battle_that_cannot_be_fought_is_refused(string enemies, E_battleMapType type, string error)
    {
        // Enter would be no use here: it waits for a formation that must not appear, and would
        // fail after its time limit.
        var data = new Battle_map_data { type = type, buzhen = Rules.translateBuzhen(enemies, 1) };
        GameApp.SendCommand(new Command_battle_start { data = data });
        Play(2, 10);

        ExpectError(error);
        Assert.False(UI.IsOpen<BattleView>());
        Assert.Null(Model.currentBattleMapData);
    }

    [Fact]
    public void The_debug_entries_replace_the_enemies_and_switch_the_grid()
    {
        var entries = new BattleDebugEntries();
        entries.Cheat_battle_lockTo_level1();
        Enter("65454");
        // 65454 is a boss, so a missing boss binding shows that the debug entry replaced the
        // requested enemies.
        Assert.Null(Model.Bind_boss);

        entries.debug_draw_lines();
        Assert.Single(Shown<Skill_draw_lines>(UI));
        entries.debug_draw_lines();
        // The second call switches the grid off, but it takes a frame until it is gone.
        Frames(1);
        Assert.Empty(Shown<Skill_draw_lines>(UI));
    }

    private static void Defeat(bool enemies)
    {
        // Damage is cut to the life a unit has left, so the largest int kills even those with
        // 1,000,000 life.
        foreach (var fighter in Rules.fighters.Where(one => one.isEnemy == enemies))
            fighter.BeHitPlainly(int.MaxValue);
    }
}
