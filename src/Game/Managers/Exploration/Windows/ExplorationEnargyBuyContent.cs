/*
 * Shows how much energy the camp has and sells more of it, for jewels or for an advert.
 * EnergyOffers holds the amounts, the price and the purchases left, and carries out the deals,
 * while this window draws the outcome. DrawOffers sets up the two items once per refresh, and Draw
 * renews all that can change: after a purchase, and on each new second for the countdown.
 * RefreshView hides the add buttons of the status bar, and OnClose brings them back.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Status;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Game.Managers.Exploration.Windows;

/// <summary>Shows the energy and when the next point of it comes, and sells more.</summary>
public sealed class ExplorationEnargyBuyContent : UIPanelModule, ISample
{
    public Slider enargySli = null!;
    public Label enargyT = null!;
    public Label addTimeT = null!;

    public InventoryItemUI item1 = null!;
    public Label limitCount1 = null!;
    public FuncButton btnFunc1 = null!;

    public InventoryItemUI item2 = null!;
    public Label limitCount2 = null!;
    public RewardAdsButton btnFunc2 = null!;

    private readonly Shown<long> second = new();

    private static ExplorationSystem Camp => GameApp.GetSystem<ExplorationSystem>();

    public override void OnInit()
    {
        btnFunc1.AddListener(BuyForJewels);
        btnFunc2.Init(RewardAdsButton.E_ad.challege_enargy_buy, LL("购买"), () =>
        {
            EnergyOffers.PayForAdvert();
            Draw();
        });
    }

    /// <summary>
    /// Counterpart of the event in RefreshView; without it the add buttons would stay hidden after
    /// this window.
    /// </summary>
    public override void OnClose() => EventManager.instance.Raise(new Event_HideStatusBarAddButton { isHide = false });

    public override void RefreshView()
    {
        DrawOffers();
        ShowCounters(Const.Jewelkey, EnargyKey);
        EventManager.instance.Raise(new Event_HideStatusBarAddButton { isHide = true });
    }

    public void ShowSample() => DrawOffers();

    protected override void OnLateUpdate()
    {
        if (second.Changes(Time.Ticks))
            Draw();
    }

    private void DrawOffers()
    {
        ItemListView.DefualtShowInventoryItem(item1, new(EnargyID, EnergyOffers.EnergyForJewels), hideCountEq1: false);
        ItemListView.DefualtShowInventoryItem(item2, new(EnargyID, EnergyOffers.EnergyForAdvert), hideCountEq1: false);
        Draw();
    }

    private void Draw()
    {
        enargyT.Text = $"{Camp.Enargy}/{Camp.MaxEnargy}";
        // The cast keeps the fraction: 30 of 120 gives 0.25, where whole-number division would
        // give 0.
        enargySli.Value = (float)Camp.Enargy / Camp.MaxEnargy;
        // At or above the maximum there is no next point to wait for, so the text is empty.
        addTimeT.Text = Camp.Enargy < Camp.MaxEnargy
            ? $"{LL("下次恢复")} {Time.TimeString(Math.Max(1, Camp.NextEnargyTime() - Time.Ticks))}"
            : "";

        int price = EnergyOffers.JewelPrice;
        // This only colours the price. The button turns grey when no purchases are left, not when
        // jewels are short; BuyForJewels reports a shortage when pressed.
        bool canPay = SaveMgr.It.InventoryCtrl.HasCountByID(Const.JewelID, price);
        btnFunc1.SetSubText($"{price}", ColorHelper.CurrencyIsEnough(canPay));
        btnFunc1.SetGray(EnergyOffers.PurchasesLeft == 0);
        limitCount1.Text = $"{LL("剩余次数")} {EnergyOffers.PurchasesLeft}";

        btnFunc2.SetLeftCount(EnergyOffers.AdvertsLeft);
        btnFunc2.SetGray(EnergyOffers.AdvertsLeft == 0);
        limitCount2.Text = $"{LL("剩余次数")} {EnergyOffers.AdvertsLeft}";
    }

    private void BuyForJewels()
    {
        // Done plays the sound; of the other outcomes, SoldOut has its own tip and the rest are
        // told as too few jewels.
        var purchase = EnergyOffers.BuyForJewels();
        if (purchase == EnergyOffers.Purchase.Done)
            audio_controller.Instance.Play("ui_buy");
        else
            UIManager.It.ShowTips(purchase == EnergyOffers.Purchase.SoldOut ? LL("今日次数已用完") : LL("钻石不足"));
        Draw();
    }
}
