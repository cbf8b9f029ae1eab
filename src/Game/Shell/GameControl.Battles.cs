using Kelvory.Game.BaseMap;
using Kelvory.Game.Shell.Audio;

namespace Kelvory.Game.Shell;

/// <summary>The base stands still while a battle is fought.</summary>
public sealed partial class GameControl
{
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

    public void ExitBattle_enterFactory() =>
        audio_controller.Instance.PlayBgmByType(audio_controller.E_bg_type.factory);
}
