using Kelvory.Game.Shell.Ads;

namespace Kelvory.Game.Shop.Rows;

/// <summary>A heap of a special coin: hero coins, rank coins or ore.</summary>
public class ShopSperCoinItem : ShopItemBase
{
    protected override void ShowButton() =>
        btnGroup.ShowByShopConfig(Good, LL("获取"), RewardAdsButton.E_ad.none, Reward);
}
