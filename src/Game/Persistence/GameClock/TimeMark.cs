namespace Kelvory.Game.Persistence.GameClock;

/// <summary>
/// Two rules for a computer whose clock is wrong now and then. A clock that went back ends and resets nothing: the game
/// clock goes on from the last second played (<see cref="LeadOver"/>). And no stored time locks the player out for
/// longer than its own feature does: one that is further ahead was stored by a clock that was ahead, and counts as
/// reached (<see cref="SecondsLeft"/>).
/// </summary>
public static class TimeMark
{
    /// <summary>A clock that is further behind the last second played can be right: it was ahead before.</summary>
    public const long LongestSetBack = 14 * TimeSpan.SecondsPerDay;

    /// <summary>The game is not older, so a clock that shows less is wrong, however far behind it is.</summary>
    public static readonly long Earliest = new DateTime(2026, 1, 1).Ticks / TimeSpan.TicksPerSecond;

    /// <summary>The seconds by which the game clock has to be ahead of the device's.</summary>
    /// <param name="device">The device's time.</param>
    /// <param name="last">The last second that was played.</param>
    /// <param name="lead">The seconds by which the game clock was ahead then.</param>
    /// <param name="canBeRight">Whether the device's clock can be right although it is far behind.</param>
    public static long LeadOver(long device, long last, long lead, bool canBeRight)
    {
        long behind = last - device;
        if (behind <= 0 || (behind > LongestSetBack && device >= Earliest && canBeRight))
            return 0;
        // While the device's clock stays behind, it still measures the time that passes. When all but a moment of a lead
        // has gone, the clock has been corrected, and the game clock goes on from the last second.
        long passed = lead - behind;
        bool isCorrected = behind <= TimeSpan.SecondsPerMinute && lead > TimeSpan.SecondsPerMinute;
        return passed is >= 0 and <= LongestSetBack && !isCorrected ? lead : behind;
    }

    /// <summary>Seconds until a stored time; 0 if it is further ahead than the whole wait can be.</summary>
    public static long SecondsLeft(long until, long now, long longest) =>
        until - now is > 0 and var left && left <= longest ? left : 0;

    /// <summary>
    /// Whether a later period has begun than that of the mark, which is the second up to which something was granted.
    /// If so, the mark moves into it.
    /// </summary>
    public static bool TryTurn(ref long mark, long now, Func<long, long, bool> isSamePeriod)
    {
        mark = Math.Min(mark, now);
        if (isSamePeriod(now, mark))
            return false;
        mark = now;
        return true;
    }
}
