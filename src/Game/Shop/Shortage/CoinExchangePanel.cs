/*
 * Shows how much of an item is missing and offers two ways to get it: paying jewels or going to
 * its source. SetData builds the Shortfall that both button handlers read, so it must run before
 * either is tapped. Payment and stock are left to Shortfall.Buy; the panel only reacts to its
 * result.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Audio;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Shop.Shortage;

/// <summary>Sells what is missing of an item for jewels, or leads to where it is earned.</summary>
public sealed class CoinExchangePanel : UIPanelModule, ISample
{
    public Label title_txt = null!;
    public Label get_source_txt = null!;
    public FuncButton getBtn = null!;
    public FuncButton buyBtn = null!;
    public ItemListView awards_container = null!;

    private Shortfall shortfall = null!;

    /// <summary>
    /// Depends on a source text, not on a price, so an item with JewelBuy 0 can pass; SetData then
    /// hides the buy button.
    /// </summary>
    public static bool CanExchange(int itemId) => Shortfall.SourceOf(itemId) != null;

    public override void OnInit()
    {
        getBtn.AddListener(_turnToObtainPage);
        buyBtn.AddListener(Buy);
    }

    /// <param name="coinType">The item that is short.</param>
    /// <param name="num">The whole amount that was asked for.</param>
    public void SetData(int coinType, int num)
    {
        // Measured against the stock at this moment: 30 asked for with 12 held leaves a Count of
        // 18, and 30 or more held leaves 0.
        shortfall = Shortfall.Of(coinType, num);
        title_txt.Text = LanguageConfig.Format("资源不足", shortfall.Item.ColouredName());
        get_source_txt.Text = Shortfall.SourceOf(coinType) is { } source ? LL(source) : "";
        buyBtn.Object.Active = shortfall.IsForSale;
        buyBtn.SetSubText(GameApp.GetUtility<UIUtility>().CheckCoinEnough(Const.JewelID, shortfall.Jewels));
        awards_container.ShowOffer([new(coinType, shortfall.Count)]);
    }

    public void ShowSample() => SetData(Const.ManagerRankCoinID, 30);

    private void Buy()
    {
        // On false nothing was bought, so the panel stays open and no event is raised.
        if (!shortfall.Buy())
            return;
        audio_controller.Instance.Play("ui_buy");
        Panel.Close();
        EventManager.instance.Raise(new Event_exchange_suc());
        // Comes after Close and the purchase, so that the panel beneath can show the new amounts.
        UIPanelStack.It.RefreshStackTopPanel();
    }

    private void _turnToObtainPage() => ItemSources.GoTo(shortfall.Item.ID);

    /// <summary>A shortfall was bought.</summary>
    public sealed class Event_exchange_suc : BaseEvent;
}
