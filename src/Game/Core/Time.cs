using System.Text;

namespace Kelvory.Game.Core;

/// <summary>Times as whole seconds since the year 1, read as local time; days, weeks and durations as text.</summary>
public static class Time
{
    private const long SecondsPerDay = 86400;

    static Time() => Loop.Restarted += static () => (CustomTicksFunc, MultiLanguageFunc) = (null, null);

    /// <summary>The source of the current time. The game installs its own clock here at the start.</summary>
    public static Func<long>? CustomTicksFunc { get; set; }

    /// <summary>Translates the words for the units.</summary>
    public static Func<string, string>? MultiLanguageFunc { get; set; }

    /// <summary>The current time in seconds: the game clock's, or the device's in UTC until that runs.</summary>
    public static long Ticks => CustomTicksFunc?.Invoke() ?? Clocks.Wall.GetUtcNow().Ticks / TimeSpan.TicksPerSecond;

    public static DateTime TickToDateTime(long ticks) => new(ticks * TimeSpan.TicksPerSecond, DateTimeKind.Local);

    public static string LL(string key) => MultiLanguageFunc?.Invoke(key) ?? key;

    /// <summary>A duration in its largest units. A unit that is 0 is left out and does not count.</summary>
    /// <param name="time_s">Seconds; negative values count as 0.</param>
    /// <param name="acc">How many units are written at the most; days are always written.</param>
    public static string SToString(long time_s, int acc)
    {
        var text = new StringBuilder();
        int written = 0;
        if (time_s >= SecondsPerDay)
            Write(Day(time_s), "天");
        ReadOnlySpan<(long Count, string Key)> units =
            [(time_s % SecondsPerDay / 3600, "时"), (time_s % 3600 / 60, "分钟"), (time_s % 60, "秒")];
        foreach (var (count, key) in units)
        {
            if (count > 0 && written < acc)
                Write(count, key);
        }

        if (written == 0 && acc > 0)
            Write(0, "秒");
        // In some languages the word for a unit ends in a space, which only separates it from the next number.
        return text.ToString().TrimEnd();

        void Write(long count, string key)
        {
            text.Append(count).Append(LL(key));
            written++;
        }
    }

    public static string TimeString(long time_s, int acc = 2) => SToString(time_s, acc);

    /// <summary>A duration in two units, whatever the format.</summary>
    public static string TimeString(long time_s, string format) => TimeString(time_s);

    /// <summary>A duration in two units behind a small clock, for a rich label.</summary>
    public static string TimeStringWithIcon(long time_s, string format = "") =>
        "<sprite name=timer>" + TimeString(time_s, format);

    public static long Day(long time_s) => time_s / SecondsPerDay;

    public static bool IsCommonDay(long t1s, long t2s) => Day(t1s) == Day(t2s);

    /// <summary>Whether both lie in one week. These weeks begin on Sunday.</summary>
    public static bool IsCommonWeek(long t1s, long t2s) => SundayBefore(t1s) == SundayBefore(t2s);

    public static long GetSecondsToTomorrow() => SecondsPerDay - Ticks % SecondsPerDay;

    /// <summary>Seconds until the next Monday begins.</summary>
    public static long GetSecondsToNextWeek()
    {
        // The year 1 begins on a Monday.
        const long week = 7 * SecondsPerDay;
        return week - Ticks % week;
    }

    private static long SundayBefore(long time) => Day(time) - (int)TickToDateTime(time).DayOfWeek;
}
