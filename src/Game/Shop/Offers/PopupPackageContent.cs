using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Offers;

/// <summary>Base of the popups that sell one row of the shop.</summary>
public abstract class PopupPackageContent : UIPanelModule
{
    /// <summary>The row. Its opener sets it right after opening.</summary>
    public int shopID;

    public ButtonGroup btnFunc = null!;
    public Label discountT = null!;
    public ItemListView itemList = null!;

    public override void RefreshView()
    {
        var good = ShopGoods.Row(shopID);
        itemList.ShowOffer(RewardSystem.ParseArray(good.Rewards));
        discountT.ShowWorth(good.PriceShow);
        btnFunc.ShowByShopConfig(good, LL("免费"), RewardAdsButton.E_ad.none, () => Reward(good.ID));
    }

    /// <param name="shopId">The row at the time of the click, which a refresh may have replaced since.</param>
    private void Reward(int shopId)
    {
        if (ShopGoods.Take(shopId))
            Panel.Close();
    }
}
