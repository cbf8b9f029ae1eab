namespace Kelvory.Desktop;

/// <summary>Limits the frame rate, and detects when the machine slept between two frames.</summary>
public sealed class Pacer(TimeProvider time)
{
    private static readonly TimeSpan ShortestSleep = TimeSpan.FromMinutes(1);

    private readonly long start = time.GetTimestamp();
    private DateTimeOffset lastWallTime = time.GetUtcNow();
    private TimeSpan lastFrame;
    private TimeSpan due;

    private TimeSpan Now => time.GetElapsedTime(start);

    /// <summary>
    /// Begins a frame: the real seconds since the last one, and how long the machine slept, if it did.
    /// </summary>
    public (float Seconds, TimeSpan? Slept) BeginFrame()
    {
        // Only the wall clock keeps running during sleep on every system.
        var (now, wallTime) = (Now, time.GetUtcNow());
        var (length, missing) = (now - lastFrame, wallTime - lastWallTime);
        (lastFrame, lastWallTime) = (now, wallTime);
        return ((float)length.TotalSeconds, missing > ShortestSleep ? missing : null);
    }

    /// <summary>How long to rest until the next frame. Frames that came late are not made up for.</summary>
    public TimeSpan Rest(int framesPerSecond)
    {
        var now = Now;
        due += TimeSpan.FromSeconds(1.0 / framesPerSecond);
        if (due < now)
            due = now;
        return due - now;
    }
}
