using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Audio;

/// <summary>Sound effects by name. They take no notice of the time scale.</summary>
public static class Sounds
{
    /// <summary>The same effect twice within this time would only sound louder.</summary>
    private const double ShortestGap = .06;

    /// <summary>No effect is panned fully to one side.</summary>
    private const float WidestSide = .6f;

    private static readonly Dictionary<string, (double When, int Times)> Heard = [];
    private static readonly Dictionary<string, float[]> Decoded = [];

    static Sounds() => Loop.Restarted += Clear;

    /// <summary>Raised with the name of each effect that starts, even without a sound device.</summary>
    public static event Action<string>? Played;

    /// <summary>From 0 to 1; a change is heard at once.</summary>
    public static float Volume
    {
        get;
        set => field = Math.Clamp(value, 0, 1);
    } = 1;

    /// <summary>Whether there is an effect or a song of this name.</summary>
    public static bool Exists(string name) => Recordings.Contains(name);

    /// <summary>The seconds that the effect or song lasts; 0 if it cannot be played.</summary>
    public static float LengthOf(string name)
    {
        using var file = Recordings.Get(name) is { } recording ? Recordings.Open(recording.Files[0]) : null;
        return (file?.Length ?? 0) / (float)Mixer.Rate;
    }

    /// <summary>Decodes a long effect ahead of its first use. Without a device there is nothing to do.</summary>
    public static void Prepare(string name)
    {
        if (Mixer.Current != null && Recordings.Get(name) is { } recording)
            Array.ForEach(recording.Files, file => Decode(file));
    }

    /// <summary>Plays the effect once, in another of its variants each time.</summary>
    /// <param name="name">Its name in the list of sounds.</param>
    /// <param name="delay">Real seconds until it begins.</param>
    /// <param name="level">A factor on its level in that list.</param>
    public static void Play(string name, float delay = 0, float level = 1) => Start(name, 0, delay, level);

    /// <summary>Plays the effect from a position on the map: it is heard more from the side where that lies.</summary>
    public static void PlayAt(string name, Vector2 place, float delay = 0, float level = 1)
    {
        float across = Vector2.Transform(place, Camera.MapToScreen).X / Screen.Width - .5f;
        Start(name, Math.Clamp(across, -WidestSide, WidestSide), delay, level);
    }

    private static void Start(string name, float side, float delay, float level)
    {
        if (delay > 0)
            BeginLater(name, side, delay, level).Forget();
        else
            Begin(name, side, level);
    }

    private static async Task BeginLater(string name, float side, float delay, float level)
    {
        await Wait.Seconds(delay, Clock.Real);
        Begin(name, side, level);
    }

    /// <param name="name">Its name in the list of sounds.</param>
    /// <param name="side">From -1, only on the left, to 1, only on the right.</param>
    private static void Begin(string name, float side, float level)
    {
        if (Recordings.Get(name) is not { } recording)
            return;
        if (Heard.TryGetValue(name, out var last) && Clocks.RealNow - last.When < ShortestGap)
            return;
        Heard[name] = (Clocks.RealNow, last.Times + 1);
        Failures.Raise(Played, name);
        // Variants alternate without randomness: a seeded game must be the same with and without a device.
        Mixer.Current?.Add(new Voice(Decode(recording.Files[last.Times % recording.Files.Length]),
            level * recording.Volume * Math.Min(1, 1 - side), level * recording.Volume * Math.Min(1, 1 + side)));
    }

    private static float[] Decode(string address)
    {
        if (Decoded.TryGetValue(address, out float[]? stereo))
            return stereo;
        using var file = Recordings.Open(address);
        return Decoded[address] = file?.ReadAll() ?? [];
    }

    private static void Clear()
    {
        Heard.Clear();
        Played = null;
        Volume = 1;
    }
}
