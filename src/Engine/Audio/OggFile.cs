using NVorbis;

namespace Kelvory.Engine.Audio;

/// <summary>A sound file, read as the mixer wants it: left and right samples in turn.</summary>
internal sealed class OggFile : IDisposable
{
    private readonly VorbisReader reader;

    public OggFile(string path)
    {
        reader = new VorbisReader(path);
        if (reader.SampleRate == Mixer.Rate && reader.Channels <= 2)
            return;
        reader.Dispose();
        throw new InvalidDataException($"Sounds have one or two channels and {Mixer.Rate} samples a second.");
    }

    /// <summary>Its length in samples of one channel.</summary>
    public long Length => reader.TotalSamples;

    public void SeekTo(long sample) => reader.SeekTo(sample);

    /// <summary>Fills the start of the span and says how many values that were; 0 at the end of the file.</summary>
    public int Read(Span<float> stereo)
    {
        if (reader.Channels == 2)
            return reader.ReadSamples(stereo);
        int count = reader.ReadSamples(stereo[..(stereo.Length / 2)]);
        for (int i = count - 1; i >= 0; i--)
            stereo[2 * i] = stereo[2 * i + 1] = stereo[i];
        return 2 * count;
    }

    public float[] ReadAll()
    {
        float[] stereo = new float[2 * Length];
        int filled = 0;
        while (filled < stereo.Length && Read(stereo.AsSpan(filled)) is > 0 and var count)
            filled += count;
        return stereo;
    }

    public void Dispose() => reader.Dispose();
}
