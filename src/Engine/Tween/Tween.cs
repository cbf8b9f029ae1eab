using Kelvory.Engine.Time;

namespace Kelvory.Engine.Tween;

/// <summary>
/// A change spread over time. It plays by itself from the next tween phase on, also while its object is hidden, and
/// ends without any callback when its life does. <see cref="TweenOptions"/> says how it plays.
/// </summary>
public abstract class Tween
{
    /// <summary>A number of loops that never ends.</summary>
    public const int Endless = -1;

    /// <summary>Allows for the rounding errors of summed frame times.</summary>
    private const double Tolerance = 1e-6;

    /// <summary>Seconds played, the delay included.</summary>
    private double elapsed;
    private long lap;
    private bool hasBegun;
    private bool hasStarted;
    private bool isKilled;

    private protected Tween(float duration) => Duration = Math.Max(0, duration);

    /// <summary>Seconds of one run.</summary>
    public float Duration { get; private protected set; }

    /// <summary>Seconds of all runs, without the delay; infinite for an endless tween.</summary>
    public float FullDuration => LoopCount < 0 ? float.PositiveInfinity : Duration * LoopCount;

    /// <summary>Seconds before the first run.</summary>
    public float StartDelay { get; internal set; }

    /// <summary>False once it is killed, which completing does too unless it is kept alive.</summary>
    public bool IsAlive => !isKilled && Life?.IsOver != true;

    public bool IsPlaying => IsAlive && !IsPaused && !IsComplete;

    public bool IsPaused { get; private set; }

    public bool IsComplete { get; private set; }

    internal Life? Life { get; set; }

    internal object? Target { get; set; }

    internal object? Id { get; set; }

    internal Clock Clock { get; set; }

    internal float SpeedFactor { get; set; } = 1;

    internal int LoopCount { get; set; } = 1;

    internal LoopKind LoopKind { get; set; }

    internal Ease EaseKind { get; set; } = Ease.OutQuad;

    internal float Overshoot { get; set; } = Easing.UsualOvershoot;

    internal Curve? Curve { get; set; }

    internal bool IsRelative { get; set; }

    internal bool IsReversed { get; set; }

    internal bool Snaps { get; set; }

    internal bool StaysAlive { get; set; }

    /// <summary>Part of a sequence, which alone moves it on.</summary>
    internal bool IsNested { get; set; }

    internal Action? Started { get; set; }

    internal Action? Updated { get; set; }

    internal Action? Completed { get; set; }

    internal Action? Killed { get; set; }

    /// <summary>It has no duration and wrote its end value when it was created, before options could be set.</summary>
    private bool IsDoneEarly { get; set; }

    /// <summary>Waits until it is complete or killed; cancelled like any wait when its life ends.</summary>
    public WaitStep GetAwaiter() => Wait.Until(() => IsComplete || isKilled, Life);

    public void Play() => IsPaused = false;

    public void Pause() => IsPaused = true;

    /// <summary>Goes back to the start, before the delay, and pauses there.</summary>
    public void Rewind()
    {
        Withdraw();
        IsPaused = true;
    }

    /// <summary>Plays again from the start, the delay included.</summary>
    public void Restart()
    {
        Withdraw();
        IsPaused = false;
    }

    /// <summary>Jumps to this many seconds after the delay, without callbacks, and pauses there.</summary>
    public void GoTo(float seconds)
    {
        Seek(StartDelay + (double)Math.Max(0, seconds), tell: false);
        IsPaused = true;
    }

    /// <summary>Jumps to the end, with its callbacks. An endless tween has none and plays on.</summary>
    public void Complete()
    {
        if (LoopCount >= 0)
            Advance(double.PositiveInfinity);
    }

    /// <summary>Ends it permanently: where it is, or completed first.</summary>
    public void Kill(bool complete = false)
    {
        if (complete)
            Complete();
        if (!IsAlive)
            return;
        isKilled = true;
        Failures.Raise(Killed);
    }

