using Kelvory.Engine.Drawing;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Panels;
using static Kelvory.Game.Home.Buttons.HomeButtonLook;
using static Kelvory.Game.Rewards.Features.E_unlock;

namespace Kelvory.Game.Tests.Home;

public class HomeButtonTests : HomeTest
{
    /// <summary>Every button: its feature, how it looks while that is closed, and its toast then.</summary>
    private static readonly (string Name, E_unlock Feature, HomeButtonLook Closed, string? Tip)[] Expected =
    [
        ("btnShop", 商城, Hidden, null),
        ("btnInstructor", 经理按钮, Locked, "经理开启条件"),
        ("btnAdDoubleIncome", 双倍收益, Locked, "功能未开启"),
        ("btnBattle", 战斗按钮, Locked, "战斗开启条件"),
        ("btnLandmark", 时代地标, Locked, "地标开启条件"),
        ("btnInstructorBless", 雕像, Locked, "雕像开启条件"),
        ("btnActive", 活动, Locked, "活动开启条件"),
        ("btnSetting", 设置, Hidden, null),
        ("btnStats", 家园概览, Hidden, null),
        ("btnMail", 邮件, Hidden, null),
        ("btnOnlineReward", 在线奖励, Hidden, null),
        ("btnLuckySpin", 转盘, Hidden, null),
        ("btnLimitActive", 限时活动, Hidden, null),
        ("btnIAPPassport", 主线通行证, Hidden, null),
        ("task7Day_btn", 七天任务, Hidden, null),
        ("btn7Day", 签到, Hidden, null),
        ("btnDailyPackage", 每日周礼包, Hidden, null),
        ("btnFreeAd", 去广告, Hidden, null),
        ("task_btn", 主线任务, Hidden, null),
        ("irContent", 主界面收益详情, Hidden, null),
        ("evolutionUI", 时代变迁预告, Hidden, null),
    ];

    private static string NotOpenYet => LanguageConfig.Get("功能未解锁");

    private static Dictionary<E_unlock, myCondition> Conditions =>
        (Dictionary<E_unlock, myCondition>)Unlocks.MyDictionary;

    [Fact]
    public void Each_button_is_hidden_or_locked_until_its_own_feature_opens_and_answers_every_tap()
    {
        Boot();
        foreach (var feature in Expected.Select(row => row.Feature).Append(底部五个按钮可见))
            CloseUntilLevel99(feature);
        Lobby.RefreshView();
        Assert.All(Expected, row => Assert.Equal(Hidden, LookOf(row.Name)));
        Assert.False(Lobby.botton_node.Active);

        Open(底部五个按钮可见, 限时活动_订单积分);
        for (int next = 0; next < Expected.Length; next++)
        {
            Lobby.RefreshView();
            Assert.Equal(
                Expected.Select((row, i) => (row.Name, i < next ? HomeButtonLook.Open : row.Closed)),
                Expected.Select(row => (row.Name, LookOf(row.Name))));
            var (name, feature, _, tip) = Expected[next];
            if (tip != null)
                Assert.Equal(LanguageConfig.Get(tip), Tap(name));

            Open(feature);
            Lobby.RefreshView();
            Assert.Contains(Tap(name), (string[])[NotOpenYet, "a window"]);
        }
    }

    [Fact]
    public void Buttons_follow_the_game_without_a_refresh()
    {
        Boot();
        Open(战斗按钮, 去广告, 七天任务, 邮件, 时代变迁预告);
        Assert.Equal((HomeButtonLook.Open, HomeButtonLook.Open), (LookOf("btnBattle"), LookOf("btnFreeAd")));
        Assert.False(HasRedPoint(Lobby.btnMail));

        SaveMgr.It.adFree.Value = true;
        Base.FactoryLevel.Value = 40;
        Save.Task7DayStartTime = Wall.GetLocalNow().Date.AddDays(-15);
        Save.mails.Add(new() { read = true });
        HomeContent.s_need_flushRed_soon = true;
        Frames(1);
        Assert.True(HasRedPoint(Lobby.btnMail));
        Assert.Equal("86.2%", Lobby.evolutionUI.progressT.Text);

        Play(6, framesPerSecond: 20);
        Assert.Equal((Hidden, Hidden), (LookOf("btnFreeAd"), LookOf("task7Day_btn")));
        int waiting = Unlocks.WaitingCount;
        Base.EvolutionLv.Value = EraProgress.MaxEvoLevel;
        Lobby.RefreshView();
        Assert.Equal((Hidden, waiting), (LookOf("evolutionUI"), Unlocks.WaitingCount));
    }

    [Fact]
    public void The_seven_days_begin_when_their_feature_opens_and_the_pass_shines_until_it_is_tapped()
    {
        Boot();
        Assert.Equal(DateTime.MinValue, Save.Task7DayStartTime);
        Open(七天任务, 主线通行证);
        var begun = Save.Task7DayStartTime;
        Assert.Equal(Wall.GetLocalNow().Date, begun.Date);

        var light = Lobby.btnIAPPassport.Object.FindBelow("bg_circle_light")!;
        Assert.True(light.Active);
        Tap("btnIAPPassport");
        Assert.False(light.Active);

        Restart(TimeSpan.FromMinutes(2));
        Assert.Equal(begun, Save.Task7DayStartTime);
    }

    [Fact]
    public void A_finger_finds_the_buttons_of_the_home_screen()
    {
        Boot();
        var registry = GameApp.GetUtility<BtnUtility>();

        Assert.Equal(PlaceOf(Lobby.btnBattle), registry.GetBtnPosByClickAction(BtnUtility.E_btn.战斗按钮));
        Assert.Equal("HomeContent(Clone)", registry.GetPanelNameByClickAction(BtnUtility.E_btn.战斗按钮));
        Assert.Null(registry.GetBtnPosByClickAction(BtnUtility.E_btn.开始战斗));
    }

    private static void CloseUntilLevel99(E_unlock feature)
    {
        Save.unlock_hash.Remove(feature);
        Conditions[feature] = myCondition.Of(new() { Key = $"{feature}", condition1 = "家园星级", param1 = 99 })!.Value;
    }

    private static Button Named(string name) => Lobby.Object.AllBelow<Button>().First(one => one.Object.Name == name);

    private static bool HasRedPoint(Button button) => button.Object.Find("RedPoint")?.Get<CanvasGroup>()?.Alpha > 0;

    /// <summary>Read from the screen. A button is grey exactly while it bears the padlock.</summary>
    private static HomeButtonLook LookOf(string name)
    {
        var button = Named(name).Object;
        if (!button.IsActiveInTree)
            return Hidden;
        bool isLocked = button.Find("lockTag")?.Active == true;
        Assert.Equal(isLocked, button.AllBelow<Image>().Exists(image => image.Look == Look.Grey));
        return isLocked ? Locked : HomeButtonLook.Open;
    }

    /// <returns>The text of the toast, or "a window", which is closed again.</returns>
    private string? Tap(string name)
    {
        Frames(1);
        Click(Named(name));
        Settle();
        string? answer = OnTop<HomeContent>() == null ? "a window" : Toast;
        // A window may leave a reward popup behind.
        for (int round = 0; round < 2; round++)
        {
            UIPanelStack.It.ClosePopPanelExceptConstView();
            Play(1.6, framesPerSecond: 5);
        }

        return answer;
    }
}
