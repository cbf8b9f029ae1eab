using System.Globalization;
using Kelvory.Engine;

namespace Kelvory.Desktop.Diagnostics;

/// <summary>
/// Writes the log to "log.txt" in the player's folder and keeps the one of the run before. Warnings and errors go to
/// the terminal too. A log that cannot be written never stops the game.
/// </summary>
public sealed class LogFile : IDisposable
{
    /// <summary>A fault that repeats in every frame must not fill the disk of a game left running for days.</summary>
    private const long MostBytes = 8 << 20;

    private readonly Lock guard = new();
    private readonly TimeProvider time;
    private StreamWriter? writer;

    public LogFile(string folder, TimeProvider time)
    {
        this.time = time;
        Location = Path.Combine(folder, "log.txt");
        Log.Written += Write;
        Try(BeginFile);
    }

    public string Location { get; }

    public void Dispose()
    {
        Log.Written -= Write;
        Try(() => writer?.Dispose());
    }

    private void Write(LogLevel level, string text, Exception? failure)
    {
        string line = string.Create(CultureInfo.InvariantCulture,
            $"{time.GetLocalNow():yyyy-MM-dd HH:mm:ss.fff} {level,-7} {text}{(failure == null ? "" : "\n")}{failure}");
        if (level != LogLevel.Info)
            Console.Error.WriteLine(line);
        Try(() =>
        {
            if (writer?.BaseStream.Length > MostBytes)
                BeginFile();
            writer?.WriteLine(line);
        });
    }

    private void BeginFile()
    {
        writer?.Dispose();
        Directory.CreateDirectory(Path.GetDirectoryName(Location)!);
        if (File.Exists(Location))
            File.Move(Location, Path.ChangeExtension(Location, "previous.txt"), overwrite: true);
        writer = new StreamWriter(Location) { AutoFlush = true };
    }

    private void Try(Action work)
    {
        lock (guard)
        {
            try
            {
                work();
            }
            catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
            {
                writer = null;
                Console.Error.WriteLine($"The log cannot be written: {failure.Message}");
            }
        }
    }
}
