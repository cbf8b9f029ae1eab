using System.Diagnostics;
using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Engine.Time;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Loading;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Persistence;

/// <summary>Base of tests that play several runs of one saved game.</summary>
public abstract class SavedGameTest : LoopTest
{
    protected const int PastTutorial = 5000;

    protected SavedGameTest() => EndProcess();

    protected static SaveModel Model => GameApp.GetModel<SaveModel>();

    protected static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    protected static SaveData<double> Coin => SaveMgr.It.mainFactory.Coin;

    protected static InventoryCtrl Inventory => SaveMgr.It.InventoryCtrl;

    /// <summary>The disk of the machine on which the game runs.</summary>
    protected FailingFolder Disk { get; set; } = new();

    /// <summary>The backend's disk.</summary>
    protected FailingFolder Cloud { get; } = new();

    /// <summary>The backend from the next start on; null for a folder backend on <see cref="Cloud"/>.</summary>
    protected IBackend? Backend { get; set; }

    protected Document SavedFile => Document.Parse(Disk.Read(SaveDataBase.SaveHandler.FileName)!);

    /// <summary>Ends the run without warning, and starts the next one.</summary>
    protected void Start(string uid = "player") => Finish(BeginStart(uid));

    protected Task BeginStart(string uid = "player", Action? onStalled = null)
    {
        EndProcess();
        HttpHelper.Backend = Backend ?? new FolderBackend(Cloud, _ => uid);
        return BareGame.Start(Disk, uid, onStalled);
    }

    /// <summary>Starts a game that is past its tutorial.</summary>
    protected void StartPlaying()
    {
        Start();
        Model.guide_index = PastTutorial;
    }

    /// <summary>Gives the systems their late initialisation, as the start-up does.</summary>
    protected static void EndLoading()
    {
        GameApp.SendCommand(new Command_loadEnd_specialinit());
        GameApp.GetUtility<UnlockUtility>().SetScriptable();
        GameApp.SendCommand(new Command_loadEnd_init());
    }

    /// <summary>Runs frames in which no time passes until work on other threads has come back.</summary>
    protected void RunUntil(Func<bool> done)
    {
        var watch = Stopwatch.StartNew();
        for (var spin = default(SpinWait); !done(); spin.SpinOnce())
        {
            Assert.True(watch.Elapsed.TotalSeconds < 20, "It never came to an end.");
            Frames(1, seconds: 0);
        }
    }

    protected void Finish(Task task)
    {
        RunUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    protected T Finish<T>(Task<T> task)
    {
        Finish((Task)task);
        return task.Result;
    }

    private void EndProcess()
    {
        Loop.Reset();
        Clocks.Wall = Wall;
        PlayerFolder.Files = Disk;
        TableManager.It.InitAllTable();
    }
}
