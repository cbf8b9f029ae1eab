/*
 * Draws the three-day gift window and handles its buy and claim buttons. All state is read from
 * IAPRewardCtrl on each RefreshView, and nothing is cached here, so both click handlers end by
 * redrawing. A purchase only unlocks the days; each one is then granted through a separate claim.
 */
using Kelvory.Game.Shell.Purchases;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.ThreeDayGift;

/// <summary>The three-day gift: its days, with the button that buys it or the one that claims a day.</summary>
public sealed class IAPRewardContent : UIPanelModule, ISample
{
    private const int Worth = 2000;
    private const int FeaturedHero = 2;

    /// <summary>The headings of a reward by the number of days until it can be claimed.</summary>
    private static readonly string[] titleKeys = ["立即获得", "次日获得", "三日获得"];

    public List<IAPRewardItem> dayItems = [];
    public Label discountT = null!;
    public FuncButton btnFunc = null!;
    public BuyButton btnIap = null!;
    public Countdown timerT = null!;
    public Button btnDetail = null!;

    public override void OnInit()
    {
        btnFunc.AddListener(OnClickIAP);
        btnIap.Completed = OnBuySeccess;
        btnDetail.Clicked += () => UIManager.It.ShowInstructorDetail(FeaturedHero, btnDetail, new Vector2(0, 50));
    }

    /// <summary>
    /// Exactly one of the two buttons shows, chosen by IsBought.
    /// </summary>
    public override void RefreshView()
    {
        int next = IAPRewardCtrl.NextDay;
        bool isClaimed = IAPRewardCtrl.IsClaimedToday;
        (btnIap.Object.Active, btnFunc.Object.Active) = (!IAPRewardCtrl.IsBought, IAPRewardCtrl.IsBought);
        btnFunc.SetMainText(next == IAPRewardCtrl.Days ? LL("已全部领取") : isClaimed ? LL("明日再来") : LL("领取"));
        btnFunc.SetGray(!IAPRewardCtrl.CheckRedPoint());
        for (int day = 0; day < dayItems.Count; day++)
        {
            bool isDue = day == next && !isClaimed;
            // The index counts days until the claim. With day 0 claimed today, next is 1, so day 1
            // gets index 1 - 1 + 1 = 1; tomorrow the extra 1 drops out and it gets index 0.
            string title = day < next ? LL("已领取") : LL(titleKeys[day - next + (isClaimed ? 1 : 0)]);
            dayItems[day].SetData(title, IAPRewardCtrl.RewardsOf(day), day < next, isDue);
        }

        discountT.ShowWorth(Worth);
        timerT.Object.Active = IAPRewardCtrl.GetLeftTime(out _);
        timerT.Run(static () => IAPRewardCtrl.GetLeftTime(out int left) ? left : 0);
    }

    public void OnClickIAP()
    {
        var granted = IAPRewardCtrl.Claim();
        // Claim returns an empty list when nothing is due, and NextDay then tells a finished gift
        // from one already claimed today.
        if (granted.Count == 0)
            UIManager.It.ShowTips(IAPRewardCtrl.NextDay == IAPRewardCtrl.Days ? LL("已全部领取") : LL("请明日再来"));
        UIManager.It.ShowRewards(granted, UILayer.front);
        RefreshView();
    }

    public void OnBuySeccess()
    {
        ShopGoods.Take(IAPRewardCtrl.ShopId);
        RefreshView();
    }

    public void ShowSample() => RefreshView();
}
