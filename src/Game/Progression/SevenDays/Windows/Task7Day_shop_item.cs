using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Progression.SevenDays.Windows;

/// <summary>The row of one of a day's gifts: free, for an advert, or for sale.</summary>
public sealed class Task7Day_shop_item : UIBase
{
    public ButtonGroup btnGroup = null!;
    public Label item_list_des_txt = null!;
    public Label discountT = null!;
    public SceneObject itemContainer = null!;
    public SceneObject item_buy_black_mask = null!;
    public RowSlide need_move = null!;

    /// <summary>Its row of the table ShopData.</summary>
    public int ID { get; private set; }

    private ShopData Gift => ShopGoods.Row(ID);

    public void SetData(int id, int index)
    {
        ID = id;
        need_move.Begin(index);
        item_list_des_txt.Text = LL(Gift.Name);

        // With its own id: the row may show another gift by the time that an advert or a purchase ends.
        btnGroup.ShowByShopConfig(Gift, LL("免费"), RewardAdsButton.E_ad.daily_package, () => Reward(id));
    }

    public override void RefreshView()
    {
        bool isSoldOut = SevenDayGoods.IsSoldOut(Gift);
        GameApp.GetUtility<AwardUtility>().Replace(Gift.Rewards, itemContainer, .95f);
        btnGroup.Object.Active = !isSoldOut;
        item_buy_black_mask.Active = isSoldOut;
        discountT.ShowWorth(Gift.PriceShow, "双行超值无大小");
    }

    private static void Reward(int id)
    {
        ShopGoods.Take(id);
        EventManager.instance.Raise(new Task7DayBtn.Event_flushDayShow());
    }
}
