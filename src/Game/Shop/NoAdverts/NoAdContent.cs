using Kelvory.Game.Shell.Purchases;

namespace Kelvory.Game.Shop.NoAdverts;

/// <summary>The offer that removes adverts. The grant by shop id does that; the window only closes.</summary>
public sealed class NoAdContent : UIPanelModule
{
    public BuyButton btnIap = null!;

    public override void OnInit() => btnIap.Completed = OnBuySeccess;

    private void OnBuySeccess()
    {
        UIManager.It.ShowTips(LL("免传令_已购买"));
        Panel.Close();
    }
}
