namespace Kelvory.Art.Sound.Music;

/// <summary>A chord as musicians write it: "C", "Am", "G7", "Fmaj7", "C/E".</summary>
/// <param name="Bass">Its lowest note, counted from C = 0.</param>
/// <param name="Tones">Its notes, counted from C = 0, the root first.</param>
public sealed record Chord(int Bass, int[] Tones)
{
    private static readonly Dictionary<string, int[]> shapes = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["sus4"] = [0, 5, 7],
        ["sus2"] = [0, 2, 7],
        ["add9"] = [0, 4, 7, 2],
        ["dim"] = [0, 3, 6],
        ["m7b5"] = [0, 3, 6, 10],
        ["5"] = [0, 7],
    };

    public int Fifth => Tones[Math.Min(2, Tones.Length - 1)];

    public static Chord Parse(string text)
    {
        var parts = text.Split('/');
        var length = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        var root = Class(parts[0][..length]);
        var tones = shapes[parts[0][length..]].Select(step => (root + step) % 12).ToArray();
        return new Chord(parts.Length > 1 ? Class(parts[1]) : root, tones);
    }

    /// <summary>The chord that sounds at a beat; bars are separated by spaces, chords within a bar by commas.</summary>
    public static Chord At(string chords, double beat, int beatsPerBar) => Parse(NameAt(chords, beat, beatsPerBar));

    public static string NameAt(string chords, double beat, int beatsPerBar)
    {
        var bars = chords.Split(' ');
        var bar = bars[(int)(beat / beatsPerBar)].Split(',');
        return bar[(int)(beat % beatsPerBar * bar.Length / beatsPerBar)];
    }

    /// <summary>The notes laid into the octave above a pitch, so that chords follow without jumps.</summary>
    public int[] Above(int low) => [.. Tones.Select(tone => Place(tone, low)).Order()];

    public static int Place(int tone, int low) => low + ((tone - low) % 12 + 12) % 12;

    private static int Class(string name) => Midi.Pitch(char.ToLowerInvariant(name[0]) + name[1..] + "4") % 12;
}
