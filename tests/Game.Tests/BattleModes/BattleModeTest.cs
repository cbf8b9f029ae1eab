using Kelvory.Engine.Scene;
using Kelvory.Game.Activities.Lists;
using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Hud;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.BattleModes.Campaign.Idle;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Tests.Home;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Game.Tests.BattleModes;

/// <summary>Base of the tests that play the battle modes in the whole game, by clicks.</summary>
public abstract class BattleModeTest : HomeTest
{
    protected static BattleModel Battle => GameApp.GetModel<BattleModel>();

    protected static Table Tables => TableManager.It.table;

    protected static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    protected static int Held(int item) => Inventory.GetCountByID(item);

    /// <summary>
    /// Starts a game at home level 20 that owns all heroes at this level, and has five in the formation.
    /// </summary>
    protected void BootWithArmy(int stage = 1, int heroLevel = 20)
    {
        Boot();
        foreach (var (feature, _) in Unlocks.MyDictionary.Where(row => row.Value.openModel != E_unlockOpen.静默开启))
            Unlocks.SetForceUnlock(feature);
        foreach (var hero in Tables.InstructorBaseData)
            Base.ManagerDatas[hero.ID] = new(rank: 0, level: heroLevel);
        Base.FactoryLevel.Value = 20;
        Save.battle_drag_pos = [6, 10, 1, 2, 4];
        (Save.battle_map_index, Save.battle_skill_auto) = (stage, true);
        Save.battle_enter_map_index = Stages.Chapter;
        IdleClaims.StartCounting();
        GameApp.GetSystem<FightSystem>().Deinit();
        Unlocks.CheckForceOpenSoon();
        ClearScreen();
    }

    /// <summary>Closes the offers that come up by themselves.</summary>
    protected void ClearScreen()
    {
        for (int round = 0; round < 3; round++)
        {
            Play(1, framesPerSecond: 10);
            UIPanelStack.It.ClosePopPanelExceptConstView();
        }

        Play(.5, framesPerSecond: 10);
    }

    /// <summary>Plays until the window is on top and takes clicks.</summary>
    protected T Await<T>(double seconds = 30)
        where T : UIPanelModule
    {
        PlayUntil(() => OnTop<T>()?.Panel.State == UIPanel.PanelState.Opened && IsUncovered(), seconds);
        Frames(3);
        return OnTop<T>()!;

        static bool IsUncovered() => !UI.IsOpen<Battle_pass_mask>() && !UI.IsAnyClosing;
    }

    protected ActiveListContent OpenActivities()
    {
        Click(Lobby.btnActive);
        return Await<ActiveListContent>();
    }

    /// <summary>Starts the battle that is coming up.</summary>
    protected void StartFight()
    {
        var editor = Await<BattleView>()._dragPanel;
        PlayUntil(() => Battle.battle_run || editor.startBtn.Object.IsActiveInTree);
        if (!Battle.autoNext)
            Click(editor.startBtn);
        PlayUntil(() => Battle.battle_run);
    }

    /// <summary>Starts the battle that is coming up, and decides it at once.</summary>
    protected void Decide(bool isWin)
    {
        StartFight();
        Battle.SetBattleEnd(isWin);
    }

    /// <summary>Clicks, and fails unless the click is answered with this text.</summary>
    protected void AssertRefused(IPlaced button, string message)
    {
        Play(1.1, framesPerSecond: 10);
        Click(button);
        Assert.Equal(message, Toast);
    }
}
