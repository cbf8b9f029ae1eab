namespace Kelvory.Art.Sound.Music;

/// <summary>Statistics of a tune: how it moves, and how often it repeats itself.</summary>
public static class MusicShape
{
    /// <summary>Each measure by name, so that a complaint can say what is odd.</summary>
    public static Dictionary<string, double> Measure(string tune)
    {
        var notes = MusicPart.Tune(tune).ToArray();
        var moves = notes.Zip(notes.Skip(1), (a, b) => b.Pitch - a.Pitch).ToArray();
        var turns = moves.Zip(moves.Skip(1)).Count(m => m.First * m.Second < 0);
        var afterLeaps = moves.Zip(moves.Skip(1)).Where(m => Math.Abs(m.First) >= 5).ToArray();
        var bars = tune.Split(" | ");
        return new Dictionary<string, double>
        {
            ["range in semitones"] = notes.Max(n => n.Pitch) - notes.Min(n => n.Pitch),
            ["notes a beat"] = notes.Length / MusicPart.Beats(tune),
            ["share of steps"] = Share(moves, m => Math.Abs(m) is 1 or 2),
            ["share of leaps"] = Share(moves, m => Math.Abs(m) >= 5),
            ["share of turns"] = turns / (double)moves.Length,
            ["share of leaps that go on the same way"] = Share(afterLeaps, m => m.First * m.Second > 0),
            ["share of rhythms heard before"] = Heard(bars.Select(Rhythm)),
            ["share of movements heard before"] = Heard(moves.Zip(moves.Skip(1), moves.Skip(2))
                .Select(m => $"{Kind(m.First)}{Kind(m.Second)}{Kind(m.Third)}")),
        };
    }

    private static double Share<T>(T[] all, Func<T, bool> test) =>
        all.Length == 0 ? 0 : all.Count(test) / (double)all.Length;

    private static double Heard(IEnumerable<string> things)
    {
        var all = things.ToArray();
        return 1 - all.Distinct().Count() / (double)all.Length;
    }

    private static string Rhythm(string bar) =>
        string.Join(' ', bar.Split(' ').Select(word => (word[0] == 'r' ? "r" : "") + word.Split('/')[1]));

    /// <summary>Repeats, steps, thirds and leaps, up or down.</summary>
    private static int Kind(int move) =>
        Math.Sign(move) * (Math.Abs(move) switch { 0 => 0, <= 2 => 1, <= 4 => 2, _ => 3 });
}
