/*
 * Shows one good with its price and reports the player's consent through a callback. Offer fills
 * the widgets and arms the buy button; the window itself takes no payment, as the caller's
 * callback does the selling and checks again whether it may.
 */
using Kelvory.Engine.Audio;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Platform.Payments;

/// <summary>The cashier's counter: the good, its price, and one question.</summary>
public sealed class CashierContent : UIPanelModule, ISample
{
    private const int SampleGood = 32;

    public Image goodIcon = null!;
    public Label goodCountT = null!;
    public Label goodNameT = null!;
    public FuncButton btnBuy = null!;

    public void Offer(ShopData good, PriceTag price, Action accepted)
    {
        goodIcon.Sprite = Sprites.Find(good.Icon) ?? Sprites.Get("wrapped_gift");
        // A good without an entry in ShopGoods, or without an amount, shows no count.
        goodCountT.Text = ShopGoods.Of(good.ID)?.AmountOf(good) is { } amount ? $"x{amount.CountToString()}" : "";
        goodNameT.Text = LanguageConfig.Get(good.Name);
        btnBuy.SetMainIcon(price.Icon);
        btnBuy.SetMainText(price.Text);
        btnBuy.AddListener(() =>
        {
            // A second click while the window closes must not buy again.
            if (Panel.State != UIPanel.PanelState.Opened)
                return;
            Panel.Close();
            Sounds.Play("ui_buy");
            accepted();
        });
    }

    public void ShowSample()
    {
        // The empty callback lets the sample's button close the window without a sale.
        var good = TableManager.It.table.ShopDataByID[SampleGood];
        Offer(good, Services.Payments.PriceOf(good), static () => { });
    }
}
