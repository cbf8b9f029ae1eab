using Kelvory.Engine.Content;
using NVorbis;

namespace Kelvory.Engine.Audio;

/// <summary>
/// A sound file, read as the mixer wants it: left and right samples in turn. Once open it never fails: a damaged file
/// is logged and ends there, since a failure on the thread of the sound device would end the process.
/// </summary>
internal sealed class OggFile : IDisposable
{
    private readonly string address;
    private readonly VorbisReader reader;
    private long? wantedSample;
    private bool isBroken;

    public OggFile(string address)
    {
        this.address = address;
        reader = new VorbisReader(Assets.PathOf(address));
        try
        {
            if (reader.SampleRate != Mixer.Rate || reader.Channels > 2)
                throw new InvalidDataException($"Sounds have one or two channels and {Mixer.Rate} samples a second.");
            Length = reader.TotalSamples;
        }
        catch
        {
            reader.Dispose();
            throw;
        }
    }

    /// <summary>Its length in samples of one channel.</summary>
    public long Length { get; }

    public static string Complaint(string address, Exception failure) =>
        $"The sound file \"{address}\" cannot be played: {failure.Message}";

    /// <summary>The next read begins at this sample.</summary>
    public void SeekTo(long sample) => wantedSample = sample;

    /// <summary>Fills the start of the span and says how many values that were; 0 at the end of the file.</summary>
    public int Read(Span<float> stereo)
    {
        try
        {
            return isBroken ? 0 : Decode(stereo);
        }
        catch (Exception failure)
        {
            isBroken = true;
            Log.Error(Complaint(address, failure));
            return 0;
        }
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

    private int Decode(Span<float> stereo)
    {
        if (wantedSample is { } sample)
            reader.SeekTo(sample);
        wantedSample = null;
        if (reader.Channels == 2)
            return reader.ReadSamples(stereo);
        int count = reader.ReadSamples(stereo[..(stereo.Length / 2)]);
        for (int i = count - 1; i >= 0; i--)
            stereo[2 * i] = stereo[2 * i + 1] = stereo[i];
        return 2 * count;
    }
}
