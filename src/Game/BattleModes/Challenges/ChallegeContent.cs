using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using static Kelvory.Game.BattleModes.Challenges.ChallegeSystem;

namespace Kelvory.Game.BattleModes.Challenges;

/// <summary>The window of a challenge dungeon: one level with its rewards, to fight or to sweep.</summary>
public sealed class ChallegeContent : BattleModeWindow, IGuideTargets, ISample
{
    /// <summary>The battle's window takes at most this long to come up.</summary>
    private const float StartSeconds = 1;

    public Label titleT = null!;
    public Image previewImg = null!;
    public Label lvT = null!;
    public Label powerT = null!;
    public ItemListView rewardList = null!;
    public Image costImg = null!;
    public Label costCountT = null!;

    /// <summary>The sweep.</summary>
    public FuncButton btnSaodang = null!;

    public FuncButton btnChallege = null!;
    public Label dontChallegeTips = null!;
    public RewardAdsButton adChallege = null!;
    public Label adChallegeTipsT = null!;
    public Button btnHelp = null!;
    public Button btnLast = null!;
    public Button btnNext = null!;

    public ChallegeType challegeType { get; private set; } = ChallegeType.Type1;

    /// <summary>The level on view; one beyond the last when all are cleared.</summary>
    public int showLv { get; private set; } = 1;

    public IEnumerable<GuideTarget> GuideTargets =>
        [new(E_click_action.按钮_副本1开始挑战, btnChallege.button), new(E_click_action.按钮_关闭副本1, Panel.ExitBtns[0])];

    private static ChallegeSystem Challenges => GameApp.GetSystem<ChallegeSystem>();

    private int CurrentLv => Challenges.GetData(challegeType).CurrentLv;

    /// <param name="level">Null when all levels are cleared.</param>
    public static string NameOf(Active_ChallegeLevel? level) =>
        level == null ? "Max" : LanguageConfig.Format("关卡", level.Lv);

    public void SetData(ChallegeType type)
    {
        challegeType = type;
        showLv = CurrentLv;
        Draw();
    }

    public override void OnInit()
    {
        btnChallege.AddListener(Fight);
        btnSaodang.AddListener(Sweep);
        btnLast.Clicked += () => Page(-1);
        btnNext.Clicked += () => Page(1);
        btnHelp.Clicked += static () => UIManager.It.ShowHelp("挑战玩法说明详情");
        adChallege.Init(RewardAdsButton.E_ad.challege, LL("免费"), () =>
        {
            Challenges.UseAd_AddCostItem(challegeType);
            Draw();
        });
    }

    public override void OnOpen()
    {
        var events = EventManager.instance;
        events.AddListener<Event_challege_battle_back>(e => Page(e.isWin ? 1 : 0), WhileOpen);
        events.AddListener<ChallegeResultContent_Fail.Event_challegeFail_jumpout>(_ => Panel.Close(), WhileOpen);
    }

    public override void RefreshView()
    {
        Draw();
        ShowCounters();
    }

    void ISample.ShowSample()
    {
        Challenges.AddCostItem(challegeType, 2);
        showLv = Challenges.GetData(challegeType).CurrentLv = 12;
        Draw();
    }

    private static string NeedsHome(Active_ChallegeLevel level) =>
        LanguageConfig.Format("需要家园达到", level.NeedFactoryLevel);

    private void Page(int step)
    {
        showLv = Math.Clamp(showLv + step, 1, CurrentLv);
        Draw();
    }

    private void Draw()
    {
        var level = Challenges.GetCfg(challegeType, showLv);
        var shown = level ?? Challenges.GetCfg(challegeType, showLv - 1);
        titleT.Text = LL($"挑战{(int)challegeType}");
        previewImg.Sprite = Sprites.Get($"banner_challenge_{(int)challegeType}");
        lvT.Text = NameOf(level);
        powerT.Text = NumberSuffix.GetDoubleString(shown?.Power ?? 0);
        rewardList.ShowWithDetails(RewardSystem.ParseArray(shown?.Rewards));
        costImg.Sprite = ItemRows.Of(Challenges.GetCostID(challegeType)).Icon();
        costCountT.Text = $"{Challenges.Tickets(challegeType)}/{Challenges.DailyFreeMaxCount}";
        btnLast.Object.Active = showLv > 1;
        btnNext.Object.Active = showLv < CurrentLv;
        DrawActions(level);
    }

    /// <param name="level">Null when all levels are cleared, which leaves only the sweep.</param>
    private void DrawActions(Active_ChallegeLevel? level)
    {
        bool hasTicket = Challenges.Tickets(challegeType) > 0;
        bool isReached = level != null && Challenges.MeetsHomeLevel(level);
        int adverts = Challenges.AdvertsLeft(challegeType);
        bool offersAdvert = isReached && !hasTicket && adverts > 0;

        btnSaodang.Object.Active = showLv > 1 && showLv == CurrentLv && (hasTicket || level == null);
        btnSaodang.SetGray(!hasTicket);
        btnChallege.Object.Active = level != null && !offersAdvert;
        btnChallege.SetGray(!isReached || !hasTicket);
        adChallege.Object.Active = adChallegeTipsT.Object.Active = offersAdvert;
        adChallege.titleT.Text = $"({adverts}/{Challenges.DailyAdCount})";
        adChallegeTipsT.Text = $"{LL("挑战卷")}{LanguageConfig.Connect()}x{Challenges.PlayadAddCostCount}";
        dontChallegeTips.Text = level == null || isReached ? "" : NeedsHome(level);
    }

    private void Fight()
    {
        var level = Challenges.GetCfg(challegeType, showLv)!;
        if (!Challenges.MeetsHomeLevel(level))
        {
            UIManager.It.ShowTips(NeedsHome(level));
        }
        else if (Challenges.Challege(challegeType, useAd: false, level))
        {
            // Neither a second start, nor a sweep with the ticket that the victory is to take.
            btnChallege.SetInnerCD(StartSeconds);
            btnSaodang.SetInnerCD(StartSeconds);
        }
        else
        {
            UIManager.It.ShowTips(LL("进入次数已用完"));
        }
    }

    private void Sweep()
    {
        if (Challenges.Tickets(challegeType) == 0)
            UIManager.It.ShowTips(LL("进入次数已用完"));
        UIManager.It.ShowRewards(Challenges.Sweep(challegeType));
        Draw();
    }

    /// <summary>A challenge battle has ended.</summary>
    public sealed class Event_challege_battle_back : BaseEvent
    {
        public bool isWin;
    }
}
