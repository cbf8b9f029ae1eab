/*
 * Draws one chest of the shop and turns a click into a payment and an opening. Numbers, prices and
 * payments come from a Chest rules object; this class chooses which buttons to show and what they
 * say. A click asks the rules for a payment, and only a payment that is not null reaches
 * OpenChest, which opens the result window and logs the purchase. RefreshView must run again when
 * keys, jewels or counters change, as the buttons keep what was last drawn.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Home.Offers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.Chests;

/// <summary>A chest on its shelf, with the buttons for the ways in which it can be opened now.</summary>
public sealed class ShopChestItem : UIBase
{
    public ChestCostID costID = ChestCostID.chest1;

    /// <summary>The chest's own item.</summary>
    public int rewardItemID;

    public bool can_use_jewel_buy;
    public FuncButton btnOpen = null!;
    public FuncButton btnOpenTen = null!;
    public RewardAdsButton btnAds = null!;
    public Button btnDetail = null!;
    public Label sperRewardTipsT = null!;
    public Label titleT = null!;
    public Countdown adCDT = null!;

    /// <summary>The values are the item ids of the keys; the names are part of the day's save keys.</summary>
    public enum ChestCostID
    {
        chest1 = Const.SilverKey,
        chest2 = Const.GoldenKey,
    }

    /// <summary>
    /// Created at the first use and then kept, so costID, rewardItemID and can_use_jewel_buy must
    /// be set before that; a later change to them would not reach the rules.
    /// </summary>
    private Chest Rules => field ??= new(costID, rewardItemID, can_use_jewel_buy);

    public override void RefreshView()
    {
        titleT.Text = LL(ItemRows.Of(rewardItemID).NameKey);
        // At 1 or less the text promises the guaranteed hero for this very opening; at 4 it says
        // that 4 more are needed.
        sperRewardTipsT.Text = Rules.UntilGuarantee <= 1
            ? LL(Rules.IsGold ? "本次必出S级经理" : "本次必出A级经理")
            : LanguageConfig.Format(Rules.IsGold ? "再打开N次必得S级经理" : "再打开N次必得A级经理", Rules.UntilGuarantee);
        // A free opening hides the advert, and either of them hides the button for ten. With
        // FreeLeft 0 and AdvertsLeft 2 the advert button is shown beside btnOpen, which then asks
        // for jewels or keys.
        bool isFree = Rules.FreeLeft > 0, hasAdvert = !isFree && Rules.AdvertsLeft > 0;
        ShowAdvert(hasAdvert);
        btnOpenTen.Object.Active = !isFree && !hasAdvert && Rules.CostsJewels;
        if (isFree)
        {
            ShowPlain(null, LL("免费"), canPay: true, SpriteHelper.btn_green);
        }
        else if (Rules.CostsJewels)
        {
            ShowPrice(btnOpen, LL("开一次"), 1, SpriteHelper.btn_yellow_2l);
            ShowPrice(btnOpenTen, LL("开十次"), Chest.MostAtOnce, SpriteHelper.btn_green_2l);
        }
        else
        {
            // The right-hand number is how many keys one click could use, at least 1: no keys give
            // "0/1", 3 keys give "3/3", and above MostAtOnce it stops there.
            string keys = $"{Rules.Keys}/{Math.Clamp(Rules.Keys, 1, Chest.MostAtOnce)}";
            ShowPlain(ItemRows.Of((int)costID).Icon(), keys, Rules.Keys > 0, SpriteHelper.btn_yellow);
        }

        GameApp.GetSystem<RedPointSystem>().Check(btnOpen, isFree || Rules.Keys > 0);
    }

    public void OnClick()
    {
        Open(Rules.PayOne());
        GameApp.SendCommand(new Command_appenUI_afterOpenAnyBox());
    }

    public void OnClickTen() => Open(Rules.PayTen());

    /// <summary>Opens chests that are paid for.</summary>
    public void OpenChest(int count, OpenChestContent2.OpenType openType)
    {
        // The window opens without a refresh because its data only arrives with SetData.
        UIManager.It.Open<OpenChestContent2>(UILayer.front, refresh: false)!
            .SetData((int)costID, Rules.RewardId, count, openType);
        SDKManager.LogShopBuyChest(Rules.IsGold ? 2 : 1);
    }

    protected override void OnCreate()
    {
        btnOpen.AddListener(OnClick);
        btnOpenTen.AddListener(OnClickTen);
        btnDetail.Clicked += () => UIManager.It.Open<ShopChestDetailContent>(UILayer.front)?.SetData(rewardItemID);
    }

    private void Open(Chest.Payment? payment)
    {
        // The positional pattern does not match null, so a missing payment opens nothing.
        if (payment is var (count, way))
            OpenChest(count, way);
    }

    private void ShowAdvert(bool isOffered)
    {
        btnAds.Object.Active = isOffered;
        adCDT.Object.Parent!.Active = isOffered && Rules.Cooldown > 0;
        if (!isOffered)
            return;
        string title = btnAds.IsFree() ? LL("免费") : $"({Rules.AdvertsLeft}/{Rules.daily_ad_count})";
        // The payment is made inside the callback, not here, so drawing the button uses up no
        // advert.
        btnAds.Init(RewardAdsButton.E_ad.shop_ad_chest, title, () => Open(Rules.PayAdvert()));
        btnAds.SetLeftCount(Rules.AdvertsLeft);
        btnAds.SetCD(Rules.Cooldown > 0);
        // The cooldown is passed as a function, so the countdown can read the current value
        // instead of one fixed at drawing time.
        adCDT.Run(() => Rules.Cooldown, RefreshView);
    }

    private void ShowPlain(Sprite? icon, string text, bool canPay, Sprite? background)
    {
        // btnOpen may still carry the jewel icon and price from an earlier ShowPrice, so they are
        // hidden first.
        btnOpen.HideSubContent();
        btnOpen.SetMainIcon(icon);
        btnOpen.SetMainText(text);
        btnOpen.SetMainTextColor(ColorHelper.CurrencyIsEnough(canPay));
        btnOpen.SetBg(background);
    }

    private void ShowPrice(FuncButton button, string text, int count, Sprite? background)
    {
        int price = Chest.JewelPrice((int)costID, count);
        // Decides only the colour of the price. The button is not disabled here; whether a click
        // pays is up to PayOne or PayTen.
        bool canPay = SaveMgr.It.InventoryCtrl.HasCountByID(Const.JewelID, price);
        // Clears a key icon that ShowPlain may have left on the same button.
        button.SetMainIcon(null);
        button.SetMainText(text);
        button.SetMainTextColor(ColorHelper.text_white);
        button.SetSubIcon(ItemRows.Of(Const.JewelID).Icon());
        button.SetSubText($"{price}", ColorHelper.CurrencyIsEnough(canPay));
        button.SetBg(background);
    }
}
