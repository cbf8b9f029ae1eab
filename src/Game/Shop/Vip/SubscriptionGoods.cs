/*
 * Connects the shop to both subscriptions, finding the one to act on by its shop id.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Shop.Vip;

/// <summary>The two subscriptions. One that runs is not sold again, since its remaining days would be lost.</summary>
public sealed class SubscriptionGoods : ShopGoods
{
    public override bool Covers(int shopId) => SoldBy(shopId) != null;

    /// <summary>
    /// Relies on Covers having accepted the id, as SoldBy returns null for others.
    /// </summary>
    public override string? Refusal(ShopData good) => SoldBy(good.ID)!.IsVip() ? LL("已激活") : null;

    /// <summary>
    /// Starts the period at once, but passes the purchase reward to mail as text instead of adding
    /// it.
    /// </summary>
    public override void DeliverLater(ShopData good, Action<string> mail)
    {
        var subscription = SoldBy(good.ID)!;
        subscription.Begin();
        mail($"{subscription.PurchaseReward}");
    }

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        var subscription = SoldBy(good.ID)!;
        subscription.Begin();
        return Rewards.AddReward(subscription.BuyReward());
    }

    /// <summary>
    /// Id 5000 finds the VIP subscription and 5002 the explorers'; 5003 finds none.
    /// </summary>
    private static Subscription? SoldBy(int shopId) => Array.Find<Subscription>(
        [GameApp.GetSystem<VIPSystem>(), GameApp.GetSystem<ExplorationVIPSystem>()], one => one.ShopId == shopId);
}
