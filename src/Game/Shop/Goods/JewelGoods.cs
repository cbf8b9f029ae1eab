using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;

namespace Kelvory.Game.Shop.Goods;

/// <summary>The paid jewel packs. The first purchase of each brings a bonus.</summary>
public sealed class JewelGoods : ShopGoods
{
    public override bool IsGrantedByShopId => true;

    public static bool IsFirstBuy(int shopId) => SaveMgr.It.stats.Get(FirstBuyKey(shopId)) == 0;

    public override bool Covers(int shopId) => shopId is >= 2 and <= 6;

    public override RewardSystem.RewardData AmountOf(ShopData good) =>
        RewardSystem.Combine([], RewardSystem.ParseArray(NextRewards(good))).Single();

    public override void DeliverLater(ShopData good, Action<string> mail) => mail(CountPurchase(good));

    protected override List<RewardSystem.RewardData> Grant(ShopData good) =>
        Rewards.AddReward(RewardSystem.ParseArray(CountPurchase(good)));

    private static string FirstBuyKey(int shopId) => $"shop_jewel_first_buy_{shopId}";

    /// <summary>The reward text of the next purchase.</summary>
    private static string NextRewards(ShopData good) =>
        IsFirstBuy(good.ID) ? $"{good.Rewards}|{good.FirstBuyAppendRewards}" : good.Rewards;

    /// <summary>Marks the pack as bought and returns the reward text of this purchase.</summary>
    private static string CountPurchase(ShopData good)
    {
        string rewards = NextRewards(good);
        SaveMgr.It.stats.Set(FirstBuyKey(good.ID), 1);
        return rewards;
    }
}
