/*
 * Shows the running season of the battle pass, where the player can buy levels or the gold pass
 * and open boxes. OnInit wires the buttons, OnOpen listens for events from the rows and the level
 * panel, and ShowSeason fills the list, which RefreshView redraws after a claim or purchase. The
 * season field holds the season on show; OnUpdate compares it with BattlePass.Season to reload or
 * close the window. The rules and amounts come from BattlePass, while SaveModel knows whether the
 * gold pass is owned and the reminder was given.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Purchases;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Progression.Pass.Windows;

/// <summary>The window of the battle pass: the levels of the season, the gold pass and the boxes.</summary>
public sealed class PassportView : UIPanelModule, StatusBar_dynamic.IStatusBarShow, IBackHandler, ISample
{
    private const int FramesBetweenClockChecks = 20;
    private const float SecondsBetweenSparkles = 1.2f;
    private const int LevelsAboveTheCurrent = 2;

    // Values of SaveModel.passport_alter_index.
    private const int OpenedToday = 1;
    /// <summary>
    /// The index is 0 until the home button opens the pass. That button raises it to at least 1, so
    /// a 2 survives reopening.
    /// </summary>
    private const int RemindedToday = 2;

    public Label title_txt = null!;
    public Countdown passport_left_time = null!;
    public LoopGridLayout itemContent = null!;
    public Label currentLevel_txt = null!;
    public Slider progressSlider = null!;
    public Label progressT = null!;
    public Button exitBtn = null!;
    public Button backdrop = null!;
    public Button mask_buy_btn = null!;
    public Label mask_buy_price_txt = null!;
    public Passport_buyExp_panel buy_exp_panel = null!;
    public PassBoxBlock box_award_panel = new();

    public Label buyed_txt = null!;
    public Button OpenBuyGoldBtn = null!;
    public SceneObject buy_gold_view = null!;
    public Button CloseBuyGoldBtn = null!;
    public Button CloseBuyGoldBg = null!;
    public BuyButton btn_buy_passport = null!;
    public ItemListView getAllAwardAwardContainer = null!;

    /// <summary>
    /// The season the rows were built for. It can lag behind BattlePass.Season until OnUpdate
    /// notices, and while it is null RefreshView does nothing.
    /// </summary>
    private ActiveOpen? season;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    public E_status_dynamic Status_show() => E_status_dynamic.hideHomeStar;

    public override void OnInit()
    {
        ShowCounters(Const.Jewelkey);
        exitBtn.Clicked += Exit;
        backdrop.Clicked += Exit;
        OpenBuyGoldBtn.Clicked += OfferGold;
        CloseBuyGoldBtn.Clicked += () => buy_gold_view.Active = false;
        CloseBuyGoldBg.Clicked += () => buy_gold_view.Active = false;
        mask_buy_btn.Clicked += OfferLevel;
        box_award_panel.box_getBtn.Clicked += PressBox;
        // The rows and the offer button read passport_buy_gold afresh, so this redraw is what
        // takes the locks away after the purchase.
        btn_buy_passport.Completed = () =>
        {
            buy_gold_view.Active = false;
            RefreshView();
        };
    }

    public override void OnOpen()
    {
        EventManager.instance.AddListener<Event_showBuyGold>(_ => OfferGold(), WhileOpen);
        EventManager.instance.AddListener<Event_showBuyExp>(_ => BuyLevel(), WhileOpen);
        EventManager.instance.AddListener<Passport_line.Event_flushAfterGetAward>(_ => RefreshView(), WhileOpen);
        // Not awaited, since the loop has no exit of its own; it is tied to the life of the open
        // window.
        SparkleInUnison(WhileOpen).Forget();
        ShowSeason();
        if (season == null)
            Log.Error("通行证没开");
    }

    public override void RefreshView()
    {
        if (season == null)
            return;
        itemContent.UpdateAllShow();
        _flushExpChange();
        _flushGoldBuyed();
        box_award_panel._flushBoxInfo();
    }

    public override void OnClose() => HomeContent.s_need_flushRed_soon = true;

    public bool OnBack()
    {
        // The first press only closes whichever overlay is up; leaving the window takes another.
        if (buy_gold_view.Active || buy_exp_panel.Object.Active)
            buy_gold_view.Active = buy_exp_panel.Object.Active = false;
        else
            Exit();
        return true;
    }

    void ISample.ShowSample()
    {
        // Enters the first pass season of the table whatever the clock says. First throws if the
        // table has none.
        Save.passport_run_id = TableManager.It.table.ActiveOpen
            .First(row => row.Type == (int)UnlockUtility.E_activeOpenType.passport).ID;
        ShowSeason();
        // Has to follow ShowSeason, which starts the countdown on the season's own time.
        passport_left_time.Run(Time.GetSecondsToTomorrow);
    }

    protected override void OnUpdate()
    {
        if (Clocks.Frame % FramesBetweenClockChecks != 0 || Panel.State != UIPanel.PanelState.Opened)
            return;
        // The check runs before Season is read below, so the window reacts to the state it leaves
        // behind.
        if (BattlePass.SecondsLeft == 0)
            GameApp.GetSystem<TaskSystem>().CheckAnyCanRun();
        // Closes the panel directly, because Exit could stop to put up the gold pass reminder.
        if (BattlePass.Season == null)
            Panel.Close();
        else if (BattlePass.Season != season)
            ShowSeason();
    }

    private void ShowSeason()
    {
        season = BattlePass.Season;
        buy_gold_view.Active = buy_exp_panel.Object.Active = false;
        if (season == null)
            return;
        title_txt.Text = LL(season.Key);
        _flushTimeLeft();
        // The list needs its data before it can scroll to a level or redraw its rows.
        itemContent.InitDatas(BattlePass.Steps);
        ScrollToLevel();
        RefreshView();
    }

    /// <summary>
    /// Level 10 has index 9, so index 7 is asked for.
    /// </summary>
    private void ScrollToLevel() => itemContent.ShowIndexInScreen(BattlePass.Info.Level - 1 - LevelsAboveTheCurrent);

    private void _flushExpChange()
    {
        var info = BattlePass.Info;
        // Below the top this is the level being worked towards: at level 4 it reads 5.
        currentLevel_txt.Text = $"{(info.IsAtTop ? info.Level : info.Level + 1)}";
        progressSlider.Value = new TaskProgress(info.Exp, info.Need).Ratio;
        progressT.Text = info.IsAtTop ? LL("Max") : $"{info.Exp}/{info.Need}";
        mask_buy_btn.Object.Active = !info.IsAtTop;
        // With a price of 100, a need of 300 and 100 gathered, 100 * 200 / 300 gives 66, which is
        // rounded up to 70.
        mask_buy_price_txt.Text = $"{info.PriceOfRest}";
    }

    private void _flushGoldBuyed()
    {
        buyed_txt.Text = Save.passport_buy_gold ? LL("已激活") : "";
        OpenBuyGoldBtn.Object.Active = !Save.passport_buy_gold;
    }

    private void _flushTimeLeft() => passport_left_time.Run(static () => BattlePass.SecondsLeft);

    private async Task SparkleInUnison(Life life)
    {
        while (true)
        {
            await Wait.Seconds(SecondsBetweenSparkles, Clock.Real, life);
            // Each redraw of a row restarts its own effect, so rows would drift apart without this
            // common restart.
            for (int i = 0; i < itemContent.m_InstantiateItems.Count; i++)
                itemContent.m_InstantiateItems[i].GO.Get<Passport_line>()!.FlushLineShow();
        }
    }

    private void OfferGold()
    {
        buy_gold_view.Active = true;
        // Adds up the gold rewards of the whole season, including levels not yet reached.
        getAllAwardAwardContainer.Show(
            RewardSystem.Combine([], BattlePass.Steps.SelectMany(step => RewardSystem.ParseArray(step.pay_award))));
    }

    private void OfferLevel()
    {
        buy_exp_panel.Object.Active = true;
        // The panel only asks. Its confirm button raises Event_showBuyExp, which leads to
        // BuyLevel.
        buy_exp_panel.SetData(BattlePass.Info.PriceOfRest);
    }

    private void BuyLevel()
    {
        if (!BattlePass.BuyRestOfStep())
            return;
        ScrollToLevel();
        RefreshView();
    }

    private void PressBox()
    {
        // Without the gold pass a press leads to the offer, even if a box is due. With it, a press
        // that opens no box shows the contents instead.
        if (!Save.passport_buy_gold)
            OfferGold();
        else if (BattlePass.OpenBox())
            RefreshView();
        else
            box_award_panel.ShowContents(season!);
    }

    /// <summary>Once a day, a player without the gold pass is reminded of it before the window closes.</summary>
    private void Exit()
    {
        if (Save.passport_buy_gold || Save.passport_alter_index != OpenedToday)
        {
            Panel.Close();
            return;
        }

        // Set before the box is shown, so the next call of Exit closes the window whichever answer
        // is given.
        Save.passport_alter_index = RemindedToday;
        var box = UIManager.It.OpenPublishPanel(LL("提示通行证退出")).SetBgExitBtn(true).SetExitBtn(false);
        box.AddMultiLineDesc(LL("购买黄金通行证可获得大量珍稀奖励"));
        box.AddFuncBtn(LL("仍然离开"), () => Answer(Panel.Close)).SetBg(SpriteHelper.btn_red);
        box.AddFuncBtn(LL("查看"), () => Answer(OfferGold));

        void Answer(Action then)
        {
            box.Close();
            then();
        }
    }

    /// <summary>A gold reward was tapped without the gold pass.</summary>
    public sealed class Event_showBuyGold : BaseEvent;

    /// <summary>The player has agreed to pay for the next level.</summary>
    public sealed class Event_showBuyExp : BaseEvent;
}
