/*
 * Shows the wait for the next offers and lets the player end it with jewels or an advert. Init
 * wires both ways to one local Refresh, which asks for new offers and then informs the owner. Show
 * and Hide switch the view, and OnUpdate rewrites the time and the jewel price when the second
 * changes. SetOnceUseModel belongs after Show, which sets the advert button's visibility anew.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Game.BaseMap.Orders.Panels;

/// <summary>The order panel before the first offers: the time until they come, and two ways to skip it.</summary>
public sealed class NoIndentContent : UIBase
{
    private const int TutorialWaitSeconds = 30;

    public Label leftTimeT = null!;
    public Image role = null!;
    public FuncButton btnJewelRefresh = null!;
    public RewardAdsButton btnAds = null!;

    private readonly Shown<long> shownSeconds = new();

    /// <summary>
    /// The price falls as the wait runs down and is rounded up: at a ratio of 10, 95 seconds cost
    /// 10 jewels.
    /// </summary>
    private static int JewelCost => (int)Math.Ceiling(SecondsLeft / Const.GetFloatFromParamater("钻石跳过订单CD比例", 10));

    /// <param name="onRefreshed">Runs when the player has skipped the wait.</param>
    public void Init(Action onRefreshed)
    {
        btnJewelRefresh.SetSubIcon(ItemRows.Of(Const.JewelID).Icon());
        btnJewelRefresh.AddListener(() =>
        {
            // The state is tested first, so no jewels are taken when the offers have already come.
            if (CurrentState() == IndentState.None && TryPayJewels())
                Refresh(IndentRefreshType.Jewel);
        });
        btnAds.Init(RewardAdsButton.E_ad.indent_refresh, LL("刷新"), () => Refresh(IndentRefreshType.Ads));

        void Refresh(IndentRefreshType type)
        {
            // During an advert the offers may have come by themselves.
            if (CurrentState() == IndentState.None)
                RefreshIndent(type);
            // Runs even if the offers came by themselves, so the owner can still react to them.
            onRefreshed();
        }
    }

    public void Show()
    {
        Object.Active = true;
        btnAds.Object.Active = GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.订单广告刷新);
        role.Sprite = SpriteHelper.GetSprite($"mission_pic_role_{UIUtility.GetAge()}", SpriteHelper.AtlasType.Indent);
    }

    public void Hide() => Object.Active = false;

    /// <summary>For the tutorial: a short wait that no advert can skip.</summary>
    public void SetOnceUseModel()
    {
        Data.next_indent_time = Time.Ticks + TutorialWaitSeconds;
        btnAds.Object.Active = false;
    }

    protected override void OnUpdate()
    {
        // The second is recorded only once the factory exists, so the first text is not lost. The
        // price and its colour follow the same beat.
        if (factory == null || !shownSeconds.Changes(SecondsLeft))
            return;
        leftTimeT.Text = Time.TimeStringWithIcon(SecondsLeft);
        bool canPay = SaveMgr.It.InventoryCtrl.HasCountByID(Const.JewelID, JewelCost);
        btnJewelRefresh.SetSubText($"{JewelCost}", ColorHelper.CurrencyIsEnough(canPay));
    }

    private static bool TryPayJewels()
    {
        // Read once, because the price falls with time and the log must name the amount that was
        // taken.
        int cost = JewelCost;
        if (!SaveMgr.It.InventoryCtrl.TryReduceByID(Const.JewelID, cost))
        {
            UIManager.It.ShowItemEnoughTips(Const.JewelID);
            return false;
        }

        SDKManager.LogCurrencyChange(Const.JewelID, -cost, "RefreshOrderCost");
        return true;
    }
}
