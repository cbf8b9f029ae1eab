/*
 * Tests waiting on the game loop: order, clocks, cancelling, failures and the return from other
 * threads. Most tests start one or more Sequence tasks, which write to the shared steps list when
 * they begin and end. They then move the loop on by Frames or Play and compare what Said returns,
 * which empties the list as well.
 */
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Tests.Time;

public class WaitTests : LoopTest
{
    private readonly List<string> steps = [];

    [Fact]
    public void Waits_resume_in_order_and_never_in_the_same_frame()
    {
        Sequence("late", () => Wait.Frames(2)).Forget();
        Sequence("first", () => Wait.Frame()).Forget();
        Sequence("second", () => Wait.Seconds(0)).Forget();
        // An async method runs up to its first unfinished await at once, so all three have begun
        // before any frame. Waiting zero seconds still takes one frame.
        Assert.Equal("late begins, first begins, second begins", Said());
        Frames(1);
        Assert.Equal("first ends, second ends", Said());
        Frames(1);
        Assert.Equal("late ends", Said());
    }

    [Theory]
    [InlineData(.011f, 1)] // A frame that is only a little late.
    [InlineData(.05f, 5)]
    [InlineData(60, 25)]
    public void A_frame_longer_than_the_longest_step_runs_as_several(float seconds, int frames)
    {
        Loop.LongestStep = .01f;
        Loop.Step(seconds);
        // The step is .01, so .05 runs as 5 frames while .011 stays a single one. The 60 seconds
        // are first cut to Clocks.LongestFrame, which gives 25.
        Assert.Equal(frames, Clocks.Frame);
        Assert.Equal(Math.Min(seconds, Clocks.LongestFrame), Clocks.Now, 4);
    }

    [Fact]
    public void Scaled_waits_stand_still_with_their_clock()
    {
        Clocks.Scale = 0;
        Sequence("scaled", () => Wait.Seconds(.5)).Forget();
        Sequence("real", () => Wait.Seconds(.5, Clock.Real)).Forget();
        // Called only to empty the list, so that the next check sees the endings alone.
        Said();
        Play(.5);
        Assert.Equal("real ends", Said());
        Clocks.Scale = 2;
        // At double scale .25 real seconds bring the .5 scaled seconds that are still missing.
        Play(.25);
        Assert.Equal("scaled ends", Said());
    }

    [Fact]
    public void The_end_of_a_life_cancels_and_runs_finally()
    {
        var life = new Life();
        Sequence("one", () => Wait.Until(() => false, life)).Forget();
        Frames(3);
        Said();
        life.End();
        Frames(1);
        // The await throws when the life ends, so the finally block runs without done having been
        // set.
        Assert.Equal("one cleans up", Said());
        Assert.Equal(0, Wait.Count);
    }

    [Fact]
    public void A_failure_ends_only_its_own_sequence()
    {
        Sequence("broken", () => Wait.Until(() => throw new InvalidOperationException("no answer"))).Forget();
        Sequence("sound", () => Wait.Frame()).Forget();
        Said();
        Frames(1);
        ExpectError("no answer");
        Assert.Equal("broken cleans up, sound ends", Said());
    }

    [Fact]
    public void Work_done_elsewhere_comes_back_to_the_loop()
    {
        int thread = Environment.CurrentManagedThreadId;
        // Without this option SetResult could run the continuation on the pool thread itself, and
        // the test would not show who brings it back.
        var work = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        int resumed = 0;
        Resume().Forget();
        ThreadPool.QueueUserWorkItem(_ => work.SetResult());
        // Frames must keep running, as the continuation waits for the loop to take it up. The
        // limit turns a lost one into a failed test, not an endless one.
        for (int i = 0; i < 1_000_000 && resumed == 0; i++)
        {
            Frames(1);
            Thread.Yield();
        }

        Assert.Equal(thread, resumed);

        async Task Resume()
        {
            await work.Task;
            resumed = Environment.CurrentManagedThreadId;
        }
    }

    private async Task Sequence(string name, Func<WaitStep> wait)
    {
        steps.Add($"{name} begins");
        bool done = false;
        try
        {
            await wait();
            done = true;
        }
        finally
        {
            // done is set only after the await returns, so a cancelled or failed wait is told
            // apart from one that ended normally.
            steps.Add(done ? $"{name} ends" : $"{name} cleans up");
        }
    }

    private string Said()
    {
        string said = string.Join(", ", steps);
        steps.Clear();
        return said;
    }
}
