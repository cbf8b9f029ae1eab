using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>Queues the offer to remove adverts, after the celebration of the home level that triggers it.</summary>
public sealed class Command_appenUI_showNoAD : OfferCommand
{
    protected override void OnExecute() => Queue(new Command_check_noAd());
}
