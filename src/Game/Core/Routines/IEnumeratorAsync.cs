using System.Collections;

namespace Kelvory.Game.Core.Routines;

/// <summary>Starts a routine and waits for its end. A failure of the routine goes to whoever awaits it.</summary>
public sealed class IEnumeratorAsync(IEnumerator routine) : IAwaiter
{
    private readonly Task run = AwaiterMonoDispatcher.It.Run(routine);

    public bool IsCompleted => run.IsCompleted;

    public void GetResult() => run.GetAwaiter().GetResult();

    public void OnCompleted(Action continuation) => run.GetAwaiter().OnCompleted(continuation);
}
