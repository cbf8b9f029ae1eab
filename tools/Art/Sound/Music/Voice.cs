namespace Kelvory.Art.Sound.Music;

/// <summary>
/// One instrument of a song. Its level is measured and set, so that the mix is balanced without listening.
/// </summary>
/// <param name="Program">General MIDI instrument, counted from 0; for a drum the drum kit.</param>
/// <param name="Level">Loudness in LUFS before the whole song is levelled.</param>
/// <param name="Pan">0 is left, 64 the middle, 127 right.</param>
public sealed record Voice(int Program, double Level, int Pan = 64)
{
    public int Bank { get; init; }

    /// <summary>The lowest pitch of notes that follow the chords.</summary>
    public string Low { get; init; } = "c4";

    /// <summary>The drum's number in its kit.</summary>
    public int? Drum { get; init; }

    /// <summary>The fraction that is sent to the reverb: little sounds near, much sounds far away.</summary>
    public double Room { get; init; } = .2;

    /// <summary>Hz; what lies above is taken away, which softens shrill instruments.</summary>
    public double Dark { get; init; } = 9000;

    /// <summary>Octaves by which written notes are moved, so that one tune serves many instruments.</summary>
    public int Octave { get; init; }
}
