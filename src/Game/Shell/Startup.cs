using Kelvory.Engine.Storage;
using Kelvory.Game.Core.Resources;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Loading;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Game.Shell.Loading;

namespace Kelvory.Game.Shell;

/// <summary>The start-up, from the first frame to the home screen. The order of its steps matters.</summary>
public sealed partial class Startup : Component
{
    /// <summary>The minimum duration of the loading bar, however fast the machine is.</summary>
    public const float LeastSeconds = 4;

    private const int LoadingOrder = 100;
    private const double SettleSeconds = .1;

    static Startup() => Loop.Restarted += static () => Inited = false;

    /// <summary>True once the game runs. The loading screen may still cover it.</summary>
    public static bool Inited { get; set; }

    /// <summary>Whether the login and time service is used: the setting "login.enabled", until a login fails.</summary>
    public bool useNetwork { get; private set; }

    /// <summary>The player's number with that service; 0 without a login.</summary>
    public long userID { get; private set; }

    public StartLoadingContent loadingContent { get; private set; } = null!;

    /// <summary>The game runs and the loading screen has gone.</summary>
    public bool IsPlayable => Inited && !loadingContent.Object.Active;

    /// <summary>Uploads the backup copy of the game to the login service.</summary>
    public Task SaveToHttp() => useNetwork ? LoginService.Save(userID) : Task.CompletedTask;

    protected override void OnCreate()
    {
        useNetwork = Settings.GetBool("login.enabled");
        var loadingCanvas = new SceneObject("loadingCanvas", Object);
        loadingCanvas.Add<Box>();
        loadingCanvas.Add<Canvas>().Order = LoadingOrder;
        loadingContent = Templates.Load<StartLoadingContent>("UI/Loading/StartLoadingContent")!.Copy(loadingCanvas);
        foreach (string atlas in (string[])["ui", "world", "portraits"])
            Sprites.HoldAtlas(atlas, Life);
    }

    protected override void OnStart() => RunOrExplain().Forget();

    private static void Note(string step) => Log.Info($"[{Clocks.RealNow:0.###}]:{step}");

    private static async Task BuildScene()
    {
        Note("camera 初始化...");
        Camera_control.Create();
        Note("资源初始化...");
        _ = audio_controller.Instance;
        UIManager.Create();
        await Wait.Frame();

        SDK_Channel.It.UploadInfo();
        Note("场景初始化...");
        await UIManager.It.Init_ready_UI();
    }

    private async Task RunOrExplain()
    {
        try
        {
            await Run();
        }
        catch (Exception failure) when (failure is not OperationCanceledException)
        {
            // Nothing is saved before the start has ended, so the player's game is as it was.
            Log.Error("The game cannot start.", failure);
            await loadingContent.dialog.Tell("启动_失败标题", "启动_失败正文", "设置_退出");
            Application.Quit();
        }
    }

    private async Task Run()
    {
        SDK_Channel.It.CheckNeedShowPrivate();
        await Wait.Until(static () => SDK_Channel.It.loginEnd);
        _ = SDK_Ads.It;

        var begun = Clocks.Wall.GetUtcNow();
        loadingContent.AutoProgress(LeastSeconds, () => Inited && Object.Get<WarmUp>()?.IsDone != false);
        string serverTime = await Login();
        Note("资源加载...");
        await ResManager.AddPackage(new OfflinePackageResources());
        Note("资源加载完成");
        await Wait.Frame();

        var clock = GameApp.GetUtility<TimeUtility>();
        await (serverTime == "" ? clock.syncInternetTime() : clock.syncInternetTime(serverTime));
        // It gives the library the game clock, by which the records of the save tell one day from the next.
        _ = GameControl.It;
        await load_start();
        if (!await load_into_game())
            return;

        await Wait.Frame();
        await Wait.Seconds(SettleSeconds, Clock.Real);
        GameApp.SendCommand(new Command_loadEnd_specialinit());
        Object.Get<App_component>()!.Init();
        GameApp.SendCommand(new Command_net_getTime());
        BeginOrResume();
        await BuildScene();

        Note("初始化完成");
        // Measured on the wall clock: the loop caps each frame at a quarter of a second.
        var spent = Clocks.Wall.GetUtcNow() - begun;
        Log.Info($"游戏初始化完成 {spent.TotalMilliseconds:0}ms");
        SDKManager.LogEnterGameSpendTime((long)spent.TotalSeconds);
        SDKManager.LogEnterFactory();
        GameApp.SendCommand(new Command_loadEnd_init());
        GameApp.SendCommand(new Command_net_getBuchang());
        Inited = true;
    }

    /// <returns>The server's time; empty if there is none.</returns>
    private async Task<string> Login()
    {
        if (!useNetwork)
        {
            Note("不使用网络时间...");
            return "";
        }

        Note("登陆...");
        var login = await LoginService.Login();
        (useNetwork, userID) = (login != null, login?.UserId ?? 0);
        if (useNetwork)
            await LoginService.TryLoadFromHttp(userID);
        Note("登陆完成");
        return login?.ServerTime ?? "";
    }
}
