/*
 * Runs the window around a MoleMatch, which keeps the score, the time and whether a match is on.
 * Play starts a match with the chosen stake, OnUpdate steps it each frame and shows a mole in the
 * hole it returns, and hits come in through OnClickItem. The window's own Over ends a match whose
 * time is up and shows the reward. RefreshView locks the stake and the side buttons while
 * match.gaming is true.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.Activities.Exchange;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Activities.Moles;

/// <summary>The mole game: nine holes, the stake, and the ways to its packs and its exchange.</summary>
public sealed class MoleContent : UIPanelModule, ISample
{
    private const int PlainMole = 1;
    private const float FlightSeconds = 2;
    private const float CountDelay = 1;
    private const float CountSeconds = .3f;

    public List<MoleItem> items = [];
    public Image scoreIcon = null!;
    public RunningNumber totleScoreT = null!;
    public Label gameScoreT = null!;
    public Label gameTimeT = null!;
    public Label coinT = null!;
    public FuncButton btnFunc = null!;
    public Toggle togMulti = null!;
    public Button btnGift = null!;
    public Button btnExchange = null!;

    private readonly MoleMatch match = new();

    private int Stake => togMulti.IsOn ? MoleMatch.HighStake : 1;

    public override void OnInit()
    {
        items.ForEach(hole => hole.Init(this));
        btnFunc.AddListener(Play);
        // The stake is part of the coin text and decides its colour.
        togMulti.Changed += _ => RefreshView();
        btnGift.Clicked += static () => UIManager.It.Open<MolePackageContent>();
        btnExchange.Clicked += OpenExchange;
    }

    public override void OnOpen()
    {
        gameScoreT.Text = gameTimeT.Text = "";
        // Zero seconds put the total there at once; later changes count up in RefreshView.
        totleScoreT.RunTo(Held(MoleCtrl.ScoreID), 0);
    }

    public override void RefreshView()
    {
        int coins = Held(MoleCtrl.CoinID);
        coinT.Text = NumberSuffix.GetDoubleString(coins);
        btnFunc.SetSubText($"{coinT.Text}/{Stake}", ColorHelper.CurrencyIsEnough(coins >= Stake));
        btnFunc.SetGray(match.gaming);
        togMulti.Interactable = btnGift.Interactable = btnExchange.Interactable = !match.gaming;
        totleScoreT.RunTo(Held(MoleCtrl.ScoreID), CountSeconds);
    }

    /// <summary>A match that is cut short pays what it has scored.</summary>
    public override void OnClose()
    {
        items.ForEach(static hole => hole.Hide());
        // Ends the match itself and not through this window's Over, which would open a reward
        // popup on closing.
        if (match.gaming)
            match.Over();
    }

    public void OnClickItem(MoleItem item)
    {
        // The match scores at once, but the label follows only after CountDelay, while the icon is
        // still flying.
        match.Hit(item.type);
        Sounds.Play("hit_club");
        UIManager.It.FlyMoneyUI2UI(UIManager.It.flyEffectPrefab, scoreIcon.Sprite, item, gameScoreT, FlightSeconds);
        ShowScoreSoon().Forget();
    }

    void ISample.ShowSample()
    {
        (gameScoreT.Text, gameTimeT.Text) = ("150", "7.5s");
        RefreshView();
    }

    protected override void OnUpdate()
    {
        if (!match.gaming)
            return;
        // The test tells the match which holes are free. If it returns null, no mole appears in
        // this frame.
        match.Step((float)Clocks.FrameTime, items, static hole => !hole.IsShowing())?.Show(PlainMole);
        gameTimeT.Text = $"{match.game_timer:f1}s";
        if (match.game_timer <= 0)
            Over();
    }

    private static int Held(int item) => SaveMgr.It.InventoryCtrl.GetCountByID(item);

    private static void OpenExchange()
    {
        var ui = UIManager.It;
        var exchange = ui.Res.GetPrefab<ExchangeUIContent>()!;
        var box = ui.OpenPublishPanel(LL("兑换"));
        box.SetContentWidth(exchange.RT.Size.X);
        box.AddCustomChild(exchange).Show(MoleCtrl.ScoreID, [1, 2, 3, 4, 5]);
    }

    private void Play()
    {
        if (match.gaming)
            return;
        if (match.TryStart(Stake))
            gameScoreT.Text = $"{match.score}";
        else
            UIManager.It.ShowTips(LL("游戏币不足"));
        // Needed after a start, to grey the button, lock the others and redraw the coins.
        RefreshView();
    }

    /// <summary>The total counts up when the reward popup has closed, which refreshes this window.</summary>
    private void Over()
    {
        gameTimeT.Text = gameScoreT.Text = "";
        var ui = UIManager.It;
        var reward = match.Over();
        ui.ShowRewards([reward], onClosed: () =>
        {
            // The window may be hidden by the time the popup closes, and a reward of zero has
            // nothing to fly.
            if (reward.Count > 0 && Object.Active)
                ui.FlyMoneyUI2UI(ui.flyEffectPrefab, scoreIcon.Sprite, Object, scoreIcon, FlightSeconds);
        });
    }

    private async Task ShowScoreSoon()
    {
        await Wait.Seconds(CountDelay, Clock.Scaled, WhileOpen);
        // The match may have ended during the wait. Over has then emptied the label, and writing
        // now would bring the old score back.
        if (match.gaming)
            gameScoreT.Text = $"{match.score}";
    }
}
