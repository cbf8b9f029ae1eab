using Kelvory.Engine.Audio;
using Kelvory.Game.Shell.Audio;

namespace Kelvory.Game.BattleModes.Results;

/// <summary>The sound with which a result window opens.</summary>
public static class ResultSounds
{
    private const string Victory = "战斗胜利", Defeat = "战斗失败";

    /// <summary>Decodes both jingles, which takes too long for the frame in which one begins.</summary>
    public static void Prepare()
    {
        Sounds.Prepare(Victory);
        Sounds.Prepare(Defeat);
    }

    /// <summary>Stops the music and plays the jingle of a victory or a defeat.</summary>
    public static void Play(bool isWin)
    {
        audio_controller.Instance.PlayBgmByType(audio_controller.E_bg_type.none);
        audio_controller.Instance.Play(isWin ? Victory : Defeat);
    }
}
