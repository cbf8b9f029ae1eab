using Kelvory.Engine;
using Kelvory.Engine.Storage;
using Kelvory.Engine.Time;
using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Platform.Channel;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Loading;

namespace Kelvory.Game.Tests.Shell;

public class StartupTests : PlayTest
{
    private const int OldLevel = 2;
    private const string SaveFile = SaveDataBase.SaveHandler.FileName;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static int Level => SaveMgr.It.mainFactory.FactoryLevel.Value;

    private static int Jewels => SaveMgr.It.InventoryCtrl.GetCountByID(Const.JewelID);

    private StartDialog Dialog => Startup.loadingContent.dialog;

    [Fact]
    public void A_new_player_agrees_once_and_stands_on_the_home_screen_when_the_bar_is_full()
    {
        Launch(() => Preferences.SetInt(SDK_Channel.Consent, 0));
        Answer("同意_正文", yes: false);
        Assert.True(Application.HasQuit);
        Assert.False(Folder.Has(SaveFile));

        Launch();
        Answer("同意_正文", yes: true);
        double agreedAt = Clocks.RealNow;
        PlayUntil(() => Startup.IsPlayable);
        Picture("home");
        Assert.InRange(Clocks.RealNow - agreedAt, Startup.LeastSeconds, Startup.LeastSeconds + .6);
        Assert.True(UI.IsOpen<HomeContent>() && Factory.It != null && SaveMgr.It.IsFirstEnter);
        var home = SaveMgr.It.mainFactory;
        Assert.Equal((2, 10), (home.EvolutionLv.Value, home.MachineDatas[21].incomeLevel));
        Assert.Equal(2 * Const.GetIntFromParamater("地图1初始钻石"), Jewels);

        int jewels = Jewels;
        Restart();
        Assert.Equal((false, jewels), (SaveMgr.It.IsFirstEnter, Jewels));
    }

    [Theory]
    [InlineData(2024, false)]
    [InlineData(2025, true)]
    public void A_game_left_early_in_the_tutorial_begins_anew(int step, bool isKept)
    {
        LeaveGame(step);
        Boot();
        Assert.Equal((isKept, isKept), (Level == OldLevel, !SaveMgr.It.IsFirstEnter));
    }

    [Theory]
    [InlineData(true, "存档损坏")]
    [InlineData(false, "启动_存档无备份")]
    public void An_unreadable_save_is_kept_and_the_player_is_told_what_takes_its_place(bool hasCopy, string message)
    {
        LeaveGame();
        foreach (string name in Folder.Names.Where(name => !hasCopy && !name.StartsWith("preferences")).ToList())
            Folder.Delete(name);
        Folder.Write(SaveFile, "{broken"u8.ToArray());
        Launch();
        Answer(message, yes: true);
        PlayUntil(() => Startup.IsPlayable);
        ExpectError("set aside");
        Assert.Equal(hasCopy, Level == OldLevel);
        Assert.Contains(Folder.Names, name => Folder.Read(name).SequenceEqual("{broken"u8));
    }

    [Fact]
    public void The_save_of_a_newer_version_is_left_alone()
    {
        Boot();
        SaveMgr.It.version.Value = "99.0.0";
        Quit();
        var before = Folder.Read(SaveFile);
        Launch();
        Answer("存档版本过新", yes: true);
        Assert.True(Application.HasQuit);
        Assert.Equal(before, Folder.Read(SaveFile));
    }

    [Fact]
    public void A_start_that_fails_half_way_says_so_and_saves_nothing()
    {
        LeaveGame();
        var before = Folder.Read(SaveFile);
        Launch(() => Services.Channel = new ShakyChannel { RefusesRole = true });
        Answer("启动_失败正文", yes: true);
        ExpectError("cannot start");
        Assert.True(Application.HasQuit);
        Assert.Equal(before, Folder.Read(SaveFile));
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(0, 6)]
    [InlineData(0, 12)]
    public void A_backend_that_fails_or_dawdles_only_delays_the_start(int failures, double seconds)
    {
        LeaveGame();
        Boot(() => HttpHelper.Backend = new ShakyBackend(HttpHelper.Backend, failures, seconds));
        Assert.True(Clocks.RealNow > Math.Max(failures, seconds));
        Assert.Equal((OldLevel, true, false), (Level, CloudSave.MayUpload, Dialog.Object.Active));
    }

    [Fact]
    public void When_the_backend_never_answers_the_player_can_go_on_with_this_copy()
    {
        LeaveGame();
        Launch(() => HttpHelper.Backend = new ShakyBackend(HttpHelper.Backend, 0, double.PositiveInfinity));
        Answer("加载_失败正文", yes: true);
        Assert.True(Startup.loadingContent.no_net_txt.Object.IsActiveInTree);
        Picture("no answer");
        Answer("加载_失败正文", yes: false);
        PlayUntil(() => Startup.IsPlayable);
        Assert.Equal((OldLevel, false), (Level, CloudSave.MayUpload));

        SaveMgr.It.mainFactory.FactoryLevel.Value++;
        Restart();
        Assert.Equal(OldLevel + 1, Level);
    }

