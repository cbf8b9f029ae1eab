using System.Text.Json;
using Kelvory.Engine;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Storage;
using Kelvory.Engine.Time;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Soundness;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using static Kelvory.Game.Persistence.Cells.SaveDataBase;

namespace Kelvory.Game.Tests;

/// <summary>
/// Base of tests that play the whole game: started as the window starts it, on the manual clock, with a folder in
/// memory that outlives each run. Nothing runs before <see cref="Boot"/> or <see cref="Launch"/>.
/// </summary>
public abstract class PlayTest : GameTest
{
    private const int QuickFramesPerSecond = 20;

    protected PlayTest()
    {
        // A pass season and an order event run on this day.
        Wall.SetUtcNow(new DateTimeOffset(2026, 12, 9, 12, 0, 0, TimeSpan.Zero));
        PlayerFolder.Files = Folder;
        Preferences.SetInt(SDK_Channel.Consent, 1);
        LanguageConfig.UserSetLanguage(LanguageConfig.OfLocale("zh"));
    }

    /// <summary>The player's folder. It holds the consent already, and the choice of Chinese.</summary>
    protected MemoryFolder Folder { get; } = new();

    /// <summary>Whether the game shows its tutorial. Most tests start past it.</summary>
    protected virtual bool PlaysTutorial => false;

    protected Startup Startup { get; private set; } = null!;

    private Document? Backup =>
        new SafeFile(Folder, SaveHandler.FileName).ReadBackup() is { } content ? Document.Parse(content) : null;

    /// <summary>Whatever state a test ends in, the next start must know its keys and find it valid.</summary>
    public override void Dispose()
    {
        string[] unknown = [.. SaveHandler.saveDatas.Select(KeyOf).Except(SaveCatalog.Cells.Select(KeyOf))];
        bool canSave = Startup.Inited && PlayerFolder.Files == Folder;
        string report = canSave && SaveHandler.Save() ? new SaveCheck(SaveHandler.Store.Document, Backup).Report : "";
        string[] unmarked = canSave ? [.. Unmarked()] : [];
        base.Dispose();
        GC.SuppressFinalize(this);
        Assert.True(unmarked is [], $"Changed in place without Save() (docs/saves.md): {string.Join(", ", unmarked)}");
        Assert.True(unknown is [], $"Not field initialisers (docs/saves.md): {string.Join(", ", unknown)}");
        Assert.True(report == "", $"The next start would take this game for damaged: {report}");

        static string KeyOf(SaveDataBase cell) => cell.save_key;
    }

    /// <summary>The cells whose present values the save that was just made does not hold.</summary>
    private static IEnumerable<string> Unmarked()
    {
        var saved = SaveHandler.Store.Document.Copy();
        // A cell that was never saved must still hold what it holds in a new game.
        foreach (var unused in SaveCatalog.Cells.Where(cell => !cell.StartsAsNull && !saved.Has(cell.save_key)))
            saved.Save<object>(unused.save_key, ((dynamic)unused).Value);
        foreach (var cell in SaveHandler.saveDatas)
            cell.Save();
        SaveHandler.Save();
        var now = SaveHandler.Store.Document;
        return SaveHandler.saveDatas.Select(cell => cell.save_key).Where(key => now.Has(key) != saved.Has(key)
            || (now.Has(key) && !JsonElement.DeepEquals(now.Load<JsonElement>(key), saved.Load<JsonElement>(key))));
    }

    /// <summary>Writes a picture into the folder that the variable KELVORY_PICTURES names, if it is set.</summary>
    protected static void Picture(string name, int width = 540)
    {
        if (Environment.GetEnvironmentVariable("KELVORY_PICTURES") is { Length: > 0 } folder)
            Screen.Save(Path.Combine(folder, name + ".png"), width);
    }

    /// <summary>Starts the game and plays until the loading screen has gone.</summary>
    /// <inheritdoc cref="Launch" path="/param"/>
    protected void Boot(Action? arrange = null)
    {
        Launch(arrange);
        PlayUntil(() => Startup.IsPlayable);
    }

    /// <summary>Starts the program again, without a frame. A game that still runs is killed.</summary>
    /// <param name="arrange">Settings and services for this run, or the saved game that it is to find.</param>
    protected void Launch(Action? arrange = null)
    {
        Kill();
        TutorialSkip.Set(!PlaysTutorial);
        arrange?.Invoke();
        Startup = GameHost.Start();
    }

    /// <summary>Closes the window: the game does its last work and ends.</summary>
    protected void Quit()
    {
        Application.Quit();
        PlayUntil(() => Application.HasQuit, 10);
        Kill();
    }

    /// <summary>Kills the game without saving. Only the folder is left.</summary>
    protected void Kill()
    {
        Loop.Reset();
        Clocks.Wall = Wall;
        PlayerFolder.Files = Folder;
    }

    /// <summary>Quits, stays away for this long, and comes back.</summary>
    protected void Restart(TimeSpan away = default)
    {
        Quit();
        Wall.Advance(away);
        Boot();
    }

    /// <summary>Plays until the condition holds, and fails if it does not within this many seconds.</summary>
    protected void PlayUntil(Func<bool> condition, double seconds = 30)
    {
        for (int frame = 0; frame < seconds * QuickFramesPerSecond && !condition(); frame++)
            Frames(1, 1f / QuickFramesPerSecond);
        Assert.True(condition(), $"Still waiting after {seconds} s. {string.Join(" | ", Logged)}");
    }
}
