using Kelvory.Game.BaseMap;
using Kelvory.Game.BaseMap.Commands;
using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes;
using Kelvory.Game.Core.Resources;
using Kelvory.Game.Shell.Audio;

namespace Kelvory.Game.Shell;

// The base stands still while a battle is fought.
public sealed partial class GameControl
{
    private const string Formation = "Battle/buzhen/editor_buzhen_pos";

    private SceneObject? _battle_buzhen;

    /// <summary>Puts the formation's scene on the stage, once.</summary>
    public async Task ReadyEnterBattle()
    {
        if (await ResManager.LoadAsync<SceneObject>(Formation) is not { } template)
            Log.Error($"{Formation} cannot be loaded.");
        else if (!_battle_buzhen.Exists())
            _battle_buzhen = Stage.Add(template.Copy());
    }

    public void EnterBattle()
    {
        Log.Info("进入战斗");
        MapParam.s_pause_person_action = true;
        GameApp.SendEvent<MapPersonControl.Event_stopPersonBehaviorTree>();
    }

    public void ExitBattle()
    {
        Log.Info("离开战斗");
        MapParam.s_pause_person_action = false;
        GameApp.SendEvent<MapPersonControl.Event_resumePersonBehaviorTree>();
    }

    /// <summary>Back to the base: its speed, its music, and its home screen unless a window covers that.</summary>
    /// <param name="hasResult">Whether a result window opens, whose jingle takes the place of the music.</param>
    public void ExitBattle_enterFactory(bool hasResult = false)
    {
        if (!UIPanelStack.It.HasFullScreenWindow)
            UIManager.It.lobbyContent.Panel.Object.Active = true;
        BattleModel.s_fight_speed = 1;
        if (!hasResult)
            audio_controller.Instance.PlayBgmByType(audio_controller.E_bg_type.factory);
    }

    public void EnterBattleAndOpenIdle() =>
        GameApp.SendCommand(new Command_battle_enter_select { needOpenIdle = true });

    /// <summary>Clears the screen for a battle. The home screen is only hidden, not closed.</summary>
    public void BattleViewToggle_forceHideLobby()
    {
        GameApp.SendCommand(new Command_show_clearAll());
        UIManager.It.lobbyContent.Panel.Object.Active = false;
    }
}
