using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>The celebration of the home level that offers to remove the adverts has closed.</summary>
public sealed class Command_appenUI_showNoAD : OfferCommand
{
    protected override void OnExecute() => Queue(new Command_check_noAd());
}
