namespace Kelvory.Engine;

/// <summary>
/// The one log of the process. Error means that something failed; it never stops anything by itself. The executable
/// writes the entries to a file, a test collects them and fails on an error that it did not expect.
/// </summary>
public static class Log
{
    /// <summary>Hears every entry: its level, its text and the failure behind it.</summary>
    public static event Action<LogLevel, string, Exception?>? Written;

    public static void Info(string text) => Written?.Invoke(LogLevel.Info, text, null);

    public static void Warning(string text) => Written?.Invoke(LogLevel.Warning, text, null);

    public static void Error(string text, Exception? failure = null) =>
        Written?.Invoke(LogLevel.Error, text, failure);
}