    [Fact]
    public void A_save_that_cannot_be_opened_is_named_until_it_can()
    {
        LeaveGame();
        var disk = CopyOfFolder();
        Launch(() =>
        {
            PlayerFolder.Files = disk;
            disk.IsLocked = Preferences.Has(SDK_Channel.Consent) && Settings.Get("backend") == "";
        });
        PlayUntil(() => Startup.loadingContent.no_net_txt.Object.IsActiveInTree);
        Assert.Contains(SaveFile, Startup.loadingContent.no_net_txt.Text);
        disk.IsLocked = false;
        PlayUntil(() => Startup.IsPlayable);
        Assert.Equal(OldLevel, Level);
    }

    [Fact]
    public void A_full_disk_is_not_mistaken_for_a_save_that_cannot_be_opened()
    {
        LeaveGame();
        var disk = CopyOfFolder();
        Launch(() =>
        {
            (PlayerFolder.Files, disk.IsFull) = (disk, true);
            // The game in the folder must be set aside for another player, and there is no room for it.
            Settings.Set("channel.user", "another");
        });
        PlayUntil(() => Startup.loadingContent.no_net_txt.Object.IsActiveInTree);
        Assert.DoesNotContain(SaveFile, Startup.loadingContent.no_net_txt.Text);
    }

    [Fact]
    public void A_login_that_keeps_failing_is_tried_calmly_and_then_left_to_the_player()
    {
        var channel = new ShakyChannel { FailingLogins = 4 };
        Launch(() => Services.Channel = channel);
        Play(60, framesPerSecond: 4);
        Assert.Equal(1, channel.FailingLogins);
        Answer("启动_登录正文", yes: true);
        PlayUntil(() => Startup.IsPlayable);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(false, false)]
    public void Closing_or_killing_in_any_frame_of_the_start_neither_costs_nor_gives_anything(bool isNew, bool kill)
    {
        if (!isNew)
            LeaveGame();
        var files = Folder.Names.ToDictionary(name => name, name => Folder.Read(name)!);
        var expected = StartAndLook();
        for (int frames = 0, sinceInited = 0; sinceInited < 4; frames++)
        {
            Folder.Names.Except(files.Keys).ToList().ForEach(Folder.Delete);
            files.ToList().ForEach(file => Folder.Write(file.Key, file.Value));
            Launch();
            Frames(frames);
            sinceInited += Startup.Inited ? 1 : 0;
            if (!kill)
                Quit();
            Assert.Equal(expected, StartAndLook());
        }

        (int, int, int, int) StartAndLook()
        {
            Launch();
            PlayUntil(() => Startup.Inited);
            return (Level, Jewels, Save.guide_index, SaveMgr.It.mainFactory.MachineDatas[21].incomeLevel);
        }
    }

    private void LeaveGame(int step = 3000)
    {
        Boot();
        (SaveMgr.It.mainFactory.FactoryLevel.Value, Save.guide_index) = (OldLevel, step);
        Quit();
    }

    private FailingFolder CopyOfFolder()
    {
        var disk = new FailingFolder();
        foreach (string name in Folder.Names)
            disk.Write(name, Folder.Read(name)!);
        return disk;
    }

    private void Answer(string message, bool yes)
    {
        PlayUntil(() => Dialog.Object.Active);
        Settle();
        Picture(message);
        Assert.Equal(LanguageConfig.Get(message), Dialog.messageT.Text);
        Click(yes ? Dialog.btnYes : Dialog.btnNo);
        Frames(2);
    }

    /// <summary>Fails this many requests, and takes the given seconds for each download after them.</summary>
    private sealed class ShakyBackend(IBackend sound, int failures, double seconds) : IBackend
    {
        public async Task<IBackend.Answer> Send(IBackend.Request request)
        {
            if (failures-- > 0)
                return new("", "503 Service Unavailable");
            if (request.Url.Contains(Endpoints.GetGameData))
                await Wait.Seconds(seconds, Clock.Real);
            return await sound.Send(request);
        }
    }

    private sealed class ShakyChannel : IChannel
    {
        public IChannelListener? Listener { get; set; }

        public int FailingLogins { get; set; }

        public bool RefusesRole { get; init; }

        public void ShowPrivacy() => Listener!.onPrivaceAgree();

        public void Init() => Listener!.onInitSuccess();

        public void Login()
        {
            if (FailingLogins-- > 0)
                Listener!.onLoginFailed("no line");
            else
                Listener!.onLoginSuccess(new("local", ""));
        }

        public void CreateRole(IReadOnlyDictionary<string, string> role)
        {
            if (RefusesRole)
                throw new InvalidOperationException("No roles today.");
        }

        public void Exit() => Listener!.onExitSuccess();

        public void EndGame() => Application.Quit();
    }
}
