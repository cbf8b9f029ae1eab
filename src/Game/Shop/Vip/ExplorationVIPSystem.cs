/*
 * Sets the shop id and energy amounts of this subscription, while the base class keeps its status
 * and daily mark. The amounts come from the game parameters, with 100 as the fallback.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Managers.Exploration;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Shop.Vip;

/// <summary>The explorers' subscription: energy every day, a third team, and points that take half the time.</summary>
public sealed class ExplorationVIPSystem() : Subscription("exploration_vip")
{
    public override int ShopId => 5002;

    public override RewardSystem.RewardData PurchaseReward =>
        new(ExplorationSystem.EnargyID, Const.GetIntFromParamater("探险VIP立即获得体力数量", 100));

    protected override RewardSystem.RewardData DailyReward =>
        new(ExplorationSystem.EnargyID, Const.GetIntFromParamater("探险VIP每日获得体力数量", 100));

    /// <summary>
    /// Stores the status and reports it, but grants no energy; the caller does that with BuyReward.
    /// </summary>
    public override void Buy(bool isPermanent, long endTime)
    {
        base.Buy(isPermanent, endTime);
        SDKManager.LogRewardGet(50, 0);
    }

    public override void Reward()
    {
        base.Reward();
        SDKManager.LogRewardGet(51, 0);
    }
}
