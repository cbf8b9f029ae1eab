using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Platform;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Shell.Purchases;

/// <summary>The button of every purchase. It shows the price, and sees to payment and delivery.</summary>
public sealed class BuyButton : UIBase
{
    /// <summary>A price may follow the income, and a new day may bring new stock.</summary>
    private const float RefreshSeconds = 1;

    [Node(".")] public FuncButton face = null!;

    private ShopData? good;
    private double refreshedAt;

    /// <summary>Runs after the grant by shop id and is saved with it: here a row grants the rest.</summary>
    public Action? Completed { get; set; }

    /// <summary>The whole of a purchase, also for those who have no button.</summary>
    public static void Buy(ShopData good, Action? completed)
    {
        SDKManager.LogClickIAPButton($"{good.ID}");
        Services.Payments.Buy(good, () =>
        {
            GameApp.SendCommand(new Command_pay_buyItemById { goodId = good.ID });
            Failures.Raise(completed);
            CloudSave.SaveAndUpload().Forget();
        });
    }

    public void SetProductId(int shopId)
    {
        good = TableManager.It.table.ShopDataByID[shopId];
        face.AddListener(() => Buy(good, Completed));
        RefreshView();
    }

    public override void RefreshView()
    {
        refreshedAt = Clocks.RealNow;
        if (good == null)
            return;
        var price = Services.Payments.PriceOf(good);
        face.SetMainIcon(price.Icon);
        face.SetMainText(price.Text);
        face.bgImg.Look = price.IsSoldOut ? Look.Grey : Look.Normal;
    }

    protected override void OnUpdate()
    {
        if (Clocks.RealNow - refreshedAt >= RefreshSeconds)
            RefreshView();
    }
}
