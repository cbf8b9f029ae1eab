namespace Kelvory.Engine.Audio;

/// <summary>
/// Mixes all sounds. The host's sound device reads from it on its own thread, so a long frame never makes
/// the music stutter. Without a device there is no mixer, and nothing is decoded.
/// </summary>
public sealed class Mixer : IDisposable
{
    /// <summary>Samples a second, on each of the two channels.</summary>
    public const int Rate = 48000;

    /// <summary>More effects at once are only noise: the oldest makes room.</summary>
    private const int MostVoices = 16;

    private readonly Lock guard = new();
    private readonly List<Voice> voices = [];
    private readonly List<Song> songs = [];

    /// <summary>From now on sounds and songs go to this mixer.</summary>
    public Mixer() => Current = this;

    internal static Mixer? Current { get; private set; }

    /// <summary>Writes the next samples, left and right in turn. May be called from any thread.</summary>
    public void Render(Span<float> mix)
    {
        mix.Clear();
        lock (guard)
        {
            foreach (var voice in voices)
                voice.AddTo(mix, Sounds.Volume);
            voices.RemoveAll(static voice => voice.IsOver);
            for (int i = songs.Count - 1; i >= 0; i--)
            {
                songs[i].AddTo(mix, Music.Volume);
                if (!songs[i].IsOver)
                    continue;
                songs[i].Dispose();
                songs.RemoveAt(i);
            }
        }

        foreach (ref float sample in mix)
            sample = Math.Clamp(sample, -1, 1);
    }

    public void Dispose()
    {
        lock (guard)
        {
            songs.ForEach(static song => song.Dispose());
            songs.Clear();
        }

        if (Current == this)
            Current = null;
    }

    internal void Add(Voice voice)
    {
        lock (guard)
        {
            if (voices.Count == MostVoices)
                voices.RemoveAt(0);
            voices.Add(voice);
        }
    }

    /// <summary>Lets the playing song fade away and begins another, if there is one.</summary>
    internal void ChangeTo(Song? next)
    {
        lock (guard)
        {
            songs.ForEach(static song => song.IsLeaving = true);
            if (next != null)
                songs.Add(next);
        }
    }
}
