/*
 * Lists the home screen's buttons, each with the feature that unlocks it and, where needed,
 * further conditions, a red point and a tip. The table is static and built once, so a row holds no
 * button but a function that picks it from the home screen it is given. Conditions and red points
 * are functions too: they read the save at each call, where a plain value would freeze at the
 * first use of this class. The era button's Share looks up the row of the following era, and
 * HasNextEra limits that to levels below 4.
 */
using Kelvory.Game.Home.Options;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using static Kelvory.Game.Rewards.Features.E_unlock;

namespace Kelvory.Game.Home.Buttons;

/// <summary>The table of the home screen's buttons; docs/home.md says how a new feature gets a row.</summary>
public static class HomeButtons
{
    /// <summary>Buttons that a feature's own controller shows and hides are not in here.</summary>
    public static IReadOnlyList<HomeButton> All { get; } =
    [
        // The bottom bar.
        new(home => home.btnShop, 商城) { ClosedTip = "商城开启条件" },
        new(home => home.btnInstructor, 经理按钮) { WaitsInBar = true, ClosedTip = "经理开启条件" },
        new(home => home.btnAdDoubleIncome, 双倍收益)
        {
            WaitsInBar = true, ClosedTip = "功能未开启", RedPoint = HomeRedPoints.Ad2IncomeRedPoint,
        },
        new(home => home.btnBattle, 战斗按钮)
        {
            WaitsInBar = true, ClosedTip = "战斗开启条件", RedPoint = HomeRedPoints.BattleRedPoint,
        },
        new(home => home.btnLandmark, 时代地标) { WaitsInBar = true, ClosedTip = "地标开启条件" },
        new(home => home.btnInstructorBless, 雕像) { WaitsInBar = true, ClosedTip = "雕像开启条件" },
        new(home => home.btnActive, 活动) { WaitsInBar = true, ClosedTip = "活动开启条件" },

        // The right edge.
        new(home => home.btnSetting, 设置) { Enter = () => UIManager.It.Open<SettingContent>() },
        new(home => home.btnStats, 家园概览),
        new(home => home.btnMail, 邮件) { RedPoint = HomeRedPoints.MailCheckRedPoint },
        new(home => home.btnOnlineReward.btn, 在线奖励),
        new(home => home.btnLuckySpin, 转盘),
        new(home => home.btnLimitActive, 限时活动),
        new(home => home.btnIAPPassport, 主线通行证)
        {
            While = () => Unlocks.CheckActiveInOpenTime(UnlockUtility.E_activeOpenType.passport, out _),
        },

        // The left edge.
        new(home => home.task7Day_btn, 七天任务) { While = () => !Unlocks.IsSevenDayEventOver },
        new(home => home.btn7Day, 签到),
        new(home => home.btnDailyPackage, 每日周礼包) { RedPoint = HomeRedPoints.DailyPackageRedPoint },
        new(home => home.btnFreeAd, 去广告) { While = () => !SaveMgr.It.adFree.Value },

        // Over the map.
        new(home => home.task_btn, 主线任务),
        new(home => home.irContent.btnDetail, 主界面收益详情),
        new(home => home.evolutionUI.btn, 时代变迁预告)
        {
            While = () => EraProgress.HasNextEra, RedPoint = () => EraProgress.Share >= 1,
        },
    ];

    /// <summary>
    /// Looked up when a row's condition runs, not while the table is being built, so creating the
    /// table does not need the utility yet.
    /// </summary>
    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();
}
