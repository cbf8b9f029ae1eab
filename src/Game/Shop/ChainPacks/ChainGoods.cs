using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Shop.ChainPacks;

/// <summary>The packs of the chains. Only the one on offer can be taken.</summary>
public sealed class ChainGoods : ShopGoods
{
    public override bool Covers(int shopId) => ChainOf(shopId) != null;

    public override string? Refusal(ShopData good)
    {
        var chain = ChainOf(good.ID)!;
        return ChainPackageCtrl.OnOffer(chain.ID) == good.ID ? null
            : chain.PackageList.IndexOf(good.ID) < ChainPackageCtrl.AlreadyBuyIndex(chain.ID) ? LL("已获得")
            : LL("需要先购买前一个礼包");
    }

    public override void DeliverLater(ShopData good, Action<string> mail)
    {
        mail(good.Rewards);
        ChainPackageCtrl.Buy(ChainOf(good.ID)!.ID);
    }

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        int chainId = ChainOf(good.ID)!.ID;
        var granted = base.Grant(good);
        foreach (var reward in granted)
            SDKManager.LogCurrencyChange(reward.ID, reward.Count, "ChainPackGet");
        Log.Info($"链式礼包ID{chainId}");
        ChainPackageCtrl.Buy(chainId);
        return granted;
    }

    private static ChainPackageData? ChainOf(int shopId) =>
        TableManager.It.table.ChainPackageData.Find(chain => chain.PackageList.Contains(shopId));
}
