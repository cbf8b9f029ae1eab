/*
 * Needs both an open shop entry and NeedPop, which is asked second; otherwise null keeps it out of
 * the queue.
 */
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.ThreeDayGift;

namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>The three-day offer for a first purchase.</summary>
public sealed class Command_check_tehui : OfferCheck
{
    protected override Action? OnExecute() => ShopCtrl.IsOpen(E_unlock.特惠礼包) && IAPRewardCtrl.NeedPop()
        ? () => UIManager.It.Open<IAPRewardContent>(UILayer.front)
        : null;
}
