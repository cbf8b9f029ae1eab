using System.Runtime.CompilerServices;

namespace Kelvory.Game.Core.Routines;

/// <summary>What an async method needs in order to await something that has no result.</summary>
public interface IAwaiter : INotifyCompletion
{
    bool IsCompleted { get; }

    void GetResult();
}
