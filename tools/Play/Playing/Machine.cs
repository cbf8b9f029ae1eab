using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Engine.Time;
using Kelvory.Game.Config;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Microsoft.Extensions.Time.Testing;

namespace Kelvory.Play.Playing;

/// <summary>The computer that a game runs on: a clock of its own, the player's folder and the log's errors.</summary>
public sealed class Machine : IDisposable
{
    /// <summary>A morning, so that no day turns for some hours. A pass season and an order event run.</summary>
    public static readonly DateTimeOffset NewGame = new(2026, 12, 7, 8, 0, 0, TimeSpan.Zero);

    private const int LinesKept = 8;

    private readonly Options options;
    private readonly IFolder folder;

    public Machine(Options options, FakeTimeProvider wall)
    {
        (this.options, Wall) = (options, wall);
        folder = options.Folder is { } path ? new DiskFolder(path) : new MemoryFolder();
        Log.Written += Collect;
        Chance.Seed(options.Seed);
    }

    public FakeTimeProvider Wall { get; }

    public List<string> Errors { get; } = [];

    /// <summary>The last lines of the log, of any level.</summary>
    public Queue<string> LastLines { get; } = [];

    /// <summary>Starts the program anew, without a frame. A game that still runs is killed.</summary>
    /// <param name="isAttended">False skips the tutorial, and the services ask no questions.</param>
    public Startup Launch(bool isAttended)
    {
        Loop.Reset();
        (Clocks.Wall, PlayerFolder.Files) = (Wall, folder);
        if (!isAttended)
        {
            foreach (string service in (string[])["channel", "adverts", "payments"])
                Settings.Set(service, "unattended");
        }

        TutorialSkip.Set(!isAttended);
        LanguageConfig.UserSetLanguage(LanguageConfig.OfLocale(options.Language == "tw" ? "zh-tw" : options.Language));
        return GameHost.Start();
    }

    /// <summary>Runs one frame.</summary>
    public void Step(int framesPerSecond)
    {
        Wall.Advance(TimeSpan.FromSeconds(1.0 / framesPerSecond));
        Loop.Step(1f / framesPerSecond);
    }

    public void Dispose()
    {
        Log.Written -= Collect;
        Loop.Reset();
    }

    private void Collect(LogLevel level, string text, Exception? failure)
    {
        if (LastLines.Count == LinesKept)
            LastLines.Dequeue();
        LastLines.Enqueue(text);
        if (level == LogLevel.Error)
            Errors.Add(text);
    }
}
