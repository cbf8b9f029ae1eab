/*
 * Draws a package from two rows: its own for the limit, and the shop row it points to for price
 * and rewards. The purchase goes through ShopGoods.Take, and the redraw after it reads the
 * remaining count again from IndentActiveSystem, so the cell keeps no count itself.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Lists;

namespace Kelvory.Game.Activities.OrderEvent.Windows;

/// <summary>A pack of the order event.</summary>
public sealed class IndentActiveShopListItem : UIBase, LoopGridLayout.IListItem
{
    public Label titleT = null!;
    public Label discountT = null!;
    public ItemListView itemList = null!;
    public ButtonGroup btnGroup = null!;
    public Label leftCountT = null!;
    public SceneObject soldOutShow = null!;

    private IndentActive_Package data = null!;

    public void Init(SceneObject datacontent) => btnGroup.SetEnable(true);

    public void UpdateData(int index, object? _target)
    {
        data = (IndentActive_Package)_target!;
        RefreshView();
    }

    public override void RefreshView()
    {
        var good = ShopGoods.Row(data.ShopID);
        int left = GameApp.GetSystem<IndentActiveSystem>().PurchasesLeft(data);
        titleT.Text = $"{LL("订单积分活动礼包")} {data.ID}";
        discountT.ShowWorth(good.PriceShow);
        itemList.ShowWithDetails(RewardSystem.ParseArray(good.Rewards));
        (soldOutShow.Active, btnGroup.Object.Active) = (left <= 0, left > 0);
        // With a limit of 3 and one bought this reads 2/3. A limit of 1 shows no count.
        leftCountT.Text = left > 0 && data.LimitUseCount > 1 ? $"{LL("剩余")} {left}/{data.LimitUseCount}" : "";
        // The callback holds the shop row of this refresh, so the button must be set up again
        // whenever the cell gets another package.
        btnGroup.ShowByShopConfig(good, LL("免费"), RewardAdsButton.E_ad.indent_active, () =>
        {
            ShopGoods.Take(good.ID);
            RefreshView();
        });
    }
}
