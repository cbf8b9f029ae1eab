using Kelvory.Game.Shell.Audio;

namespace Kelvory.Game.BattleModes.Results;

/// <summary>The sound with which a result window opens.</summary>
public static class ResultSounds
{
    /// <summary>Stops the music and plays the jingle of a victory or a defeat.</summary>
    public static void Play(bool isWin)
    {
        audio_controller.Instance.PlayBgmByType(audio_controller.E_bg_type.none);
        audio_controller.Instance.Play(isWin ? "战斗胜利" : "战斗失败");
    }
}
