using Kelvory.Game.Config;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.Rows;

/// <summary>A heap of jewels: the day's free one, or a pack with a bonus for its first purchase.</summary>
public sealed class ShopJewelItem : ShopItemBase
{
    public SceneObject doubleTag = null!;
    public Label doubleTagT = null!;

    /// <summary>Stands in the place of the tip while the next advert has to wait.</summary>
    public Countdown cooldownT = null!;

    protected override void ShowButton()
    {
        if (ID == FreeJewelGoods.ShopId)
        {
            ShowFreeClaim();
            return;
        }

        // The grant by shop id gives the jewels.
        btnGroup.ShowIapButton(ID, RefreshView);
        doubleTag.Active = JewelGoods.IsFirstBuy(ID);
        doubleTagT.Text = LanguageConfig.Format("首次购买加N", RewardSystem.Parse(Good.FirstBuyAppendRewards).Count);
    }

    private void ShowFreeClaim()
    {
        int left = FreeJewelGoods.ClaimsLeft;
        bool isWaiting = left > 0 && FreeJewelGoods.Cooldown > 0;
        if (left == 0 || FreeJewelGoods.ClaimsToday == 0)
            btnGroup.Show(left == 0 ? LL("已领完") : LL("免费"), Reward);
        else
            btnGroup.ShowAdsButton(RewardAdsButton.E_ad.shop_ad_jewel, LL("领取"), Reward).SetCD(isWaiting);
        btnGroup.SetGray(left == 0);
        tipsT.Text = isWaiting ? "" : $"{LL("免费次数")} {left}";
        cooldownT.Object.Active = isWaiting;
        cooldownT.Run(static () => FreeJewelGoods.Cooldown, RefreshView);
    }
}
