using Kelvory.Engine.Audio;
using Kelvory.Engine.Storage;

namespace Kelvory.Game.Core.Toolbox;

/// <summary>
/// A simple player over the engine's sounds, with a fallback for a missing one and a minimum interval between two
/// sounds from the map. Its volumes are factors on the engine's.
/// </summary>
public sealed class AudioPlayer : SingleTonMono<AudioPlayer>
{
    public AudioItem? DefaultAudio;
    public List<AudioItem> clips = [];
    public float musicVolume = 1;
    public float sfxVolume = 1;

    private Tween? repetition;

    /// <summary>Plays a sound. One that loops repeats until the next call.</summary>
    public void playSFX(string name)
    {
        if (GetAudio(name) is not { } item)
            return;
        repetition?.Kill();
        Sounds.Play(item.name, level: sfxVolume * item.volume);
        if (item.loop)
            repetition = this.Sequence().Interval(Sounds.LengthOf(item.name)).Call(() => playSFX(name)).OnRealTime();
    }

    /// <summary>Plays from a position on the map, unless the same sound started there too recently.</summary>
    public void playWorldSFX(string name, Vector2 position)
    {
        if (GetAudio(name) is not { } item || Clocks.Now - item.lastTimePlayed < item.MinTimeBetweenCall)
            return;
        item.lastTimePlayed = Clocks.Now;
        Sounds.PlayAt(item.name, position, level: sfxVolume * item.volume);
    }

    public void playMusic(string name)
    {
        if (GetAudio(name) is { } item)
            Music.Play(item.name, musicVolume * item.volume);
    }

    /// <summary>The settings of a sound. By default it must end before it plays again.</summary>
    public AudioItem? GetAudio(string name)
    {
        if (clips.Find(item => item.name == name) is { } known)
            return known;
        if (!Sounds.Exists(name))
        {
            Log.Warning($"no sfx found with name: {name}");
            return DefaultAudio;
        }

        clips.Add(new AudioItem { name = name, MinTimeBetweenCall = Sounds.LengthOf(name) });
        return clips[^1];
    }

    protected override void OnCreate()
    {
        musicVolume = Preferences.GetFloat("musicVolumeSliderValue", 1);
        sfxVolume = Preferences.GetFloat("sfxVolumeSliderValue", 1);
    }

    [Record]
    public sealed class AudioItem
    {
        public string name = "";
        public float volume = 1;
        public float MinTimeBetweenCall;
        public bool loop;

        internal double lastTimePlayed = double.NegativeInfinity;
    }
}
