using System.Buffers.Binary;

namespace Kelvory.Art.Sound;

/// <summary>Notes on their way to a standard MIDI file with one track.</summary>
public sealed class Midi
{
    /// <summary>The channel on which every pitch is another drum.</summary>
    public const int Drums = 9;

    private const int TicksPerBeat = 480;

    private readonly List<(long Tick, int Order, byte[] Bytes)> events = [];

    public Midi(double secondsPerBeat)
    {
        var tempo = (int)Math.Round(secondsPerBeat * 1e6);
        events.Add((0, 0, [0xff, 0x51, 3, (byte)(tempo >> 16), (byte)(tempo >> 8), (byte)tempo]));
    }

    /// <summary>Puts an instrument on a channel; pan 0 is left, 127 right.</summary>
    public void Instrument(int channel, int program, int bank = 0, int pan = 64, double beat = 0)
    {
        var tick = Tick(beat);
        events.Add((tick, 1, [(byte)(0xb0 | channel), 0, (byte)bank]));
        events.Add((tick, 2, [(byte)(0xc0 | channel), (byte)program]));
        events.Add((tick, 3, [(byte)(0xb0 | channel), 10, (byte)pan]));
    }

    public void Note(int channel, int pitch, double beat, double length, int velocity)
    {
        var strength = (byte)Math.Clamp(velocity, 1, 127);
        events.Add((Tick(beat), 5, [(byte)(0x90 | channel), (byte)pitch, strength]));
        // A repeated pitch must end before it starts again, hence the lower order.
        events.Add((Tick(beat + length), 4, [(byte)(0x80 | channel), (byte)pitch, 0]));
    }

    public byte[] ToFile(double endBeat)
    {
        var track = new List<byte>();
        long last = 0;
        foreach (var (tick, _, bytes) in events.OrderBy(e => e.Tick).ThenBy(e => e.Order))
        {
            AddLength(track, tick - last);
            track.AddRange(bytes);
            last = tick;
        }

        AddLength(track, Math.Max(0, Tick(endBeat) - last));
        track.AddRange([0xff, 0x2f, 0]);

        var size = new byte[4];
        BinaryPrimitives.WriteInt32BigEndian(size, track.Count);
        return
        [
            .. "MThd"u8, 0, 0, 0, 6, 0, 0, 0, 1, TicksPerBeat >> 8, TicksPerBeat & 255,
            .. "MTrk"u8, .. size, .. track,
        ];
    }

    /// <summary>The number of a pitch written as "c5", "f#4" or "bb3".</summary>
    public static int Pitch(string name)
    {
        var pitch = "c d ef g a b".IndexOf(name[0], StringComparison.Ordinal);
        var octave = name[1..];
        if (octave[0] == '#')
            (pitch, octave) = (pitch + 1, octave[1..]);
        else if (octave[0] == 'b')
            (pitch, octave) = (pitch - 1, octave[1..]);
        return 12 * (int.Parse(octave) + 1) + pitch;
    }

    private static long Tick(double beat) => (long)Math.Round(beat * TicksPerBeat);

    private static void AddLength(List<byte> track, long value)
    {
        var bytes = new Stack<byte>();
        bytes.Push((byte)(value & 127));
        while ((value >>= 7) > 0)
            bytes.Push((byte)(value & 127 | 128));
        track.AddRange(bytes);
    }
}
