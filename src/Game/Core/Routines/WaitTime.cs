/*
 * Starts an async count in the constructor and lets a routine poll it: MoveNext returns true until
 * the count clears the flag, and Reset throws, so each wait needs a new object.
 */
using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Kelvory.Game.Core.Routines;

/// <summary>A timed wait that a routine can yield. Its time runs from the moment it is made.</summary>
[SuppressMessage("Design", "CA1010", Justification = "A routine has steps and no elements.")]
public sealed class WaitTime : IEnumerator
{
    public WaitTime(float second, bool isRealtime, Action? onFinish = null) =>
        Count(second, isRealtime, onFinish).Forget();

    public bool keepWaiting { get; private set; } = true;

    object? IEnumerator.Current => null;

    bool IEnumerator.MoveNext() => keepWaiting;

    void IEnumerator.Reset() => throw new NotSupportedException("A wait runs once.");

    private async Task Count(float second, bool isRealtime, Action? onFinish)
    {
        await AwaiterMonoDispatcher.It.WaitTime(second, isRealtime);
        // Runs before the flag falls, so the callback still sees keepWaiting as true and precedes
        // whatever the routine does next.
        if (onFinish != null)
            Failures.Catch(onFinish);
        keepWaiting = false;
    }
}
