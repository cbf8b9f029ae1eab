/*
 * Binds one Subscription, given to Init, to the widgets that sell it and claim its daily reward.
 * RefreshView reads the status anew each time and switches between the buying and the running
 * state. Buying and claiming both change the saved status first and then redraw.
 */
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Purchases;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.Vip;

/// <summary>What the windows of both subscriptions share: the state, the two rewards, buying and claiming.</summary>
public class SubscriptionContent : UIBase
{
    public BuyButton iapHandle = null!;

    /// <summary>Claims the day's reward.</summary>
    public FuncButton btnFunc = null!;

    public Label stateT = null!;
    public InventoryItemUI buyRewardItem = null!;
    public InventoryItemUI dailyRewardItem = null!;
    public Label durationT = null!;
    public Countdown endTimeT = null!;

    /// <summary>Decorations that show while the subscription runs.</summary>
    [Optional] public List<SceneObject> activedShows = [];

    private Subscription system = null!;

    /// <summary>
    /// Must run before RefreshView, which reads the subscription stored here.
    /// </summary>
    public void Init(Subscription subscription)
    {
        system = subscription;
        btnFunc.AddListener(Reward);
        iapHandle.SetProductId(system.ShopId);
        iapHandle.Completed = Buy;
    }

    public override void RefreshView()
    {
        // The daily mark is saved apart from the status, so it counts only while the subscription
        // runs. If the period ends after today's claim, the daily reward no longer shows as taken.
        bool isRunning = system.IsVip(out bool isPermanent, out _), isClaimed = isRunning && system.TodayIsReward();
        stateT.Text = isRunning ? LL("已激活") : LL("未激活");
        ShowReward(buyRewardItem, system.PurchaseReward, isRunning);
        ShowReward(dailyRewardItem, system.TodayReward()[0], isClaimed);
        btnFunc.Object.Active = isRunning;
        btnFunc.SetGray(isClaimed);
        iapHandle.Object.Active = durationT.Object.Active = !isRunning;
        // A permanent subscription has no end to count down to.
        endTimeT.Object.Active = isRunning && !isPermanent;
        endTimeT.Run(() => system.SecondsLeft, RefreshView);
        foreach (var decoration in activedShows)
            decoration.Active = isRunning;
    }

    private static void ShowReward(InventoryItemUI slot, RewardSystem.RewardData reward, bool isTaken)
    {
        ItemListView.DefualtShowInventoryItem(slot, reward, hideCountEq1: false);
        slot.SetClick((_, _) => slot.ShowTooltip(reward));
        if (isTaken)
            slot.MarkTaken();
    }

    private void Buy()
    {
        ShopGoods.Take(system.ShopId);
        RefreshView();
    }

    private void Reward()
    {
        // This check has to come before ClaimToday, which sets the very mark it reads; afterwards,
        // the tip would also follow a successful claim.
        if (system.TodayIsReward())
            UIManager.It.ShowTips(LL("请明日再来"));
        UIManager.It.ShowRewards(system.ClaimToday(), UILayer.front);
        RefreshView();
    }
}
