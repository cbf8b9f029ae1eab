using Kelvory.Engine.Input;
using Kelvory.Game.Areas;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Platform;

namespace Kelvory.Game.Shell;

/// <summary>The flow of the running game: its clock, the time played, and when it is saved.</summary>
public sealed partial class GameControl : SingleTonMono<GameControl>
{
    private const string OnlineTimeKey = "online_time";
    private const double BankedAfterSeconds = 5;

    private TimeUtility clock = null!;
    private Startup? startup;

    /// <summary>Seconds played that are not in the day's counter yet.</summary>
    private double online_timer;

    /// <summary>The pointer has gone down, anywhere.</summary>
    public event Action? OnPressScreen;

    /// <summary>True while the base is built and can be played.</summary>
    public bool load_finished { get; private set; }

    /// <summary>The parent object of the walkers.</summary>
    public SceneObject Map_Layer_person => field ??= new SceneObject(nameof(Map_Layer_person), Object);

    public AutoWorldUIScale FixedWorldUIAutoScale { get; } = new();

    /// <summary>An unfinished start-up must leave the save as it was.</summary>
    private bool MaySave => load_finished && startup != null && Startup.Inited;

    /// <summary>
    /// While quitting waits for its upload, no further save may put this machine's copy ahead of the uploaded one.
    /// </summary>
    private bool SavesOnItsOwn => MaySave && !Application.IsQuitting;

    public static void JumpToStoreReview(string appPackageName) => Services.Store.Open(appPackageName);

    /// <summary>The game clock, in which every stored time counts.</summary>
    public long GetCurrentTime_s() => clock.currentTime;

    /// <summary>Seconds played today.</summary>
    public long GetOnlineTime_s() => SaveMgr.It.dailyStats.Get(OnlineTimeKey) + (long)online_timer;

    /// <summary>Saves everything now, including the base's work in progress.</summary>
    public void ForceSave()
    {
        if (!MaySave)
            return;
        if (BankOnlineTime((long)online_timer))
            Factory.It?.ForceSave();
        SaveDataBase.SaveHandler.ForceSaveAll();
        startup!.SaveToHttp().Forget();
    }

    /// <summary>Keeps something that stands on the map at one size on the screen, however the camera zooms.</summary>
    public void RegistorFixedWorldUI(IPlaced item) => FixedWorldUIAutoScale.Add(item.Object);

    public void UnregistorFixedWorldUI(IPlaced item) => FixedWorldUIAutoScale.Remove(item.Object);

    protected override void Init()
    {
        startup = Stage.Find<Startup>();
        clock = GameApp.GetUtility<TimeUtility>();
        Time.CustomTicksFunc = clock.GetNow;
        Life.Add(Updater.It.AddLateUpdate(_ => FixedWorldUIAutoScale.Rescale()));
        Application.FocusChanged += OnApplicationFocus;
        Application.Quitting += ForceSave;
    }

    protected override void OnUpdate()
    {
        if (!SavesOnItsOwn)
            return;
        online_timer += Clocks.FrameTime;
        // The timed save must include the time played. One second is left over, so that a forced save sees that there
        // was play.
        if (online_timer >= BankedAfterSeconds)
            BankOnlineTime((long)online_timer - 1);
        // While time stands still a player can go on claiming and buying.
        SaveDataBase.SaveHandler.AutoTickSave(Math.Max(Clocks.FrameTime, Clocks.RealFrameTime));
        if (Pointer.WasPressed)
            Failures.Raise(OnPressScreen);
    }

    private void OnApplicationFocus(bool focused)
    {
        if (!focused && SavesOnItsOwn)
            ForceSave();
    }

    /// <returns>Whether there was a whole second to count.</returns>
    private bool BankOnlineTime(long seconds)
    {
        SaveMgr.It.dailyStats.Add(OnlineTimeKey, seconds);
        online_timer -= seconds;
        return seconds > 0;
    }
}
