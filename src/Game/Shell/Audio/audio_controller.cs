using Kelvory.Engine.Audio;
using Kelvory.Game.Home.Options;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Shell.Audio;

/// <summary>
/// Sounds by name, the music for each situation, and the two volumes. It starts with the saved volumes.
/// </summary>
public sealed class audio_controller : SingleTon<audio_controller>
{
    public enum E_bg_type
    {
        none,
        factory,
        battle_select,
        battle,
    }

    /// <summary>The names are those of the recordings.</summary>
    public enum Bgm
    {
        bgm_factory,
        战斗bgm,
        战斗选关界面bgm,
    }

    public static audio_controller Instance => It;

    /// <summary>The volume of all sounds, 0 to 1.</summary>
    public float sfx { get => Sounds.Volume; set => Sounds.Volume = value; }

    /// <summary>The volume of the music, 0 to 1.</summary>
    public float playlist { get => Music.Volume; set => Music.Volume = value; }

    public void Play(string name) => Sounds.Play(name);

    public void Play(string name, Vector2 position, float delaytime = 0) => Sounds.PlayAt(name, position, delaytime);

    public void PlayBgmByType(E_bg_type type)
    {
        if (type == E_bg_type.none)
            Music.Stop();
        else
            PlayBgm(type switch
            {
                E_bg_type.factory => Bgm.bgm_factory,
                E_bg_type.battle_select => Bgm.战斗选关界面bgm,
                _ => Bgm.战斗bgm,
            });
    }

    /// <summary>Plays the era's own arrangement, where the piece has one.</summary>
    public void PlayBgm(Bgm bgm)
    {
        string arrangement = $"{bgm}_{SaveMgr.It.mainFactory.EvolutionLv.Value}";
        Music.Play(Sounds.Exists(arrangement) ? arrangement : $"{bgm}");
    }

    /// <summary>Silence, or full volume whatever the settings say.</summary>
    public void CloseVolume(bool mute) => sfx = playlist = mute ? 0 : 1;

    public void Click() => Play("ui_popup_common_click");

    public void ClickFail() => Play("ui_popup_common_click_failed");

    public void Upgrade() => Play("Levelup_升级音效", Vector2.Zero);

    public void ClickAndUpgrade()
    {
        Click();
        Upgrade();
    }

    protected override void Init() =>
        (sfx, playlist) = (SettingData.It.sfxValue.Value, SettingData.It.musicValue.Value);
}
