namespace Kelvory.Engine.Tween;

/// <summary>Takes a value from where it is when the delay runs out to an end.</summary>
public sealed class ValueTween<T> : Tween
{
    private readonly Func<T> read;
    private readonly Action<T> write;
    private readonly Arithmetic<T> arithmetic;
    private readonly T goal;
    private T start = default!;
    private T end;

    internal ValueTween(Func<T> read, Action<T> write, T goal, float seconds, Arithmetic<T> arithmetic)
        : base(seconds)
    {
        (this.read, this.write, this.arithmetic) = (read, write, arithmetic);
        this.goal = end = goal;
    }

    /// <summary>Restarts from the current value, so that a tween can follow a moving target.</summary>
    public void Redirect(T end, float seconds)
    {
        BeginOnce();
        (start, this.end) = (read(), end);
        Duration = Math.Max(0, seconds);
        StartOver(StartDelay);
    }

    private protected override void Begin()
    {
        start = read();
        end = IsRelative ? arithmetic.Add(start, goal) : goal;
        if (IsReversed)
            (start, end) = (end, start);
    }

    private protected override void Show(float time, long lapsBefore, bool tell)
    {
        float way = lapsBefore + Eased(time);
        var value = way == 1 ? end : arithmetic.Mix(start, end, way);
        write(Snaps ? arithmetic.Round(value) : value);
    }

    private protected override void ShowStart() => write(start);
}
