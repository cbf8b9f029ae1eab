namespace Kelvory.Game.Persistence.GameClock;

/// <summary>
/// A stored time up to which something has been granted, such as daily resets or offline income. It does not move when
/// the clock goes back, so that the same period never pays twice.
/// </summary>
public static class TimeMark
{
    /// <summary>A mark further ahead was set by a wrong clock. Waiting for it would lock the player out.</summary>
    public const long LongestSetBack = 14 * TimeSpan.SecondsPerDay;

    /// <summary>The mark, or the current second if the mark cannot be right.</summary>
    public static long Trusted(long mark, long now) => mark - now > LongestSetBack ? now : mark;

    /// <summary>Whether a later period than the mark's has begun; if so, the mark moves into it.</summary>
    public static bool TryTurn(ref long mark, long now, Func<long, long, bool> isSamePeriod)
    {
        mark = Trusted(mark, now);
        if (now <= mark || isSamePeriod(now, mark))
            return false;
        mark = now;
        return true;
    }
}
