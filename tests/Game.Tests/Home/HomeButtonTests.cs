/*
 * Checks the buttons of the home screen: when they are hidden, locked or open, what they lead to,
 * and when their red points and countdowns show. A test boots the home screen, opens features or
 * changes the save, and then reads the result from the scene through LookOf, HasRedPoint and Tap.
 * Expected holds the feature, toast and window of the tested buttons and drives the test that
 * opens them one after another. CloseUntilLevel99 first gives those features a condition that is
 * out of reach, so that the test alone decides when they open.
 */
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Activities.DoubleIncome;
using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Activities.LuckySpin;
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Config;
using Kelvory.Game.Core;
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
    /// <summary>Each button's feature, its toast if it waits locked in the bar, and what it opens.</summary>
    private static readonly (string Name, E_unlock Feature, string? Tip, string Opens)[] Expected =
    [
        ("btnShop", 商城, null, "back/Panel_Shop"),
        ("btnInstructor", 经理按钮, "经理开启条件", "middle/InstrtuctorContent"),
        ("btnAdDoubleIncome", 双倍收益, "功能未开启", "middle/ADIncomex2"),
        ("btnBattle", 战斗按钮, "战斗开启条件", "middle/Battle_map_world"),
        ("btnLandmark", 时代地标, "地标开启条件", "middle/AreaLandmarkUnlockContent"),
        ("btnInstructorBless", 雕像, "雕像开启条件", "middle/InstructorBlessContent"),
        ("btnActive", 活动, "活动开启条件", "middle/ActiveListContent"),
        ("btnSetting", 设置, null, "middle/SettingContent"),
        ("btnStats", 家园概览, null, "front/FactoryStatsContent"),
        ("btnMail", 邮件, null, "middle/MailView"),
        ("btnOnlineReward", 在线奖励, null, "front/OnlineRewardContent"),
        ("btnLuckySpin", 转盘, null, "front/LuckySpinContent"),
        ("btnLimitActive", 限时活动, null, "middle/LimitActiveListContent"),
        ("btnIAPPassport", 主线通行证, null, "back/PassportView"),
        ("task7Day_btn", 七天任务, null, "back/Task7DaySelectPanel"),
        ("btn7Day", 签到, null, "front/Daily7DayContent"),
        ("btnDailyPackage", 每日周礼包, null, "front/DailyPackgeContent"),
        ("btnFreeAd", 去广告, null, "front/NoAdContent"),
        ("task_btn", 主线任务, null, "middle/TaskSelectPanel"),
        ("irContent", 主界面收益详情, null, "middle/FactoryIncomeDetailContent"),
        ("evolutionUI", 时代变迁预告, null, "front/EvolutionLevelContentNew"),
        ("IndentMiniContent", 订单按钮, null, "middle/IndentCenterContent"),
        ("btnVip", Vip, null, "front/VIPContent"),
    ];

    /// <summary>
    /// The cast gives write access to the conditions, so that a test can replace a single one.
    /// </summary>
    private static Dictionary<E_unlock, myCondition> Conditions =>
        (Dictionary<E_unlock, myCondition>)Unlocks.MyDictionary;

    [Fact]
    public void Each_button_is_hidden_or_locked_until_its_own_feature_opens_and_then_opens_its_window()
    {
        Boot();
        // The feature that shows the bottom bar is closed as well, because it has no row in the
        // table.
        foreach (var feature in Expected.Select(row => row.Feature).Append(底部五个按钮可见))
            CloseUntilLevel99(feature);
        Lobby.RefreshView();
        Assert.All(Expected, row => Assert.Equal(Hidden, LookOf(row.Name)));
        Assert.False(Lobby.botton_node.Active);

        Open(底部五个按钮可见, 限时活动_订单积分);
        // At the start of a round, the rows before next are open and the rest are closed. With
        // next = 1 the shop is open, btnInstructor is locked because it has a toast, and
        // btnSetting is hidden because it has none. Comparing all rows in each round shows that a
        // feature opens its own button and no other.
        for (int next = 0; next < Expected.Length; next++)
        {
            Lobby.RefreshView();
            Assert.Equal(
                Expected.Select((row, i) => (row.Name, i < next ? HomeButtonLook.Open : Closed(row.Tip))),
                Expected.Select(row => (row.Name, LookOf(row.Name))));
            var (name, feature, tip, opens) = Expected[next];
            // A locked button answers a tap with its toast. The 99 in it is the level that
            // CloseUntilLevel99 demands.
            if (tip != null)
                Assert.Equal(LanguageConfig.Format(tip, 99), Tap(name));

            Open(feature);
            Lobby.RefreshView();
            // Tap also closes the window again, so the next round starts from the home screen.
            Assert.Equal(opens, Tap(name));
        }

        static HomeButtonLook Closed(string? tip) => tip == null ? Hidden : Locked;
    }

    [Fact]
    public void Each_red_point_comes_with_its_own_cause_within_a_second()
    {
        Boot();
        Open(邮件, 双倍收益, 战斗按钮, 引导_战斗, 时代地标, 转盘, 在线奖励, 限时活动, 限时活动_订单积分);
        var (items, today) = (SaveMgr.It.InventoryCtrl, SaveMgr.It.dailyStats);
        var contest = GameApp.GetSystem<IndentActiveSystem>();
        // The free spin counts as used, and the loop below buys the contest's packages. Otherwise
        // these could light a red point before the cause in the row does.
        today.Add("LuckySpin_use_daily_free");
        foreach (var package in TableManager.It.table.IndentActive_Package)
            contest.BuyPackage(package.ID);
        (Button Button, Action Cause)[] rows =
        [
            (Lobby.btnMail, () => Save.mails.Add(new() { getAward = true })),
            (Lobby.btnAdDoubleIncome, () => Save.ADIncomex2_seeAdtimes = DoubleIncomeRules.Rule.BoxNeedTimes),
            (Lobby.btnBattle, () => (Save.battle_map_index, Save.battle_idle_startTime) = (2, 1)),
            (Lobby.btnLandmark, () => items.AppendByID(Const.MineID, 1000)),
            (Lobby.btnLuckySpin, () => items.AppendByID(LuckySpinCtrl.costID, 1)),
            (Lobby.btnLimitActive, () => contest.AddMyScore(1000)),
            (Lobby.btnOnlineReward.btn, () => today.Add("online_time", 3600)),
        ];

        // Causes are not undone, so after the row at index exactly the points from 0 to index must
        // be lit. A point that lights too early fails the check, and so does one that goes out.
        foreach (var (index, row) in rows.Index())
        {
            row.Cause();
            // Eleven frames of a tenth of a second, just over the one second within which a point
            // must appear.
            Play(1.1, framesPerSecond: 10);
            Assert.Equal(
                rows.Select((one, i) => (one.Button.Object.Name, i <= index)),
                rows.Select(one => (one.Button.Object.Name, HasRedPoint(one.Button))));
        }
    }

    [Fact]
    public void Countdowns_run_on_the_buttons_of_the_double_income_and_of_the_gifts_for_time()
    {
        Boot();
        Open(双倍收益, 在线奖励);
        // The end is 3 seconds away: after 1.1 s the countdown still runs, and after the further 3
        // s below, 4.1 in all, it is over.
        Save.ADIncomex2EndTime = Time.Ticks + 3;
        SaveMgr.It.dailyStats.Set("online_reward_time", 5000);
        Play(1.1, framesPerSecond: 10);
        Assert.Equal((false, true), (Lobby.ADIncomex2_normal_node.Active, Lobby.ADIncomex2_time_node.Active));
        Assert.Equal(Time.TimeStringWithIcon(Save.ADIncomex2EndTime - Time.Ticks), Lobby.ADIncomex2_time_left_txt.Text);
        Assert.Equal(Time.TimeString(3600), Lobby.btnOnlineReward.timerT.Text);

        // The time online now exceeds the 5000 set above, so the timer gives way to the text for a
        // gift that can be collected.
        SaveMgr.It.dailyStats.Add("online_time", 6000);
        Play(3, framesPerSecond: 10);
        Assert.Equal((true, false), (Lobby.ADIncomex2_normal_node.Active, Lobby.ADIncomex2_time_node.Active));
        Assert.Equal("<color=#46ff2d>可领取</color>", Lobby.btnOnlineReward.timerT.Text, ignoreCase: true);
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
        // A start 15 days ago puts the seven days well in the past, so their button has to
        // disappear.
        Save.Task7DayStartTime = Wall.GetLocalNow().Date.AddDays(-15);
        Save.mails.Add(new() { read = true });
        // The flag asks for the red points to be refreshed soon. One frame is then enough, where
        // the other test allows a second.
        HomeContent.s_need_flushRed_soon = true;
        Frames(1);
        Assert.True(HasRedPoint(Lobby.btnMail));
        Assert.Equal("86.2%", Lobby.evolutionUI.progressT.Text);

        // RefreshView is deliberately not called: the buttons must disappear by themselves within
        // these 6 seconds.
        Play(6, framesPerSecond: 20);
        Assert.Equal((Hidden, Hidden), (LookOf("btnFreeAd"), LookOf("task7Day_btn")));
        // In the last era the preview button has nothing left to announce. It must hide without
        // adding to the conditions that Unlocks waits for, hence the count before and after.
        int waiting = Unlocks.WaitingCount;
        Base.EvolutionLv.Value = EraProgress.MaxEvoLevel;
        Lobby.RefreshView();
        Assert.Equal((Hidden, waiting), (LookOf("evolutionUI"), Unlocks.WaitingCount));
    }

    [Fact]
    public void The_seven_days_begin_when_their_feature_opens_and_the_pass_shines_until_it_is_tapped()
    {
        Boot();
        // MinValue means that the seven days have not begun; opening the feature writes the start
        // into the save.
        Assert.Equal(DateTime.MinValue, Save.Task7DayStartTime);
        Open(七天任务, 主线通行证);
        var begun = Save.Task7DayStartTime;
        Assert.Equal(Wall.GetLocalNow().Date, begun.Date);

        var light = Lobby.btnIAPPassport.Object.FindBelow("bg_circle_light")!;
        Assert.True(light.Active);
        Tap("btnIAPPassport");
        Assert.False(light.Active);

        // Two minutes later the feature is already open. The restart must keep the stored start
        // and not begin the seven days anew.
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
        // This button is not on the home screen, so the registry has no place for it and answers
        // null.
        Assert.Null(registry.GetBtnPosByClickAction(BtnUtility.E_btn.开始战斗));
    }

    private static void CloseUntilLevel99(E_unlock feature)
    {
        // Features already opened are remembered in the save, so the entry has to go before the
        // new condition can count.
        Save.unlock_hash.Remove(feature);
        Conditions[feature] = myCondition.Of(new() { Key = $"{feature}", condition1 = "家园星级", param1 = 99 })!.Value;
    }

    /// <summary>
    /// Finds hidden buttons too, which LookOf depends on, and throws if no button has the name.
    /// </summary>
    private static Button Named(string name) => Lobby.Object.AllBelow<Button>().First(one => one.Object.Name == name);

    /// <summary>
    /// A button without a RedPoint, or whose RedPoint has no CanvasGroup, yields null, and null
    /// &gt; 0 is false.
    /// </summary>
    private static bool HasRedPoint(Button button) => button.Object.Find("RedPoint")?.Get<CanvasGroup>()?.Alpha > 0;

    /// <summary>Read from the screen. A button is grey exactly while it shows the padlock.</summary>
    private static HomeButtonLook LookOf(string name)
    {
        var button = Named(name).Object;
        // A button also counts as hidden when a parent is switched off, as with those in the
        // bottom bar.
        if (!button.IsActiveInTree)
            return Hidden;
        bool isLocked = button.Find("lockTag")?.Active == true;
        // Checked on each call for a visible button, so any test that asks for a look also checks
        // that grey and padlock agree.
        Assert.Equal(isLocked, button.AllBelow<Image>().Exists(image => image.Look == Look.Grey));
        return isLocked ? Locked : HomeButtonLook.Open;
    }

    /// <returns>The text of the toast, or the layer and the logic of the window, which is closed again.</returns>
    private string? Tap(string name)
    {
        Frames(1);
        Click(Named(name));
        Settle();
        var top = UIPanelStack.It.Top()!.Object;
        var logic = top.Get<UIPanelModule>()!;
        // If the home screen is still on top, the tap opened no window and the toast is the
        // answer. Otherwise the answer is built like "back/Panel_Shop", from the parent's name and
        // the type of the window's logic.
        string? answer = logic is HomeContent ? Toast : $"{top.Parent!.Name}/{logic.GetType().Name}";
        // A window may leave a reward popup behind.
        for (int round = 0; round < 2; round++)
        {
            UIPanelStack.It.ClosePopPanelExceptConstView();
            Play(1.6, framesPerSecond: 5);
        }

        return answer;
    }
}
