using System.Collections.Concurrent;

namespace Kelvory.Game.Core.Toolbox;

/// <summary>A log with a tag, a filter and a history of its own. Any thread may write to it.</summary>
/// <param name="tag">The prefix of each message.</param>
/// <param name="debugLog">Whether messages also go to the log of the process.</param>
public class Logger(string tag, bool debugLog)
{
    private readonly ConcurrentQueue<LogData> logDatas = [];

    static Logger() => Loop.Restarted += static () => showTag = true;

    public event Action<string, LogLevel>? OnEnqueueLog;

    public enum LogLevel
    {
        None,
        Error,
        Warning,
        Info,
        All,
    }

    public static bool showTag { get; set; } = true;

    /// <summary>Messages above this level are dropped.</summary>
    public LogLevel MaxLevel { get; set; } = LogLevel.All;

    public virtual void Log(string msg, LogLevel level)
    {
        if (level > MaxLevel)
            return;
        string text = showTag ? $"[{tag}]{msg}" : msg;
        OnEnqueueLog?.Invoke(text, level);
        string line = $"[{Clocks.Wall.GetLocalNow():T}]:{text}";
        logDatas.Enqueue(new LogData(level, line));
        if (debugLog && level == LogLevel.Error)
            Engine.Log.Error(line);
        else if (debugLog && level is LogLevel.Warning or LogLevel.Info)
            Engine.Log.Info(line);
    }

    /// <summary>This many entries up to the level, newest first; all of them for a count of 0 or less.</summary>
    public virtual List<LogData> GetCacheLog(int count, LogLevel max_level) =>
        [.. logDatas.Reverse().Where(entry => entry.level <= max_level).Take(count > 0 ? count : int.MaxValue)];

    public virtual string GetCacheLogTostring(int count, LogLevel max_level)
    {
        var entries = GetCacheLog(count, max_level);
        return $"{tag} cache log:  {entries.Count}line \n" + string.Concat(entries.Select(entry => entry.log + "\n"));
    }

    public void Clear() => logDatas.Clear();

    public readonly record struct LogData(LogLevel level, string log);
}
