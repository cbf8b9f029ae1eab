using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Areas.Stations;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Home.Overview;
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
/// The window that stays open under all others while the player is on the home map. It holds the way into every feature
/// and draws each of these buttons as its <see cref="HomeButton"/> says.
/// </summary>
public sealed partial class HomeContent : UIPanelModule, IConstView, ITargets, IGuideTargets
{
    /// <summary>Where stars fly to. The button that the player sees there belongs to the status bar.</summary>
    public Button starBtn = null!;

    public Button btnShop = null!;
    public Button btnInstructor = null!;
    public Button btnAdDoubleIncome = null!;
    public Button btnBattle = null!;
    public Button btnLandmark = null!;
    public Button btnInstructorBless = null!;
    public Button btnActive = null!;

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

    /// <summary>The bottom bar. It is gone while it has no button to show.</summary>
    public SceneObject botton_node = null!;

    // Hidden until the controller of their feature shows them.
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

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Until the player has some, or a use for it, its counter would only be a riddle.</summary>
    private static bool KnowsOre => Startup.Inited
        && (Unlocks.CheckForceOpen(E_unlock.时代地标) || SaveMgr.It.InventoryCtrl.GetCountByID(Const.MineID) > 0);

    public override void OnInit()
    {
        buttons = HomeButton.CreateAll(this);
        Life.Listen<Action<double, double>>(
            one => IncomeUtil.OnIncomeChange += one, one => IncomeUtil.OnIncomeChange -= one, ShowIncomeChangeUIPop);
        WobbleDoubleIncome().Forget();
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
        EventManager.instance.Raise(new Event_StatusBarLimitShow(
            KnowsOre ? [Const.MineKey, Const.Coinkey, Const.Jewelkey] : [Const.Coinkey, Const.Jewelkey]));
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
        evolutionUI.Refresh();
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
        foreach (var feature in buttons.Select(button => button.Feature).OfType<E_unlock>())
            Unlocks.Registor(feature, RefreshButtons);
        Unlocks.Registor(E_unlock.底部五个按钮可见, RefreshButtons);
        SaveMgr.It.mainFactory.FactoryLevel.AddListener(RefreshButtons, false, Life);
    }

    /// <summary>The time of the seven-day event is over.</summary>
    public sealed class Event_task7day_end : BaseEvent;

    /// <summary>The present era, and a bar that fills towards the next.</summary>
    [Record]
    public sealed class EvolutionButtonUI
    {
        [Node(".")] public Button btn = null!;
        public Image icon = null!;
        public Image progressImg = null!;
        public Label evoT = null!;
        public Label progressT = null!;

        public void Refresh()
        {
            if (!btn.Object.Active)
                return;
            int era = SaveMgr.It.mainFactory.EvolutionLv.Value;
            float share = EraProgress.Share;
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
