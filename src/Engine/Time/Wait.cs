namespace Kelvory.Engine.Time;

/// <summary>
/// Waits of the frame loop, for ordinary async methods on the main thread. A method runs at once up to its first wait
/// and goes on in the wait phase of a later frame, never of the same one. When the life given ends first, the wait
/// throws <see cref="OperationCanceledException"/>.
/// </summary>
public static class Wait
{
    private static readonly List<WaitStep> Pending = [];
    private static readonly Stack<WaitStep> Spare = [];

    /// <summary>Until the next frame.</summary>
    public static WaitStep Frame(Life? life = null) => Frames(1, life);

    /// <summary>Until the n-th frame from now; the next one at the least.</summary>
    public static WaitStep Frames(int count, Life? life = null)
    {
        var step = Take(life);
        step.DueFrame = Clocks.Frame + Math.Max(1, count);
        return step;
    }

    /// <summary>Until this many seconds of the clock have passed; the next frame at the least.</summary>
    public static WaitStep Seconds(double seconds, Clock clock = Clock.Scaled, Life? life = null)
    {
        var step = Take(life);
        step.DueFrame = Clocks.Frame + 1;
        step.Clock = clock;
        // The tolerance allows for the rounding errors of summed frame times.
        step.DueTime = Clocks.NowOf(clock) + seconds - 1e-6;
        return step;
    }

    /// <summary>Until the condition holds. It is tested once in each frame, from the next one on.</summary>
    public static WaitStep Until(Func<bool> condition, Life? life = null)
    {
        var step = Take(life);
        step.DueFrame = Clocks.Frame + 1;
        step.Condition = condition;
        return step;
    }

    /// <summary>How many waits are pending. The number must not grow while the game is idle.</summary>
    public static int Count => Pending.Count;

    /// <summary>Resumes the waits that are due, in the order in which they began.</summary>
    internal static void RunDue()
    {
        int kept = 0, count = Pending.Count;
        for (int i = 0; i < count; i++)
        {
            var step = Pending[i];
            if (step.IsDue())
                step.Resume();
            else
                Pending[kept++] = step;
        }

        // Waits that began during this pass follow the ones already examined.
        Pending.RemoveRange(kept, count - kept);
    }

    internal static void Begin(WaitStep step) => Pending.Add(step);

    internal static void GiveBack(WaitStep step) => Spare.Push(step);

    internal static void Reset() => Pending.Clear();

    private static WaitStep Take(Life? life)
    {
        var step = Spare.Count > 0 ? Spare.Pop() : new WaitStep();
        step.Prepare(life ?? Life.Game);
        return step;
    }
}
