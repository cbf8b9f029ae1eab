namespace Kelvory.Game.Persistence.GameClock;

/// <summary>
/// A stored second up to which something has been given: a day's resets, the pay for time away. It stays where it is
/// when the clock goes back, so that the same stretch of time gives nothing twice.
/// </summary>
public static class TimeMark
{
    /// <summary>A mark further ahead was set by a wrong clock. Waiting for it would lock the player out.</summary>
    public const long LongestSetBack = 14 * TimeSpan.SecondsPerDay;

    /// <summary>The mark, or the present second if the mark cannot be right.</summary>
    public static long Trusted(long mark, long now) => mark - now > LongestSetBack ? now : mark;

    /// <summary>Whether a later period has begun than the one of the mark, which then moves into it.</summary>
    public static bool TryTurn(ref long mark, long now, Func<long, long, bool> isSamePeriod)
    {
        mark = Trusted(mark, now);
        if (now <= mark || isSamePeriod(now, mark))
            return false;
        mark = now;
        return true;
    }
}
