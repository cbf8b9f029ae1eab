/*
 * Fills the page of one pack from its shop row: name, rewards, worth, time left and purchase
 * button. ID has to be set before RefreshView, which looks the row up by it and hands the same
 * number to the button as its product. Completion of the purchase leads through Reward to
 * ShopGoods.Take.
 */
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Purchases;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Shop.NewcomerPacks;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.Rows;

/// <summary>A newcomer pack on the shop's first shelf.</summary>
public sealed class ShopPackageItem : UIBase
{
    /// <summary>The row of the shop table.</summary>
    public int ID;

    public BuyButton btnIap = null!;
    public Label titleT = null!;
    public Label discountT = null!;
    public ItemListView itemList = null!;
    public Countdown timeT = null!;

    public override void RefreshView()
    {
        var good = ShopGoods.Row(ID);
        titleT.Text = LL(good.Name);
        itemList.ShowOffer(RewardSystem.ParseArray(good.Rewards));
        discountT.ShowWorth(good.PriceShow, "超值数字在下");
        timeT.Run(static () => LevelPackageCtrl.SecondsLeft);
        btnIap.SetProductId(ID);
        // Assigned, not added, so repeated refreshes leave a single handler.
        btnIap.Completed = Reward;
    }

    public void Reward() => ShopGoods.Take(ID);

    /// <summary>Answers a tap beside the button.</summary>
    public void OnClick() => UIManager.It.ShowTips(LL("点击购买"));
}
