/*
 * Sells a single shop row whose whole effect is the saved adFree flag; once that is set, the row
 * is refused and no longer on offer.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Shop.NoAdverts;

/// <summary>The removal of adverts, for good.</summary>
public sealed class NoAdGoods : ShopGoods
{
    public const int ShopId = 1301;

    public static bool IsOnOffer => ShopCtrl.IsOpen(E_unlock.去广告) && !SaveMgr.It.adFree.Value;

    public override bool IsGrantedByShopId => true;

    public override bool Covers(int shopId) => shopId == ShopId;

    public override string? Refusal(ShopData good) => SaveMgr.It.adFree.Value ? LL("已获得") : null;

    /// <summary>
    /// Nothing is mailed, because the flag needs no claim; setting it again changes nothing.
    /// </summary>
    public override void DeliverLater(ShopData good, Action<string> mail) => Grant(good);

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        SaveMgr.It.adFree.Value = true;
        return [];
    }
}
