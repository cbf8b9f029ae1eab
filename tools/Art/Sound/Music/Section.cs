namespace Kelvory.Art.Sound.Music;

/// <summary>Some bars of a song: their chords and what each voice plays over them.</summary>
/// <remarks>
/// A tune is written as pitch/beats: "e5/.5 g5/1 r/.5". Patterns have one sign a step and repeat, with bars separated
/// by "|" ("x.x.*3" is three bars). Digits are notes of the chord from below, x is the whole chord, b its bass, f its
/// fifth; "-" holds, "." rests, capitals are louder. Drums use X, x and o from loud to soft.
/// </remarks>
public sealed class Section(string chords)
{
    private readonly Dictionary<string, string> parts = [];

    public string Chords => chords;

    public int Bars => chords.Split(' ').Length;

    public IReadOnlyDictionary<string, string> Parts => parts;

    public string this[string voice]
    {
        get => parts[voice];
        set => parts[voice] = value;
    }
}
