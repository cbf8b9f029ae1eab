using System.Collections;

namespace Kelvory.Game.Core.Routines;

/// <summary>Lets an async method await a routine.</summary>
public static class IEnumeratorEmss
{
    public static IEnumeratorAsync GetAwaiter(this IEnumerator routine) => new(routine);
}
