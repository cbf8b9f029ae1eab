namespace Kelvory.Engine.Tween;

/// <summary>
/// Tweens, pauses and calls on one timeline, played as one tween. Its parts follow its clock and cannot be
/// controlled by themselves. Without a life of its own it ends with that of its first part.
/// </summary>
public sealed class Sequence : Tween
{
    /// <summary>In the order of their starts.</summary>
    private readonly List<(float Start, Tween Tween)> parts = [];
    private float lastStart;
    private double shown;

    internal Sequence()
        : base(0) => EaseKind = Ease.Linear;

    /// <summary>Plays the tween after everything so far.</summary>
    public Sequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Plays the tween together with the one added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    /// <summary>Plays the tween from a given second on.</summary>
    public Sequence Insert(float at, Tween tween)
    {
        if (tween.LoopCount < 0)
            throw new ArgumentException("A part of a sequence cannot be endless; the sequence can.", nameof(tween));
        tween.Reconsider();
        tween.IsNested = true;
        Life ??= tween.Life;
        parts.Insert(parts.FindLastIndex(part => part.Start <= at) + 1, (at, tween));
        lastStart = at;
        Duration = Math.Max(Duration, at + tween.StartDelay + tween.FullDuration);
        return this;
    }

    /// <summary>Lets time pass after everything so far.</summary>
    public Sequence Interval(float seconds)
    {
        lastStart = Duration;
        Duration += Math.Max(0, seconds);
        return this;
    }

    /// <summary>Calls the action after everything so far.</summary>
    public Sequence Call(Action action) => Call(Duration, action);

    /// <summary>Calls the action at a given second.</summary>
    public Sequence Call(float at, Action action) => Insert(at, new Sequence().OnComplete(action));

    private protected override void Begin()
    {
    }

    private protected override void Show(float time, long lapsBefore, bool tell)
    {
        double now = Eased(time) * (double)Duration;
        // Where two parts write the same value, the one nearer to the current moment must write last.
        bool forwards = now >= shown;
        shown = now;
        for (int i = 0; i < parts.Count && IsAlive; i++)
        {
            var (start, tween) = parts[forwards ? i : parts.Count - 1 - i];
            // The end is the end of all parts, however the sums of their lengths were rounded.
            tween.Seek(time >= 1 && now >= Duration ? double.PositiveInfinity : now - start, tell);
        }
    }

    private protected override void ShowStart()
    {
        shown = 0;
        for (int i = parts.Count - 1; i >= 0; i--)
            parts[i].Tween.Withdraw();
    }

    private protected override void EndLap(float at, bool tell)
    {
        Show(at, 0, tell);
        if (LoopKind != LoopKind.Yoyo && IsAlive)
            ShowStart();
    }
}
