/*
 * Draws the ranking, the player's own row, the countdown and the ticket button, and opens the
 * other arena windows. OnInit connects the buttons once; after that Draw takes its values from
 * Arena and League, and the advert and welcome handlers change that state first and draw
 * afterwards. The welcome screen is part of this window and follows Arena.IsOpenNew, which also
 * decides whether the status bar shows its coin counter.
 */
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.BattleModes.Arena.Shop;
using Kelvory.Game.Config;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.BattleModes.Arena.Windows;

/// <summary>The arena's main window: the ranking, and the way to all else in the arena.</summary>
public sealed class ArenaContent : ArenaWindow, IGuideTargets, IBackHandler
{
    public Label groupT = null!;
    public Label leftTimeT = null!;
    public LoopGridLayout itemContent = null!;

    /// <summary>The player's own row, pinned below the list.</summary>
    public ArenaSortItem myItem = null!;

    public Button btnRewardPreview = null!;
    public Button btnRecordContent = null!;
    public SceneObject recordDot = null!;
    public Button btnShop = null!;
    public Button btnHelp = null!;
    public Button btnDefense = null!;

    /// <summary>Leads to the choice of rivals.</summary>
    public FuncButton btnFunc = null!;

    public RewardAdsButton btnAds = null!;
    public Label adTipsT = null!;
    public WecomeContentUI wecomeUI = new();

    /// <summary>
    /// The league whose entries the list was last filled with; null makes the next Draw fill it
    /// anew.
    /// </summary>
    private ArenaSystem.Data? listed;

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(E_click_action.按钮_竞技场_挑战, btnFunc.button), new(E_click_action.按钮_竞技场_商城, btnShop),
        new(E_click_action.按钮_竞技场_防守按钮, btnDefense), new(E_click_action.按钮_竞技场_开屏_关闭, wecomeUI.btnClose),
    ];

    public override void OnInit()
    {
        btnFunc.AddListener(ChooseRival);
        // The ticket has to be added before Draw, which then hides the advert button and brings
        // back the one that leads to the rivals.
        btnAds.Init(RewardAdsButton.E_ad.arena_challage, LL("免费"), () =>
        {
            Arena.UseAd_AddCostItem();
            Draw();
        });
        btnRewardPreview.Clicked += static () => UIManager.It.Open<ArenaRewardPreviewContent>();
        btnRecordContent.Clicked += static () => UIManager.It.Open<ArenaChallegeRecordContent>();
        btnShop.Clicked += static () => UIManager.It.Open<ArenaShopContent>();
        btnHelp.Clicked += static () => UIManager.It.ShowHelp("竞技场玩法说明详情");
        btnDefense.Clicked += static () => GameApp.SendCommand(new Command_arena_setDefenceZhenrong());
        wecomeUI.btnClose.Clicked += CloseWelcome;
    }

    public override void OnOpen()
    {
        base.OnOpen();
        // Forgetting the league makes the first Draw after opening set up the list again instead
        // of only updating the rows in view.
        listed = null;
    }

    public bool OnBack()
    {
        // Read before CloseWelcome clears the flag. The result tells whether this press on back
        // was used up by the welcome screen.
        bool wasWelcome = Arena.IsOpenNew;
        CloseWelcome();
        return wasWelcome;
    }

    protected override void DrawTime() => leftTimeT.Text = EndsIn(League.SecondsLeft);

    protected override void Draw()
    {
        // While the league object is the same, updating the visible rows is enough. A new league
        // brings another list of items, which must be handed over whole.
        if (listed == League)
            itemContent.UpdateAllShow();
        else
            itemContent.InitDatas((listed = League).items);
        // MySort counts from 0, as UpdateData expects: position 0 is shown as rank 1.
        myItem.UpdateData(Arena.MySort(), Arena.GetMyData());
        groupT.Text = LL(Arena.GetGroupNameKey());
        recordDot.Active = League.record_red_point;
        wecomeUI.Show(Arena.IsOpenNew, League.group, groupT.Text);
        // Fills the countdown at once; otherwise it would stay blank or old until the next tick of
        // the second.
        DrawTime();
        DrawTickets();
    }

    /// <summary>
    /// No counters are shown behind the welcome screen. CloseWelcome calls RefreshView, which
    /// brings the coin counter back.
    /// </summary>
    protected override void DrawStatusBar() => ShowCounters(Arena.IsOpenNew ? [] : [CoinCounter]);

    private static void ChooseRival()
    {
        if (Arena.Tickets > 0)
            UIManager.It.Open<ArenaChallegeSelectContent>();
        else
            UIManager.It.ShowTips(LL("无竞技场门票"));
    }

    private void DrawTickets()
    {
        var ticket = ItemRows.Of(ArenaSystem.ChallengeID);
        int held = Arena.Tickets;
        // Adverts are offered only to a player without tickets. With 0 tickets and 2 adverts left
        // the advert button shows; with 0 and 0 the normal button shows in grey; with 1 ticket or
        // more it shows in its normal look.
        bool offersAdvert = held == 0 && Arena.AdvertsLeft > 0;
        btnAds.Object.Active = adTipsT.Object.Active = offersAdvert;
        btnAds.titleT.Text = $"({Arena.AdvertsLeft}/{Arena.DailyAdCount})";
        adTipsT.Text = $"{LL(ticket.NameKey)}{LanguageConfig.Connect()}x1";

        // The two buttons exclude each other, so exactly one of them is active after each draw.
        btnFunc.Object.Active = !offersAdvert;
        btnFunc.SetSubIcon(ticket.Icon());
        btnFunc.SetSubText($"{held}/1", ColorHelper.CurrencyIsEnough(held > 0));
        btnFunc.SetGray(held == 0);
    }

    private void CloseWelcome()
    {
        // The flag must be cleared before RefreshView, since both Draw and DrawStatusBar read it.
        Arena.IsOpenNew = false;
        RefreshView();
    }

    /// <summary>The welcome screen of a new league, with a greeting for each of the three league groups.</summary>
    [Record]
    public sealed class WecomeContentUI
    {
        public SceneObject root = null!;
        [Node("btnStart")] public Button btnClose = null!;
        public Label leagueT = null!;
        public SceneObject group1 = null!;
        public SceneObject group2 = null!;
        public SceneObject group3 = null!;

        public void Show(bool shown, int group, string name)
        {
            (root.Active, leagueT.Text) = (shown, name);
            (group1.Active, group2.Active, group3.Active) = (group == 2, group == 3, group == 4);
        }
    }
}
