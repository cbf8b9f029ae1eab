namespace Kelvory.Engine.Audio;

/// <summary>A song that is playing: decoded piece by piece, back to its loop start at its loop end, forever.</summary>
internal sealed class Song(OggFile file, Recording recording) : IDisposable
{
    private const float FadePerSample = 1 / (.4f * Mixer.Rate);

    private readonly float[] decoded = new float[4096];
    private readonly long end = recording.LoopEnd > 0 ? Math.Min(recording.LoopEnd, file.Length) : file.Length;
    private long position;
    private float level = 1;

    /// <summary>Set when another song takes over: this one fades away.</summary>
    public bool IsLeaving { get; set; }

    public bool IsOver => level <= 0;

    public void AddTo(Span<float> mix, float volume)
    {
        volume *= recording.Volume;
        while (mix.Length > 0 && !IsOver)
        {
            if (position >= end)
                file.SeekTo(position = recording.LoopStart);
            int wanted = (int)Math.Clamp(2 * (end - position), 0, Math.Min(mix.Length, decoded.Length));
            int count = file.Read(decoded.AsSpan(0, wanted));
            if (count == 0)
                level = 0;
            for (int i = 0; i < count; i += 2)
            {
                if (IsLeaving)
                    level = Math.Max(0, level - FadePerSample);
                mix[i] += decoded[i] * volume * level;
                mix[i + 1] += decoded[i + 1] * volume * level;
            }

            position += count / 2;
            mix = mix[count..];
        }
    }

    public void Dispose() => file.Dispose();
}
