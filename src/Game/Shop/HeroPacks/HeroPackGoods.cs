/*
 * Links shop rows to hero packs through the pack table and reports each delivery to
 * InstructorPackageCtrl.BuyFinish, whether it is granted at once or mailed.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Shop.HeroPacks;

/// <summary>The hero packs. Only those that are shown are sold.</summary>
public sealed class HeroPackGoods : ShopGoods
{
    public override bool Covers(int shopId) => PackOf(shopId) != null;

    /// <summary>
    /// A pack must still be among the shown ones when it is bought.
    /// </summary>
    public override string? Refusal(ShopData good) =>
        InstructorPackageCtrl.GetShowPackages().Exists(pack => pack.packageID == PackOf(good.ID))
            ? null
            : LL("礼包_已结束");

    /// <summary>
    /// Skips that test, so a pack that has ended in the meantime is still delivered.
    /// </summary>
    public override void DeliverLater(ShopData good, Action<string> mail)
    {
        mail(good.Rewards);
        InstructorPackageCtrl.BuyFinish(PackOf(good.ID)!.Value);
    }

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        int packageID = PackOf(good.ID)!.Value;
        var granted = base.Grant(good);
        Log.Info($"这里对应的id:{packageID}");
        InstructorPackageCtrl.BuyFinish(packageID);
        return granted;
    }

    /// <summary>
    /// Null if no pack has this shop row; Covers relies on that, and the other methods expect a
    /// covered row.
    /// </summary>
    private static int? PackOf(int shopId) =>
        TableManager.It.table.InstructorPackage.Find(pack => pack.ShopID == shopId)?.ID;
}
