using System.Runtime.InteropServices;
using Kelvory.Desktop;
using Kelvory.Desktop.Diagnostics;
using Kelvory.Desktop.Sdl;
using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Game.Config;
using Kelvory.Game.Shell;

Console.SetError(new Terminal(Console.Error));
return GameCommand.Create(Run).Parse(args).Invoke();

static int Run(Options options)
{
    NativeHeap.GiveBackLargeBlocks();
    Loop.Reset();
    var folder = options.Folder is { } path ? new DiskFolder(path) : DiskFolder.OfUser(Window.Title);
    PlayerFolder.Files = folder;
    SystemServices.Connect();
    using var only = FolderLock.Take(folder.Location);
    if (only == null)
    {
        SystemServices.Alert(
            "Kelvory is running already.\nKelvory 已在运行。\nKelvory 已在執行。\nKelvory가 이미 실행 중이에요.");
        return 1;
    }

    using var log = new LogFile(folder.Location, TimeProvider.System);
    using var errors = new ErrorWatch(options.Strict);
    AppDomain.CurrentDomain.UnhandledException += (_, end) =>
        Log.Error("Another thread has failed.", end.ExceptionObject as Exception);
    Log.Info($"Kelvory {Application.Version} on {RuntimeInformation.OSDescription}");
    try
    {
        // First, so that whatever the system refuses can be told in the player's language.
        GameHost.Prepare();
        using var window = new Window(options.Size) { IsFullScreen = options.FullScreen };
        using var speakers = Speakers.Open();
        if (options.Template is { } template)
            TemplateViewer.Show(template);
        else
            GameHost.Start(isWatched: true);
        bool isSaved = new Host(window, errors).Run();
        Log.Info("The game has ended.");
        return isSaved && !errors.StopsTheGame ? 0 : 1;
    }
    catch (Exception failure)
    {
        // Nothing is saved here: the state may be half changed, and the last save is at most half a minute old.
        // On the terminal the alert says why, and where the log is; only that holds the stack trace.
        Log.Error("The game cannot go on.");
        Log.Info($"{failure}");
        SystemServices.Alert(
            failure is DamagedContentException ? failure.Message : $"{failure.Message}\n\n{log.Location}");
        return 1;
    }
}
