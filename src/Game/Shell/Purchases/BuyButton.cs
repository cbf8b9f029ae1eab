using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Platform;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Shell.Purchases;

/// <summary>The button of every purchase. It shows the price, and handles payment and delivery.</summary>
public sealed class BuyButton : UIBase, ISample
{
    /// <summary>A price may follow the income, and a new day may bring new stock.</summary>
    private const float RefreshSeconds = 1;

    [Node(".")] public FuncButton face = null!;

    /// <summary>The row that it sells, from the template or from <see cref="SetProductId"/>; 0 for none yet.</summary>
    public int shopId;

    private double refreshedAt;
    private bool isGray;
    private bool isSoldOut;

    /// <summary>Runs after the grant by shop id and is saved with it: a row's own rewards are granted here.</summary>
    public Action? Completed { get; set; }

    /// <summary>
    /// A whole purchase, also for callers without a button. A row that its <see cref="ShopGoods"/> refuse costs
    /// nothing.
    /// </summary>
    public static void Buy(ShopData good, Action? completed)
    {
        SDKManager.LogClickIAPButton($"{good.ID}");
        Services.Payments.Buy(good, Deliver, () => ShopGoods.Allows(good));

        void Deliver()
        {
            GameApp.SendCommand(new Command_pay_buyItemById { goodId = good.ID });
            Failures.Raise(completed);
            CloudSave.SaveAndUpload().Forget();
        }
    }

    public void SetProductId(int shopId)
    {
        this.shopId = shopId;
        RefreshView();
    }

    /// <summary>Greys it until it is called again. A row that is sold out is grey anyway.</summary>
    public void SetGray(bool gray)
    {
        isGray = gray;
        face.SetGray(isGray || isSoldOut);
    }

    public override void RefreshView()
    {
        refreshedAt = Clocks.RealNow;
        if (shopId == 0)
            return;
        var price = Services.Payments.PriceOf(ShopGoods.Row(shopId));
        face.SetMainIcon(price.Icon);
        face.SetMainText(price.Text);
        if (isSoldOut == price.IsSoldOut)
            return;
        isSoldOut = price.IsSoldOut;
        SetGray(isGray);
    }

    public void ShowSample() => RefreshView();

    protected override void OnCreate() => face.AddListener(() => Buy(ShopGoods.Row(shopId), Completed));

    protected override void OnEnable() => RefreshView();

    protected override void OnUpdate()
    {
        if (Clocks.RealNow - refreshedAt >= RefreshSeconds)
            RefreshView();
    }
}
