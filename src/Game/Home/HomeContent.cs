using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Home.Overview;
using Kelvory.Game.Home.Popups;
using Kelvory.Game.Home.Profile;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.JewelJar;
using Kelvory.Game.Ui.Status;
using static Kelvory.Game.Progression.Tutorial.E_click_action;
using static Kelvory.Game.Rewards.BtnUtility;

namespace Kelvory.Game.Home;

/// <summary>
/// The home screen: the window that stays open under all others while the player is on the map. It has a button for
/// every feature, and draws each as its <see cref="HomeButton"/> says.
/// </summary>
public sealed class HomeContent : UIPanelModule, IConstView, ITargets, IGuideTargets
{
    /// <summary>The target of flying stars. The button that is visible there belongs to the status bar.</summary>
    public Button starBtn = null!;

    public Button btnShop = null!;
    public Button btnInstructor = null!;
    public Button btnAdDoubleIncome = null!;
    public Button btnBattle = null!;
    public Button btnLandmark = null!;
    public Button btnInstructorBless = null!;
    public Button btnActive = null!;

    [Node("botton_node/btnAdDoubleIncome/normal")] public SceneObject ADIncomex2_normal_node = null!;
    public SceneObject ADIncomex2_time_node = null!;
    public Label ADIncomex2_time_left_txt = null!;
    public SceneObject ADIncomex2_effect = null!;
    public Image adincomex2_icon = null!;

    public Button btnSetting = null!;
    public Button btnStats = null!;
    public Button btnMail = null!;
    public SceneObject mail_icon = null!;
    public OnlineRewardButtonUI btnOnlineReward = new();
    public Button btnLuckySpin = null!;
    public Button btnLimitActive = null!;
    public Button btnIAPPassport = null!;
    public SceneObject bg_circle_light = null!;

    public Button task7Day_btn = null!;
    public Button btn7Day = null!;
    public Button btnDailyPackage = null!;
    public Button btnFreeAd = null!;

    public Button task_btn = null!;
    public EvolutionButtonUI evolutionUI = new();
    public IncomeRadioContent irContent = new();

    /// <summary>The bottom bar. It is hidden while it has no button to show.</summary>
    public SceneObject botton_node = null!;

    public Button btnIAPReward = null!;
    public Label btnIAPRewardT = null!;
    public Button btnNewplayerPackage = null!;
    public Label btnNewplayerTimerT = null!;
    public Button btnInstructorPackage = null!;
    public Button btnChainPackage = null!;
    public Button btnVip = null!;
    public IndentJewelActiveButtonUI IndentJewelUI = null!;
    public Button btnPlanTips = null!;
    public TrainingLazyCtrl.LazyButtonUI lazyUI = new();

    private List<HomeButton> buttons = [];
    private IncomeChangePop? incomeChangePop;

    /// <summary>The second of the game clock in which the buttons were last drawn.</summary>
    private long drawnAt;

    static HomeContent() => Loop.Restarted += static () => s_need_flushRed_soon = false;

    /// <summary>Requests a refresh of the red points in the next frame; otherwise it may take a second.</summary>
    public static bool s_need_flushRed_soon { get; set; }

    /// <summary>The rules of the buttons.</summary>
    public IReadOnlyList<HomeButton> Buttons => buttons;

