namespace Kelvory.Engine;

/// <summary>How grave an entry of the log is.</summary>
public enum LogLevel
{
    Info,
    Warning,
    Error,
}
