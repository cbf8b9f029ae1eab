using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Goods;

namespace Kelvory.Game.Activities.OrderEvent;

/// <summary>The packs of the order event, each of which can be had so many times.</summary>
public sealed class EventPackGoods : ShopGoods
{
    private static IndentActiveSystem Contest => GameApp.GetSystem<IndentActiveSystem>();

    public override bool Covers(int shopId) => PackageOf(shopId) != null;

    /// <summary>An advert that was begun before the end of the event is still paid.</summary>
    public override string? Refusal(ShopData good) =>
        !Contest.IsOpen && !SDK_Ads.It.IsPaying ? LL("礼包_已结束")
        : Contest.PurchasesLeft(PackageOf(good.ID)!) > 0 ? null
        : LL("售罄");

    protected override List<RewardSystem.RewardData> Grant(ShopData good)
    {
        var granted = base.Grant(good);
        foreach (var reward in granted)
            SDKManager.LogCurrencyChange(reward.ID, reward.Count, "ShopGiftGet");
        Contest.BuyPackage(PackageOf(good.ID)!.ID);
        return granted;
    }

    private static IndentActive_Package? PackageOf(int shopId) =>
        TableManager.It.table.IndentActive_Package.Find(package => package.ShopID == shopId);
}
