using System.Diagnostics;
using Kelvory.Engine;

namespace Kelvory.Desktop.Diagnostics;

/// <summary>
/// Keeps a developer from overlooking an error: a debugger stops where it is logged, and a strict run ends. A player's
/// game goes on, also in the debug build that "dotnet run" makes.
/// </summary>
internal sealed class ErrorWatch : IDisposable
{
    private readonly bool isStrict;
    private volatile bool hasSeenError;

    public ErrorWatch(bool isStrict)
    {
        this.isStrict = isStrict;
        Log.Written += Hear;
    }

    public bool StopsTheGame => isStrict && hasSeenError;

    public void Dispose() => Log.Written -= Hear;

    private void Hear(LogLevel level, string text, Exception? failure)
    {
        if (level != LogLevel.Error)
            return;
        hasSeenError = true;
        if (Debugger.IsAttached)
            Debugger.Break();
    }
}
