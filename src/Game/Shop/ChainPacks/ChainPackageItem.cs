using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.ChainPacks;

/// <summary>A pack of a chain: taken, on offer, or locked behind the one before it.</summary>
public sealed class ChainPackageItem : UIBase
{
    public ButtonGroup btnGroup = null!;
    public ItemListView itemList = null!;

    /// <summary>Lies over the button until it is this pack's turn.</summary>
    public Button btnLocked = null!;

    /// <summary>The arrow from the pack before it.</summary>
    public SceneObject arrowTag = null!;

    [Node(".")] public Image bgImg = null!;

    private int chain_id;
    private int chain_index;
    private int shop_id;

    public void SetData(int chain_id, int chain_index, int shop_id)
    {
        (this.chain_id, this.chain_index, this.shop_id) = (chain_id, chain_index, shop_id);
        RefreshView();
    }

    public override void RefreshView()
    {
        var good = ShopGoods.Row(shop_id);
        int onOffer = ChainPackageCtrl.AlreadyBuyIndex(chain_id);
        bool isTaken = chain_index < onOffer, isOnOffer = chain_index == onOffer;
        itemList.ShowOffer(RewardSystem.ParseArray(good.Rewards), isTaken);
        if (isTaken)
            btnGroup.Show(LL("已获得"), null);
        else
            btnGroup.ShowByShopConfig(good, LL("免费"), RewardAdsButton.E_ad.chain_package, Reward);
        btnGroup.SetEnable(!isTaken);
        btnGroup.SetGray(isTaken);
        btnLocked.Object.Active = chain_index > onOffer;
        arrowTag.Active = chain_index > 0;
        bgImg.Sprite = Sprites.Get(isTaken ? "row_done" : isOnOffer ? "row_claim" : "row");
        GameApp.GetSystem<RedPointSystem>()
            .Check(btnGroup, isOnOffer && ChainPackageCtrl.CheckRedpointShopItem(shop_id));
    }

    public void Reward() => ShopGoods.Take(shop_id);

    protected override void OnCreate() => btnLocked.Clicked += () => UIManager.It.ShowTips(LL("需要先购买前一个礼包"));
}
