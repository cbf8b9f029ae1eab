/*
 * Carries the steps shared by tests that play through the battle window: giving heroes, opening a
 * battle, starting it and waiting. The usual order is Own, Enter, StartEndlessFight, since the
 * formation is read from the save on opening and fighters get their long life after the start.
 * Until does the waiting by running frames until a condition holds. The static properties look
 * their object up anew at each use, so they follow a battle that is replaced.
 */
using Kelvory.Engine.Scene;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Battle.Hud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Tests.Battle;

/// <summary>Base of tests that use the battle's window as a player does.</summary>
public abstract class BattleScreenTest : GameTest
{
    /// <summary>Monsters without a skill.</summary>
    protected const string Wolves = "22108|22108";

    protected const float FrameSeconds = .05f;

    protected BattleScreenTest() => GameApp.GetUtility<UnlockUtility>().SetScriptable();

    protected static SaveModel Save => GameApp.GetModel<SaveModel>();

    protected static BattleModel Model => GameApp.GetModel<BattleModel>();

    protected static FightSystem Rules => GameApp.GetSystem<FightSystem>();

    /// <summary>
    /// Usable while the window is open; the null check is silenced, so test IsOpen first when
    /// unsure.
    /// </summary>
    protected static BattleView View => UI.Find<BattleView>()!;

    protected static BattleView_drag_fighter Editor => View._dragPanel;

    protected static BattleControls Controls => View.controls;

    /// <summary>Gives the player these heroes, and places them on the slots in this order.</summary>
    protected static void Own(int homeLevel, params int[] heroes)
    {
        SaveMgr.It.mainFactory.FactoryLevel.Value = homeLevel;
        // The hero's id doubles as its level, so a higher id is a stronger hero unless a test
        // overwrites the entry.
        foreach (int id in heroes)
            SaveMgr.It.mainFactory.ManagerDatas[id] = new(rank: 0, level: id);
        // Pads or cuts to five slots: heroes 1, 2, 7 give 1, 2, 7, -1, -1. A sixth hero would be
        // owned but not placed.
        Save.battle_drag_pos = [.. heroes.Concat(Enumerable.Repeat(FightSystem.EmptySlot, 5)).Take(5)];
    }

    protected static Fighter_data Hero(int id) => Rules.fighters.Single(one => !one.isEnemy && one.monsterId == id);

    /// <summary>Opens a battle and waits until its formation can be edited.</summary>
    protected void Enter(string enemies = Wolves, E_battleMapType type = E_battleMapType.guanqia)
    {
        _ = UI;
        var data = new Battle_map_data
        {
            type = type,
            bgId = ArenaBackground,
            enemySkillLevel = 1,
            buzhen = Rules.translateBuzhen(enemies, 1),
        };
        GameApp.SendCommand(new Command_battle_start { data = data });
        WaitForFormation();
    }

    protected void WaitForFormation()
    {
        // The order matters: Editor goes through the window, so IsOpen has to be asked first. The
        // mask must be gone too, or the formation isn't ready for clicks.
        Until(() => UI.IsOpen<BattleView>() && Editor.startBtn.Object.IsActiveInTree && !UI.IsOpen<Battle_pass_mask>());
    }

    /// <summary>Starts the fight with fighters who outlast the test, and waits until the controls work.</summary>
    protected void StartEndlessFight()
    {
        Click(Editor.startBtn);
        Until(() => Model.battle_run);
        // Possible only once battle_run is set. With equal life and maximum, damage can later be
        // read as the difference.
        foreach (var fighter in Rules.fighters)
            (fighter.life, fighter.maxLife, fighter.skillTotalTime) = (1_000_000, 1_000_000, 90);
        // The controls stay covered by a click-stopping mask for a while after the fight has
        // begun.
        Until(() => !Controls.ControlNode_maskStopClick.Active);
    }

    protected void Until(Func<bool> condition, double seconds = 20)
    {
        // The condition is asked before each frame, so one that already holds costs no time. The
        // default 20 seconds allow 400 frames.
        for (int frame = 0; frame < seconds / FrameSeconds && !condition(); frame++)
            Frames(1, FrameSeconds);
        // Asked once more here, so a condition must not have side effects. The last five log
        // entries help to explain a timeout.
        Assert.True(condition(), $"Still waiting after {seconds} s. {string.Join(" | ", Logged.TakeLast(5))}");
    }

    /// <summary>
    /// Leaves out hidden objects, so an empty list can also mean that they exist but aren't
    /// visible.
    /// </summary>
    protected static List<T> Shown<T>(IPlaced below)
        where T : class => below.Object.AllBelow<T>(hidden: false);
}