    internal void Advance(double seconds)
    {
        if (IsComplete)
            return;
        try
        {
            Seek(elapsed + seconds, tell: true);
        }
        catch (Exception failure)
        {
            Failures.Report(failure, Target);
            Kill();
        }

        if (IsComplete && !StaysAlive)
            Kill();
    }

    /// <summary>Shows the moment this many seconds after the beginning of the delay.</summary>
    internal void Seek(double time, bool tell)
    {
        if (!IsAlive)
            return;
        double played = time - StartDelay, full = FullDuration;
        if (played < -Tolerance)
        {
            if (hasStarted)
                Withdraw();
            elapsed = time;
            return;
        }

        bool isEnd = played >= full - Tolerance;
        if (isEnd && IsComplete)
            return;
        elapsed = isEnd ? StartDelay + full : time;
        IsComplete = false;
        if (!hasStarted)
        {
            hasStarted = true;
            Tell(Started, tell);
        }

        ShowMoment(Math.Max(0, played), isEnd, tell);
        IsComplete = isEnd;
        Tell(Updated, tell);
        // Checked again: the update callback may have given it a new end.
        if (IsComplete)
            Tell(Completed, tell);
    }

    /// <summary>Restores the value that it started from.</summary>
    internal void Withdraw()
    {
        if (hasBegun && IsAlive)
            ShowStart();
        StartOver();
        hasStarted = IsDoneEarly = false;
    }

    /// <summary>Reads the value that it starts from now and shows it, though the first step is yet to come.</summary>
    internal void BeginNow()
    {
        BeginOnce();
        ShowStart();
    }

    internal void FinishIfInstant()
    {
        if (Duration > 0 || !IsAlive)
            return;
        BeginOnce();
        Show(1, 0, tell: false);
        IsDoneEarly = true;
    }

    /// <summary>
    /// After an option changed what or when it writes: reads the start value again at the first step.
    /// </summary>
    internal void Reconsider()
    {
        if (!IsDoneEarly)
            return;
        Withdraw();
        hasBegun = false;
    }

    /// <summary>Reads what it starts from; runs once, as late as possible.</summary>
    private protected abstract void Begin();

    /// <param name="time">Share of one run, not yet eased.</param>
    /// <param name="lapsBefore">Whole runs to add on top.</param>
    /// <param name="tell">Whether callbacks run.</param>
    private protected abstract void Show(float time, long lapsBefore, bool tell);

    private protected virtual void ShowStart() => Show(0, 0, tell: false);

    /// <summary>One frame passed the end of a loop, which ended at 1 or, when going backwards, at 0.</summary>
    private protected virtual void EndLap(float at, bool tell)
    {
    }

    private protected float Eased(float time) => Curve?.At(time) ?? EaseKind.At(time, Overshoot);

    private protected void StartOver(float played = 0)
    {
        (elapsed, lap) = (played, 0);
        IsComplete = false;
    }

    private protected void BeginOnce()
    {
        if (hasBegun)
            return;
        hasBegun = true;
        Begin();
    }

    private void ShowMoment(double played, bool isEnd, bool tell)
    {
        if (!IsAlive || IsDoneEarly)
            return;
        BeginOnce();
        double laps = Duration > 0 ? played / Duration : 0;
        long now = isEnd ? LoopCount - 1 : (long)laps;
        if (now > lap)
            EndLap(GoesBack(lap) ? 0 : 1, tell);
        lap = now;
        float time = isEnd ? 1 : (float)(laps - now);
        if (IsAlive)
            Show(GoesBack(now) ? 1 - time : time, LoopKind == LoopKind.Incremental ? now : 0, tell);
    }

    private bool GoesBack(long run) => LoopKind == LoopKind.Yoyo && run % 2 == 1;

    private void Tell(Action? listeners, bool tell)
    {
        if (tell && IsAlive)
            Failures.Raise(listeners);
    }
}
