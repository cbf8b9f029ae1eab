using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Status;
using static Kelvory.Game.Rewards.BtnUtility;

namespace Kelvory.Game.Home;

/// <summary>
/// The window that stays open under all others while the player is on the home map. It holds the way into every feature
/// and draws each of these buttons as <see cref="HomeButtons"/> says.
/// </summary>
public sealed partial class HomeContent : UIPanelModule, IConstView, ITargets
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
    public OnlineRewardButtonUI btnOnlineReward = new();
    public Button btnLuckySpin = null!;
    public Button btnLimitActive = null!;
    public Button btnIAPPassport = null!;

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
    public Button btnPlanTips = null!;

    public IEnumerable<(E_btn Type, IPlaced? Button)> Targets =>
    [
        (E_btn.任务追踪, task_btn), (E_btn.双倍收益, btnAdDoubleIncome), (E_btn.战斗按钮, btnBattle),
        (E_btn.经理按钮, btnInstructor), (E_btn.时代地标按钮, btnLandmark),
    ];

    private static UnlockUtility Unlocks => GameApp.GetUtility<UnlockUtility>();

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Until the player has some, or a use for it, its counter would only be a riddle.</summary>
    private static bool KnowsOre => Startup.Inited
        && (Unlocks.CheckForceOpen(E_unlock.时代地标) || SaveMgr.It.InventoryCtrl.GetCountByID(Const.MineID) > 0);

    public override void OnInit()
    {
        foreach (var row in HomeButtons.All)
            row.Of(this).Clicked += row.Tap;
        btnIAPPassport.Clicked += NoticePassport;
        IncomeUtil.OnIncomeChange += ShowIncomeChangeUIPop;
        Life.OnEnd(() => IncomeUtil.OnIncomeChange -= ShowIncomeChangeUIPop);
        StartMotions();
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
        DrawButtons();
        EventManager.instance.Raise(new Event_StatusBarLimitShow(
            KnowsOre ? [Const.MineKey, Const.Coinkey, Const.Jewelkey] : [Const.Coinkey, Const.Jewelkey]));
        EventManager.instance.Raise(new Event_HideStatusBarAddButton { isHide = false });
    }

    private static void Draw(Button button, HomeButtonLook look)
    {
        button.Object.Active = look != HomeButtonLook.Hidden;
        if (button.Object.Find("lockTag") is not { } lockTag)
            return;
        UIManager.It.SetIsGray(button.Object.Find("normal")!, look == HomeButtonLook.Locked);
        lockTag.Active = look == HomeButtonLook.Locked;
        button.Object.Find("plate")?.Active = look == HomeButtonLook.Open;
    }

    /// <summary>After the start-up, whatever can change the look of a button has them drawn anew.</summary>
    private async Task WatchWhenStarted()
    {
        DrawNoButtons();
        await Wait.Until(static () => Startup.Inited, Life);
        RefreshView();
        foreach (var row in HomeButtons.All)
            Unlocks.Registor(row.Feature, DrawButtons);
        Unlocks.Registor(E_unlock.底部五个按钮可见, DrawButtons);
        Unlocks.Registor(E_unlock.七天任务, GameApp.GetSystem<TaskSystem>().StartTask7Day);
        Unlocks.RegistorWhen(UnlockUtility.E_activeOpenType.passport, DrawButtons, DrawButtons, Life);
        SaveMgr.It.adFree.AddListener(DrawButtons, false, Life);
        SaveMgr.It.mainFactory.FactoryLevel.AddListener(DrawButtons, false, Life);
        EventManager.instance.AddListener<Event_task7day_end>(_ => task7Day_btn.Object.Active = false, Life);
    }

    private void DrawNoButtons()
    {
        botton_node.Active = false;
        foreach (var row in HomeButtons.All)
            row.Of(this).Object.Active = false;
    }

    private void DrawButtons()
    {
        // Before that the unlock table may not have been read.
        if (!Startup.Inited || IsDestroyed)
            return;
        foreach (var row in HomeButtons.All)
            Draw(row.Of(this), row.Look);
        botton_node.Active = botton_node.Children.Any(button => button.Active);
        evolutionUI.Refresh();
        irContent.Refresh();
        _flushPassportLight();
        DrawRedPoints();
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
            icon.Sprite = SpriteHelper.GetSprite($"evo{era}");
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
            if (!btnDetail.Object.Active)
                return;
            double plain = IncomeUtil.GetAllMachineIncome_PerMin(SaveMgr.It.mainFactory, calc_boost: false);
            double boosted = IncomeUtil.GetAllMachineIncome_PerMin(SaveMgr.It.mainFactory, calc_boost: true);
            totalIncomeT.Text = $"x{(plain > 0 ? boosted / plain : 1):f1}";
        }
    }
}
