using System.Collections;
using System.Runtime.CompilerServices;

namespace Kelvory.Game.Core.Routines;

/// <summary>Lets an async method await a routine.</summary>
public static class IEnumeratorEmss
{
    public static TaskAwaiter GetAwaiter(this IEnumerator routine) =>
        AwaiterMonoDispatcher.It.Run(routine).GetAwaiter();
}
