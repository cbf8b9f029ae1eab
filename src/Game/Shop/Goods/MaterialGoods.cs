using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;

namespace Kelvory.Game.Shop.Goods;

/// <summary>Hero coins, rank coins and ore. The cashier counts them.</summary>
public sealed class MaterialGoods : ShopGoods
{
    public override bool Covers(int shopId) => shopId is (>= 21 and <= 23) or (>= 31 and <= 33) or (>= 41 and <= 43);

    public override RewardSystem.RewardData AmountOf(ShopData good) => RewardSystem.Parse(good.Rewards);
}
