using System.Globalization;
using System.Text;

namespace Kelvory.Game.Core;

/// <summary>Writes large numbers as three digits and a suffix, such as 1.23K or 456AA, and reads them back.</summary>
public static class NumberSuffix
{
    /// <summary>The suffix at index i stands for 1000 to the power of i.</summary>
    private static readonly string[] Suffixes =
    [
        "", "K", "M", "B", "T",
        .. Letters.Select(letter => $"{letter}{letter}"),
        .. "345".SelectMany(digit => Letters.Select(letter => $"{letter}{digit}")),
        "e327",
    ];

    private static string Letters => "ABCDEFGHIJKLMNOPQRSTUVWXYZ";

    /// <param name="x">The number.</param>
    /// <param name="trigger">Numbers below this are written as whole numbers.</param>
    public static string GetDoubleString(double x, int trigger = 1000) =>
        GetDoubleString(x, new StringBuilder(), trigger).ToString();

    public static StringBuilder GetDoubleString(double x, StringBuilder stringBuilder, int minTrigger = 1000)
    {
        if (!double.IsFinite(x))
            return stringBuilder.Append(double.IsNaN(x) ? "NaN" : "INF");
        if (x < 0)
        {
            if (x > -1)
                return stringBuilder.Append('0');
            stringBuilder.Append('-');
            x = -x;
            // A difference that misses a whole number by a rounding error reads as that number.
            if (x < 1000 && (int)(x + .00001) > (int)x)
                x += .00001;
        }

        if (x < minTrigger)
            return stringBuilder.Append((int)x);
        int group = 0;
        for (; x >= 1000; group++)
            x /= 1000;
        if (x >= 100)
            stringBuilder.Append((int)x);
        else if (x >= 10)
            stringBuilder.Append(CultureInfo.InvariantCulture, $"{x:F1}");
        else
            stringBuilder.Append(CultureInfo.InvariantCulture, $"{x:F2}");
        return stringBuilder.Append(Suffixes[group]);
    }

    /// <summary>Reads what <see cref="GetDoubleString(double, int)"/> wrote.</summary>
    public static double Parse(string doubleStr)
    {
        if (doubleStr == "INF")
            return double.PositiveInfinity;
        // From the last one down, so that "BB" is found before "B"; the empty one always fits.
        int group = Array.FindLastIndex(Suffixes, suffix => doubleStr.EndsWith(suffix, StringComparison.Ordinal));
        return double.Parse(doubleStr[..^Suffixes[group].Length], CultureInfo.InvariantCulture) * Math.Pow(1000, group);
    }
}
