/*
 * Offers the button until adverts are removed; the listener on adFree redraws the home buttons
 * when the flag changes, so a purchase takes this one away.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Shop.NoAdverts;

/// <summary>Opens the offer that removes adverts.</summary>
public sealed class NoAdvertsHomeButton() : HomeButton(E_unlock.去广告)
{
    public override Button Button => Home.btnFreeAd;

    protected override bool IsOffered => !SaveMgr.It.adFree.Value;

    public override void OnStarted() => SaveMgr.It.adFree.AddListener(Home.DrawButtons, false, Home.Life);

    protected override void Enter() => UIManager.It.Open<NoAdContent>(UILayer.front);
}
