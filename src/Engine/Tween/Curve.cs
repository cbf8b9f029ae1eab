/*
 * Turns keys of time, value and slopes into a function of time. The constructor sorts the keys,
 * Parse builds them from text, and At finds the two keys around a time and blends between them.
 */
using System.Globalization;

namespace Kelvory.Engine.Tween;

/// <summary>A smooth curve through keys, for a custom ease. It is constant beyond its ends.</summary>
public sealed class Curve
{
    private readonly Key[] keys;

    public Curve(params Key[] keys)
    {
        ArgumentOutOfRangeException.ThrowIfZero(keys.Length);
        // Sorted into a new array, because the search in At needs rising times and the caller's
        // array should keep its order.
        this.keys = [.. keys.OrderBy(key => key.Time)];
    }

    public static Curve Straight { get; } = new(new Key(0, 0, 1, 1), new Key(1, 1, 1, 1));

    /// <summary>Reads keys such as "0,0 .6,1.2 1,1": time, value, and perhaps the slopes before and after.</summary>
    public static Curve Parse(string text) =>
        new([.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ParseKey)]);

    public float At(float time)
    {
        int next = 0;
        // Stops at the first key later than the time, so the span below is above zero even where
        // two keys share a time.
        while (next < keys.Length && keys[next].Time <= time)
            next++;
        if (next == 0 || next == keys.Length)
            return keys[next == 0 ? 0 : ^1].Value;
        var (from, to) = (keys[next - 1], keys[next]);
        float span = to.Time - from.Time, t = (time - from.Time) / span, rest = 1 - t;
        // The first term runs from value to value with level ends and the second bends it to the
        // slopes: Straight at .25 gives .15625 + .09375 = .25.
        return from.Value + (to.Value - from.Value) * t * t * (3 - 2 * t)
            + span * t * rest * (from.SlopeAfter * rest - to.SlopeBefore * t);
    }

    private static Key ParseKey(string text) =>
        Array.ConvertAll(text.Split(','), number => float.Parse(number, CultureInfo.InvariantCulture)) switch
        {
            [var time, var value] => new(time, value),
            [var time, var value, var slope] => new(time, value, slope, slope),
            [var time, var value, var before, var after] => new(time, value, before, after),
            _ => throw new FormatException($"\"{text}\" is no key of a curve."),
        };

    public readonly record struct Key(float Time, float Value, float SlopeBefore = 0, float SlopeAfter = 0);
}
