/*
 * Pins the rules by which Time writes durations, compares days and weeks, and counts down. Moments
 * are whole seconds since the start of year 1, which At derives from a date in 2026. The countdown
 * test feeds them in through Time.CustomTicksFunc.
 */
using System.Globalization;
using Kelvory.Game.Core;

namespace Kelvory.Game.Tests.Core;

public class TimeTests : LoopTest
{
    /// <summary>
    /// Units that are zero are skipped and do not use up the allowance: 86401 with 2 units gives a
    /// day and a second. With 0 units whole days still remain, so 172801 gives two days and 3661 an
    /// empty text.
    /// </summary>
    [Theory]
    [InlineData(0, 2, "0秒")]
    [InlineData(-90000, 2, "0秒")]
    [InlineData(59, 2, "59秒")]
    [InlineData(3600, 2, "1时")]
    [InlineData(3661, 1, "1时")]
    [InlineData(3661, 2, "1时1分钟")]
    [InlineData(3661, 3, "1时1分钟1秒")]
    [InlineData(86401, 2, "1天1秒")]
    [InlineData(90061, 2, "1天1时")]
    [InlineData(3661, 0, "")]
    [InlineData(172801, 0, "2天")]
    public void A_duration_is_written_in_its_largest_units(long seconds, int units, string text) =>
        Assert.Equal(text, Time.SToString(seconds, units));

    // The first of March 2026 is a Sunday.
    [Theory]
    [InlineData("03-05 00:00:00", "03-05 23:59:59", true, true)]
    [InlineData("03-05 23:59:59", "03-06 00:00:00", false, true)]
    [InlineData("03-05 12:00:00", "04-05 12:00:00", false, false)]
    [InlineData("03-07 23:59:59", "03-08 00:00:00", false, false)]
    [InlineData("03-07 23:59:59", "03-01 00:00:00", false, true)]
    [InlineData("03-02 10:00:00", "03-09 09:00:00", false, false)]
    public void Days_end_at_midnight_and_weeks_on_Saturday(string a, string b, bool sameDay, bool sameWeek) =>
        Assert.Equal((sameDay, sameWeek), (Time.IsCommonDay(At(a), At(b)), Time.IsCommonWeek(At(a), At(b))));

    /// <summary>
    /// The target is Monday, although IsCommonWeek starts its week on Sunday. One second before
    /// Sunday gives 1 + 86400 = 86401, and Monday at midnight gives a full week, not 0.
    /// </summary>
    [Theory]
    [InlineData("03-01 23:00:00", 3600, 3600)]
    [InlineData("03-02 00:00:00", 86400, 7 * 86400)]
    [InlineData("03-07 23:59:59", 1, 86401)]
    public void Countdowns_run_to_midnight_and_to_Monday(string now, long toTomorrow, long toMonday)
    {
        Time.CustomTicksFunc = () => At(now);
        Assert.Equal((toTomorrow, toMonday), (Time.GetSecondsToTomorrow(), Time.GetSecondsToNextWeek()));
    }

    private static long At(string time) =>
        DateTime.Parse("2026-" + time, CultureInfo.InvariantCulture).Ticks / TimeSpan.TicksPerSecond;
}
