/*
 * Turns numbers into text with the invariant culture, so the device's language does not change the
 * separators.
 */
using System.Globalization;

namespace Kelvory.Game.Core.Toolbox;

/// <summary>Formats fractions and durations.</summary>
public static class StringTool
{
    /// <summary>
    /// Multiplies as long, since 30,000,000 times 100 would overflow an int.
    /// </summary>
    public static string AsPercentShow(int value, string format) =>
        (value * 100L).ToString(format, CultureInfo.InvariantCulture) + "%";

    public static string AsPercentShow(float value, string format) =>
        (value * 100).ToString(format, CultureInfo.InvariantCulture) + "%";

    public static string AsTimeShow(long second, string format) =>
        TimeSpan.FromSeconds(second).ToString(format, CultureInfo.InvariantCulture);
}
