using Kelvory.Engine;
using Microsoft.Extensions.Time.Testing;

// The loop, the clocks and the game's singletons exist once in a process.
[assembly: Xunit.v3.Parallelization(Mode = Xunit.Sdk.ParallelMode.None)]

namespace Kelvory.Tests;

/// <summary>
/// Base of every test that needs the frame loop: it starts with an empty scene and a manual clock, and fails when an
/// error was logged that the test did not expect.
/// </summary>
public abstract class LoopTest : IDisposable
{
    private readonly List<string> errors = [];
    private readonly SynchronizationContext? runner = SynchronizationContext.Current;

    protected LoopTest()
    {
        Loop.Reset();
        Engine.Time.Clocks.Wall = Wall;
        Log.Written += Collect;
        Chance.Seed(1);
    }

    /// <summary>The device's clock; <see cref="Play"/> moves it along.</summary>
    protected FakeTimeProvider Wall { get; } = new(new DateTimeOffset(2026, 3, 4, 12, 0, 0, TimeSpan.Zero));

    /// <summary>Warnings and errors so far, in order.</summary>
    protected List<string> Logged { get; } = [];

    public virtual void Dispose()
    {
        Log.Written -= Collect;
        Loop.Reset();
        // The test runner must not continue in the frame loop: nobody steps it any more.
        SynchronizationContext.SetSynchronizationContext(runner);
        GC.SuppressFinalize(this);
        Assert.Empty(errors);
    }

    /// <summary>Runs this many frames of equal length.</summary>
    protected void Frames(int count, float seconds = 1f / 60)
    {
        for (int i = 0; i < count; i++)
        {
            Wall.Advance(TimeSpan.FromSeconds(seconds));
            Loop.Step(seconds);
        }
    }

    protected void Play(double seconds, int framesPerSecond = 60) =>
        Frames((int)Math.Ceiling(seconds * framesPerSecond), 1f / framesPerSecond);

    /// <summary>Declares an error that the test expects. It must have been logged by now.</summary>
    protected void ExpectError(string part)
    {
        int place = errors.FindIndex(e => e.Contains(part, StringComparison.Ordinal));
        Assert.True(place >= 0, $"no error with \"{part}\" among: {string.Join(" | ", errors)}");
        errors.RemoveAt(place);
    }

    /// <summary>The errors so far, for a test that judges them by itself.</summary>
    protected string[] TakeErrors()
    {
        string[] taken = [.. errors];
        errors.Clear();
        return taken;
    }

    private void Collect(LogLevel level, string text, Exception? failure)
    {
        if (level != LogLevel.Info)
            Logged.Add(text);
        if (level == LogLevel.Error)
            errors.Add(failure == null ? text : $"{text}\n{failure}");
    }
}
