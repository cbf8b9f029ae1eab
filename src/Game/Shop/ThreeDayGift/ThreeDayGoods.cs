/*
 * Sells the gift by setting its bought mark, after which IAPRewardCtrl hands out the days one
 * claim at a time.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Shop.ThreeDayGift;

/// <summary>The purchase of the three-day gift. It grants nothing itself: each day is claimed.</summary>
public sealed class ThreeDayGoods : ShopGoods
{
    public override bool Covers(int shopId) => shopId == IAPRewardCtrl.ShopId;

    /// <summary>
    /// A gift that was never offered is not refused, since GetLeftTime then returns false; 0
    /// seconds left is.
    /// </summary>
    public override string? Refusal(ShopData good) =>
        IAPRewardCtrl.IsBought ? LL("已获得")
        : IAPRewardCtrl.GetLeftTime(out int left) && left <= 0 ? LL("礼包_已结束")
        : null;

    public override void DeliverLater(ShopData good, Action<string> mail) => IAPRewardCtrl.MarkBought();

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        IAPRewardCtrl.MarkBought();
        return [];
    }
}
