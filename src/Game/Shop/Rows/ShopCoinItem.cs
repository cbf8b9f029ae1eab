/*
 * Draws the button of a shop row for coin income, paid in jewels or in a voucher item. RefreshView
 * in the base class sets picture and title first, then calls ShowButton.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Rows;

/// <summary>Minutes of coin income, for a voucher or for jewels.</summary>
public sealed class ShopCoinItem : ShopItemBase
{
    protected override void ShowButton()
    {
        var (item, price) = IncomeGoods.CostOf(Good);
        int held = SaveMgr.It.InventoryCtrl.GetCountByID(item);
        bool takesJewels = item == Const.JewelID;
        var button = btnGroup.Show(takesJewels ? $"{price}" : LL("打开"), Reward);
        button.SetBg(takesJewels ? SpriteHelper.btn_yellow : SpriteHelper.btn_green);
        button.SetMainIcon(takesJewels ? ItemRows.Of(item).Icon() : null);
        // Compares the held count of the item that pays: 3 held at a price of 5 passes false.
        button.SetMainTextColor(ColorHelper.CurrencyIsEnough(held >= price));
        // Replaces the purchase-limit tip that RefreshView has just set.
        tipsT.Text = takesJewels ? "" : $"{LL("拥有")}{held}";
        ShowIncomeTime();
    }
}
