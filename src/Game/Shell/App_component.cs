using Kelvory.Game.BaseMap;
using Kelvory.Game.Home.Popups;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Progression.Tutorial.Script;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell.Debugging;
using Kelvory.Game.Ui.Messages;

namespace Kelvory.Game.Shell;

/// <summary>Handles the application's events: minimising, the machine's sleep, and requests to quit.</summary>
public sealed class App_component : Component
{
    /// <summary>A window is often minimised or moved while it starts up; that does not count as leaving.</summary>
    private const double SettledAfterSeconds = 10;

    /// <summary>Two presses within this time end the game even if the question could not be shown.</summary>
    private const double SecondPressSeconds = 1;

    private double _lastClickTime = double.NegativeInfinity;

    /// <summary>The message that asks for the second press. While it shows, a press ends the game.</summary>
    private TipsContent? question;

    private static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    /// <summary>Hands the systems what they need before the first window opens.</summary>
    public void Init()
    {
        GameApp.GetUtility<UnlockUtility>().SetScriptable();
        GameApp.GetUtility<MapUtility>().BindPersonsList(MapUtility.LoadTemplates());
        GameApp.GetUtility<BtnUtility>().Init();
        GameApp.GetSystem<GuideSystem>().SetConfig(guide_config.Load());
        SaveDataBase.SaveHandler.StoreFailed += static () => UIManager.It?.ShowTips(UIBase.LL("存档写入失败"), 6);
        GameClock.Resyncing += static sync => UIManager.It.loadingContent.AutoProgress(1, () => sync.IsCompleted);
    }

    protected override void OnCreate()
    {
        Application.PauseChanged += OnApplicationPause;
        Application.Slept += OnApplicationSlept;
        BackKey.PressedOnHome += AndroidClickClose;
        DebugConsole.Install();
    }

    private static void OnApplicationPause(bool paused)
    {
        if (!Startup.Inited || Clocks.Now < SettledAfterSeconds)
            return;
        GameClock.OnApplicationPause(paused);
        // A minimised game has run on, so there is no time away to pay for.
        if (!paused)
            return;
        GameApp.SendCommand(new Command_save());
        GameApp.SendCommand(new Command_save_forceSaveToNet());
    }

    private static void OnApplicationSlept(TimeSpan length)
    {
        if (!Startup.Inited)
            return;
        GameClock.OnApplicationSlept(length);
        GameApp.SendCommand(new Command_appenUI_resumeGame());
    }

    private void AndroidClickClose()
    {
        if (!Startup.Inited)
            return;
        double interval = Clocks.RealNow - _lastClickTime;
        _lastClickTime = Clocks.RealNow;
        Log.Info($"点击时间{interval:0.###}");
        if (question.Exists() || interval < SecondPressSeconds)
        {
            SDK_Channel.It.ExitGame();
            return;
        }

        question = UIManager.It.ShowTips(UIBase.LL("再次点击将关闭游戏"));
        question?.MakeWayForWindows();
    }
}
