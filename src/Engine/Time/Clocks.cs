namespace Kelvory.Engine.Time;

/// <summary>The times of the running frame. Wall time, the fifth clock, comes from <see cref="Wall"/>.</summary>
public static class Clocks
{
    /// <summary>No frame counts for longer than this, however long the machine was busy.</summary>
    public const float LongestFrame = .25f;

    /// <summary>How fast scaled time runs. 0 and 0.00001 are normal.</summary>
    public static float Scale { get; set; } = 1;

    /// <summary>Number of the running frame; counts on at every time scale.</summary>
    public static int Frame { get; private set; }

    /// <summary>Scaled seconds since the last frame.</summary>
    public static float FrameTime { get; private set; }

    /// <summary>Real seconds since the last frame.</summary>
    public static float RealFrameTime { get; private set; }

    /// <summary>Scaled seconds since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Real seconds since the start.</summary>
    public static double RealNow { get; private set; }

    /// <summary>The device's date and time of day. Tests and simulations put their own in its place.</summary>
    public static TimeProvider Wall { get; set; } = TimeProvider.System;

    public static float FrameTimeOf(Clock clock) => clock == Clock.Real ? RealFrameTime : FrameTime;

    public static double NowOf(Clock clock) => clock == Clock.Real ? RealNow : Now;

    internal static void Advance(float seconds)
    {
        Frame++;
        RealFrameTime = Math.Clamp(seconds, 0, LongestFrame);
        FrameTime = RealFrameTime * Scale;
        RealNow += RealFrameTime;
        Now += (double)RealFrameTime * Scale;
    }

    internal static void Reset()
    {
        Frame = 0;
        Scale = 1;
        FrameTime = RealFrameTime = 0;
        Now = RealNow = 0;
        Wall = TimeProvider.System;
    }
}
