/*
 * Shows one good with its reward, price and remaining stock, and buys it on a press. SetData must
 * come first, because RefreshView finds the table row by the ID stored there. A press goes through
 * ArenaShop.BuyShopItem and then redraws the whole ArenaShopContent, since the coins spent can
 * also change which other goods are affordable.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.BattleModes.Arena.Shop;

/// <summary>One good in the arena's shop.</summary>
public sealed class ArenaShopItem : UIBase
{
    private static readonly Vector2 TooltipOffset = new(0, 50);

    public Label leftCountT = null!;
    public InventoryItemUI itemUI = null!;
    public FuncButton btnFunc = null!;
    public SceneObject sellOutTag = null!;

    /// <summary>The row of <c>Arena_Shop</c> that it shows.</summary>
    public int ID { get; private set; }

    public void SetData(int id)
    {
        ID = id;
        btnFunc.AddListener(OnClick);
        RefreshView();
    }

    public override void RefreshView()
    {
        var good = TableManager.It.table.Arena_ShopByID[ID];
        var reward = RewardSystem.Parse(good.Reward);
        int stock = ArenaShop.Stock(good);
        leftCountT.Text = $"{LL("库存")}{LanguageConfig.Connect()}{stock}/{good.LimitCount}";
        ItemListView.DefualtShowInventoryItem(itemUI, reward, hideCountEq1: false);
        itemUI.SetClick((slot, _) => UIManager.It.ShowRewardDataDetail(reward, slot, TooltipOffset));
        btnFunc.SetMainText(GameApp.GetUtility<UIUtility>().CheckCoinEnough(ArenaSystem.ArenaID, good.Cost));
        sellOutTag.Active = stock <= 0;
        // The sold-out tag keeps its normal look while the other images turn grey. The normal case
        // must be set too, or an item that was once sold out would stay grey when it shows a good
        // in stock.
        foreach (var image in Object.AllBelow<Image>())
            image.Look = stock <= 0 && image.Object != sellOutTag ? Look.Grey : Look.Normal;
    }

    private void OnClick()
    {
        // The purchase runs first, as the argument. After a refusal the list is empty.
        UIManager.It.ShowRewards(ArenaShop.BuyShopItem(ID), UILayer.front);
        Object.GetAbove<ArenaShopContent>()!.RefreshView();
    }
}
