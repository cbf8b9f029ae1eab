/*
 * Connects the shop rows of the newcomer packs to LevelPackageCtrl, so that a delivery, at once or
 * by mail, also ends the present offer and starts the next.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Shop.NewcomerPacks;

/// <summary>The newcomer packs. Only the one on offer is sold.</summary>
public sealed class NewcomerGoods : ShopGoods
{
    public override bool Covers(int shopId) => LevelPackageCtrl.packageIds.Contains(shopId);

    public override string? Refusal(ShopData good) =>
        LevelPackageCtrl.GetCurrentPackage(out int offered, out _) && offered == good.ID ? null : LL("礼包_已结束");

    public override void DeliverLater(ShopData good, Action<string> mail)
    {
        mail(good.Rewards);
        LevelPackageCtrl.BuyFinish();
    }

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        var granted = base.Grant(good);
        // BuyFinish moves on from whichever pack is present and takes no id, so a second call for
        // one sale would skip a pack.
        LevelPackageCtrl.BuyFinish();
        SDKManager.LogRewardGet(16, good.ID);
        return granted;
    }
}