    public IEnumerable<(E_btn Type, IPlaced? Button)> Targets =>
    [
        (E_btn.任务追踪, task_btn), (E_btn.双倍收益, btnAdDoubleIncome), (E_btn.战斗按钮, btnBattle),
        (E_btn.经理按钮, btnInstructor), (E_btn.时代地标按钮, btnLandmark),
    ];

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(按钮_打开经理, btnInstructor), new(按钮_打开战斗, btnBattle), new(按钮_打开时代变迁, evolutionUI.btn),
        new(打开_任务, task_btn), new(按钮_打开商城, btnShop), new(按钮_主页偷懒图标, lazyUI.btn),
        new(按钮_打开双倍收益, btnAdDoubleIncome), new(按钮_打开副本, btnActive),
        new(按钮_打开雕像, btnInstructorBless), new(按钮_主页_限时活动, btnLimitActive),
    ];

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    /// <summary>The ore counter is hidden until the player has ore or a use for it.</summary>
    private static bool KnowsOre => Startup.Inited
        && (Unlocks.CheckForceOpen(E_unlock.时代地标) || SaveMgr.It.InventoryCtrl.GetCountByID(Const.MineID) > 0);

    public override void OnInit()
    {
        buttons = HomeButton.CreateAll(this);
        Life.Listen<Action<double, double>>(
            one => IncomeUtil.OnIncomeChange += one, one => IncomeUtil.OnIncomeChange -= one, ShowIncomeChangeUIPop);
        WatchWhenStarted().Forget();
    }

    public override void OnOpen()
    {
        Object.MoveToBack();
        UIManager.It.statusBar.Object.Active = true;
    }

    public override void OnClose() => UIManager.It.statusBar.Object.Active = false;

    public override void RefreshView()
    {
        RefreshButtons();
        ShowCounters(KnowsOre ? [Const.MineKey, Const.Coinkey, Const.Jewelkey] : [Const.Coinkey, Const.Jewelkey]);
        EventManager.instance.Raise(new Event_HideStatusBarAddButton { isHide = false });
    }

    /// <summary>Shows, locks or hides each button as its rules say, with its red point.</summary>
    public void DrawButtons()
    {
        // Before that the unlock table may not have been read.
        if (!Startup.Inited || IsDestroyed)
            return;
        s_need_flushRed_soon = false;
        foreach (var button in buttons)
            HomeButtonPainter.Draw(button);
        botton_node.Active = HasVisibleChild(botton_node);
    }

    /// <summary>Announces an upgrade that has finished, if the player is looking at the map.</summary>
    public void ShowUpgradeMassage(Sprite? icon, string title, string desc)
    {
        if (UIPanelStack.It.Top() == Panel)
            UIManager.It.Res.GetPrefab<TrainingUpgradeFinishMessage>()?.Copy(Object).Show(icon, title, desc);
    }

    /// <summary>Shows how the income per minute has changed, unless a full-screen window hides the map.</summary>
    public void ShowIncomeChangeUIPop(double current, double last)
    {
        irContent.Refresh();
        if (!Startup.Inited || !Unlocks.CheckForceOpen(E_unlock.收入提升UI) || UIPanelStack.It.HasFullScreenWindow)
            return;

        var ui = UIManager.It;
        incomeChangePop ??= ui.Res.GetPrefab<IncomeChangePop>()?.Copy(ui.GetLayerRoot(UILayer.front));
        incomeChangePop?.Show(current, last);
    }

    protected override void OnUpdate()
    {
        if (!Startup.Inited || (drawnAt == Time.Ticks && !s_need_flushRed_soon))
            return;
        drawnAt = Time.Ticks;
        DrawButtons();
    }

    private static bool HasVisibleChild(SceneObject node)
    {
        for (int i = 0; i < node.Children.Count; i++)
        {
            if (node.Children[i].Active)
                return true;
        }

        return false;
    }

    private void RefreshButtons()
    {
        if (!Startup.Inited || IsDestroyed)
            return;
        DrawButtons();
        UIManager.It.headImg.Sprite = HeadUICtrl.Current();
        irContent.Refresh();
    }

    private async Task WatchWhenStarted()
    {
        botton_node.Active = false;
        foreach (var button in buttons)
            button.Button.Object.Active = false;
        await Wait.Until(static () => Startup.Inited, Life);
        foreach (var button in buttons)
            Failures.Catch(button.OnStarted);
        RefreshView();
        foreach (var button in buttons)
            Unlocks.Registor(button.Feature, RefreshButtons);
        Unlocks.Registor(E_unlock.底部五个按钮可见, RefreshButtons);
        SaveMgr.It.mainFactory.FactoryLevel.AddListener(RefreshButtons, false, Life);
    }

    /// <summary>The seven-day event has ended.</summary>
    public sealed class Event_task7day_end : BaseEvent;

    /// <summary>The current era, and a bar that fills towards the next.</summary>
    [Record]
    public sealed class EvolutionButtonUI
    {
        [Node(".")] public Button btn = null!;
        public Image icon = null!;
        public Image progressImg = null!;
        public Label evoT = null!;
        public Label progressT = null!;

        private readonly Shown<(int Era, float Share)> shown = new();

        public void Refresh()
        {
            var (era, share) = (EraProgress.Era, EraProgress.Share);
            if (!shown.Changes((era, share)))
                return;
            evoT.Text = GameApp.GetUtility<UIUtility>().GetShidaiName(era);
            icon.Sprite = GameApp.SendQuery(new EvoHeadSprite(era));
            progressImg.Sprite = SpriteHelper.GetSprite(share >= 1 ? "progress_fg_yellow" : "progress_fg_green");
            progressImg.FillAmount = share;
            progressT.Text = $"{share * 100:F1}%";
        }
    }

    [Record]
    public sealed class OnlineRewardButtonUI
    {
        [Node(".")] public Button btn = null!;
        public Label titleT = null!;
        public Label timerT = null!;
    }

    /// <summary>By how much all boosts together multiply the income.</summary>
    [Record]
    public sealed class IncomeRadioContent
    {
        [Node(".")] public Button btnDetail = null!;
        public Label totalIncomeT = null!;

        public void Refresh()
        {
            if (btnDetail.Object.Active)
                totalIncomeT.Text = $"x{IncomeSources.Factor:f1}";
        }
    }
}
