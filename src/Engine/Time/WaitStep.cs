/*
 * Makes one pooled object both the awaitable and its awaiter. Awaiting calls OnCompleted, which
 * stores the continuation and hands the step to Wait; IsDue tells when the wait is over, Resume
 * runs the continuation, and GetResult gives the step back and throws if the wait was cancelled or
 * its condition failed.
 */
using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;

namespace Kelvory.Engine.Time;

/// <summary>One wait. It is awaited once and then reused from a pool.</summary>
public sealed class WaitStep : INotifyCompletion
{
    private Action? continuation;
    private Life life = Life.Game;
    private Exception? failure;

    internal int DueFrame { get; set; }

    internal double DueTime { get; set; }

    internal Clock Clock { get; set; }

    internal Func<bool>? Condition { get; set; }

    public bool IsCompleted => false;

    public WaitStep GetAwaiter() => this;

    public void OnCompleted(Action continuation)
    {
        this.continuation = continuation;
        Wait.Begin(this);
    }

    public void GetResult()
    {
        // Read before Prepare clears them and before GiveBack lets another wait take the step.
        var (ended, broken) = (life.IsOver, failure);
        // A pooled step must not keep its condition and continuation alive.
        Prepare(Life.Game);
        Wait.GiveBack(this);
        if (ended)
            throw new OperationCanceledException("The life of this wait has ended.");
        if (broken != null)
            ExceptionDispatchInfo.Throw(broken);
    }

    internal void Prepare(Life life)
    {
        this.life = life;
        failure = null;
        continuation = null;
        Condition = null;
        // Negative infinity lets the time check in IsDue pass as long as no time is set.
        DueTime = double.NegativeInfinity;
        Clock = Clock.Scaled;
    }

    internal bool IsDue()
    {
        // An ended life makes the step due at once, whatever its frame or time, so that GetResult
        // can cancel the waiting method.
        if (life.IsOver)
            return true;
        if (Clocks.Frame < DueFrame || Clocks.NowOf(Clock) < DueTime)
            return false;
        try
        {
            return Condition == null || Condition();
        }
        catch (Exception thrown)
        {
            // An exception in the condition is rethrown in the waiting method.
            failure = thrown;
            return true;
        }
    }

    internal void Resume()
    {
        try
        {
            continuation!();
        }
        catch (Exception thrown)
        {
            Failures.Report(thrown);
        }
    }
}
