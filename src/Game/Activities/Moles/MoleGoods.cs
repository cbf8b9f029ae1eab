/*
 * Sells the six mole packs as shop goods: Covers claims their ids, Refusal turns down a pack that
 * is used up, and Grant hands one out through DailyGoods.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shop.DailyPacks;
using Kelvory.Game.Shop.Goods;
using static Kelvory.Game.Shop.DailyPacks.DailyPackgeContent;

namespace Kelvory.Game.Activities.Moles;

/// <summary>The packs of the mole game, each of which is sold once.</summary>
public sealed class MoleGoods : ShopGoods
{
    public static IReadOnlyList<int> packageIds { get; } = [1601, 1602, 1603, 1604, 1605, 1606];

    public override bool Covers(int shopId) => packageIds.Contains(shopId);

    public override RewardSystem.RewardData AmountOf(ShopData good) => RewardSystem.Parse(good.Rewards);

    /// <summary>
    /// Null raises no objection. The package type must match the one in Grant.
    /// </summary>
    public override string? Refusal(ShopData good) => DailyGoods.IsUsedUp(good, PackageType.Once) ? LL("次数已用完") : null;

    protected override List<RewardSystem.RewardData> Grant(ShopData good) =>
        DailyGoods.Grant(good.ID, PackageType.Once);
}
