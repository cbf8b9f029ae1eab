using System.Numerics;
using Kelvory.Engine;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Storage;
using Kelvory.Engine.Time;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Cloud;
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

    private readonly HashSet<string> unmarked = [];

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
        base.Dispose();
        GC.SuppressFinalize(this);
        Assert.True(
            unmarked.Count == 0, $"Changed in place without Save() (docs/saves.md): {string.Join(", ", unmarked)}");
        Assert.True(unknown is [], $"Not field initialisers (docs/saves.md): {string.Join(", ", unknown)}");
        Assert.True(report == "", $"The next start would take this game for damaged: {report}");

        static string KeyOf(SaveDataBase cell) => cell.save_key;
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
        SaveHandler.Saving += FindUnmarked;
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

    /// <summary>A timed save can come at any moment, so one comes before each click.</summary>
    protected override void Hold(Vector2 place)
    {
        if (Startup.Inited)
            SaveHandler.Save();
        base.Hold(place);
    }

    /// <summary>Whether the next start would read what the cell holds now.</summary>
    private static bool IsSaved<T>(SaveDataAny<T> cell)
    {
        var saved = SaveHandler.Store.Document;
        var unused = SaveCatalog.Cells.OfType<SaveDataAny<T>>().FirstOrDefault(one => one.save_key == cell.save_key);
        var next = saved.Has(cell.save_key) ? saved.Load<T>(cell.save_key) : (unused ?? cell).Value;
        return Encode(cell.Value) == Encode(next);
    }

    private static string Encode<T>(T value)
    {
        var document = new Document();
        document.Save("", value);
        return document.ToText();
    }

    /// <summary>Notes the cells that the coming save will miss: they were changed in place and not marked.</summary>
    private void FindUnmarked()
    {
        // A deleted game is not saved.
        if (Command_net_clearSaveData.s_happen)
            return;
        // Copied: the catalog's first use creates cells.
        foreach (var cell in SaveHandler.saveDatas.ToList())
        {
            if (!cell.need_save && !IsSaved((dynamic)cell))
                unmarked.Add(cell.save_key);
        }
    }
}
