/*
 * Offers an amount of coins in return for an advert. OnInit connects the buttons, SetData stores
 * the amount and RefreshView prints it. SetData does not redraw, so a new amount shows only at the
 * next RefreshView. The advert button is given Accept as its callback, which grants the stored
 * amount.
 */
using Kelvory.Game.Activities.DoubleIncome;
using Kelvory.Game.Shell.Ads;

namespace Kelvory.Game.Shop.Shortage;

/// <summary>Offers coins for an advert.</summary>
public sealed class CoinNotEnoughContent : UIPanelModule, ISample
{
    public Label coinT = null!;
    public Label leftCountT = null!;
    public RewardAdsButton btnAd = null!;

    /// <summary>Leads to the offer of double income. The template hides it.</summary>
    public Button btnToDoubleContent = null!;

    /// <summary>
    /// This starting amount holds until SetData is called; ShowSample relies on it.
    /// </summary>
    public double coinValue { get; private set; } = 100000;

    public void SetData(double baseCount) => coinValue = baseCount;

    public override void OnInit()
    {
        btnAd.Init(RewardAdsButton.E_ad.coin_not_enough, LL("接受"), Accept);
        btnToDoubleContent.Clicked += () =>
        {
            Panel.Close();
            UIManager.It.Open<ADIncomex2>();
        };
    }

    public override void RefreshView()
    {
        coinT.Text = "<sprite name=Coin>"
            + ColorHelper.SetColor(NumberSuffix.GetDoubleString(coinValue), ColorHelper.text_green);
        leftCountT.Text = $"{LL("免费次数")} {CoinNotEnoughCtrl.LeftCount}";
        btnAd.titleT.Text = LL("接受");
    }

    public void ShowSample() => RefreshView();

    private void Accept()
    {
        Panel.Close();
        // Grant runs first, as the argument, so the coins are already given when the rewards
        // window is asked to open.
        UIManager.It.ShowRewards(CoinNotEnoughCtrl.Grant(coinValue), UILayer.front);
    }
}
