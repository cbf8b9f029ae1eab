/*
 * Shows the present jar's fill, price and time, all read anew from IndentJewelPackageSystem on
 * each RefreshView. A click on the enabled button goes through Buy to ShopGoods.Take, whose
 * delivery pays out the jar and moves the system on, so the refresh after it draws the jar that
 * follows. Until the jar is full the button is disabled, and a click on it shows a tip instead.
 */
using Kelvory.Game.BaseMap.Orders;
using Kelvory.Game.Config;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Ads;
using Kelvory.Game.Shop.Goods;
using Kelvory.Game.Ui.Items;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Shop.JewelJar;

/// <summary>The jewel jar, filled as far as it is, with the button that buys it once it is full.</summary>
public sealed class Popup_IndentJewelPackage : UIPanelModule, ISample
{
    private const int Worth = 600;

    public Label titleT = null!;
    public ButtonGroup btnFunc = null!;
    public Slider progressSli = null!;
    public Label initCountT = null!;
    public Label finishCountT = null!;
    public Label currentCountT = null!;
    public Label discountT = null!;
    public Countdown timerT = null!;
    public Image jarImg = null!;

    /// <summary>The jewels that are seen through the jar's window.</summary>
    public Image heapImg = null!;

    private static IndentJewelPackageSystem system => GameApp.GetSystem<IndentJewelPackageSystem>();

    public override void OnInit() => btnFunc.SetDisableClickCallback(() => UIManager.It.ShowTips(LL("存满后才可购买")));

    public override void RefreshView()
    {
        if (system.Jar is not { } jar)
            return;
        bool isFull = system.IsFinish();
        int room = jar.FinishJewelCount - jar.InitJewelCount;
        titleT.Binding(jar.NameKey);
        btnFunc.ShowByShopConfig(ShopGoods.Row(jar.ShopID), LL("免费"), RewardAdsButton.E_ad.none, () => Buy(jar.ShopID));
        btnFunc.SetEnable(isFull);
        btnFunc.SetGray(!isFull);
        (initCountT.Text, finishCountT.Text) = ($"{jar.InitJewelCount}", $"{jar.FinishJewelCount}");
        // The slider counts from the jar's initial jewels, the heap below from zero: with 100 at
        // first, 500 at the end and 300 now, the slider stands at 0.5 and the heap at 0.6. A full
        // jar is set to 1, since its jewels can go past the finish; this also keeps a room of 0
        // from being a divisor.
        progressSli.Value = isFull ? 1 : (float)(system.Jewels - jar.InitJewelCount) / room;
        currentCountT.Text = isFull
            ? ColorHelper.SetColor(LL("存满"), ColorHelper.text_green)
            : $"<sprite name=Jewel>{system.Jewels}";
        discountT.ShowWorth(Worth);
        timerT.Object.Active = system.SecondsLeft > 0;
        timerT.Run(static () => system.SecondsLeft);
        jarImg.Sprite = Sprites.Find($"piggy_{jar.ID}") ?? Sprites.Get("piggy_3");
        heapImg.FillAmount = isFull ? 1 : (float)system.Jewels / jar.FinishJewelCount;
    }

    public void ShowSample()
    {
        system.OpenPackage(1);
        for (int i = 0; i < 5; i++)
            system.OnFinishIndent(IndentCore.IndentQuality.Diff);
        RefreshView();
    }

    private void Buy(int shopId)
    {
        ShopGoods.Take(shopId);
        RefreshView();
    }
}
