/*
 * Draws one pack from its shop row and takes it when its button completes. SetData names the row
 * and the period, RefreshView reads the counters and the player's picks, and Reward goes through
 * ShopGoods.Take and redraws.
 */
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Shop.SelfSelect;
using Kelvory.Game.Ui.Items;
using static Kelvory.Game.Shop.DailyPacks.DailyPackgeContent;

namespace Kelvory.Game.Shop.DailyPacks;

/// <summary>A pack as a row of a list: its rewards, what it is worth and its button.</summary>
public sealed class DailyPackageItem : UIBase
{
    /// <summary>The row of the shop table.</summary>
    public int ID;

    public PackageType packageType;
    public Label titleT = null!;
    public ButtonGroup btnGroup = null!;
    public Label discountT = null!;
    public ItemListView itemList = null!;
    public Label leftCountT = null!;

    public void SetData(int id, PackageType packageType) => (ID, this.packageType) = (id, packageType);

    public override void RefreshView()
    {
        var good = ShopGoods.Row(ID);
        bool isLeft = !DailyGoods.IsUsedUp(good, packageType), isPicked = SelfSelectShopCtrl.ShopPitchFinish(ID);
        // Anything but Daily uses the weekly offer.
        var offer = packageType == PackageType.Daily
            ? RewardAdsButton.E_ad.daily_package
            : RewardAdsButton.E_ad.weekly_package;
        titleT.Text = LL(good.Name);
        // Being used up outranks a missing pick, so a spent pack never asks for a choice.
        leftCountT.Text = !isLeft ? LL("次数已用完") : isPicked ? "" : LL("选择奖励");
        discountT.ShowWorth(good.PriceShow);
        Object.Get<Image>()!.Sprite = Sprites.Get(isLeft ? "row" : "row_done");
        SelfSelectShopCtrl.Init(ID, itemList, btnGroup, offer, isLeft, Reward);
        // Set after Init, which is handed the same button group. The button works only while the
        // pack is left and its picks are complete.
        btnGroup.SetGray(!isLeft || !isPicked);
        btnGroup.SetEnable(isLeft && isPicked);
        itemList.Show(SelfSelectShopCtrl.RewardsOf(ID));
    }

    public void Reward()
    {
        // Take tests the row again and may refuse; the redraw follows in both cases and shows the
        // new count after a success.
        ShopGoods.Take(ID);
        RefreshView();
    }
}
