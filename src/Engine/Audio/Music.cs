namespace Kelvory.Engine.Audio;

/// <summary>The music: one song at a time, looping until another is asked for.</summary>
public static class Music
{
    static Music() => Loop.Restarted += Clear;

    /// <summary>From 0 to 1; a change is heard at once.</summary>
    public static float Volume
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>The name of the current song, even without a sound device.</summary>
    public static string? Playing { get; private set; }

    /// <summary>Plays the song from its start, also if it is the one that plays now.</summary>
    /// <param name="level">A factor on its level in the list of sounds.</param>
    public static void Play(string name, float level = 1)
    {
        if (Recordings.Get(name) is not { } recording)
            return;
        Playing = name;
        recording = recording with { Volume = level * recording.Volume };
        Mixer.Current?.ChangeTo(Recordings.Open(recording.Files[0]) is { } file ? new Song(file, recording) : null);
    }

    public static void Stop()
    {
        Playing = null;
        Mixer.Current?.ChangeTo(null);
    }

    private static void Clear()
    {
        Stop();
        Volume = 1;
    }
}
