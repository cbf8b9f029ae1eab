using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>Queues the offers that follow the first tutorial on heroes.</summary>
public sealed class Command_appenUI_afterManagerGuide0End : OfferCommand
{
    protected override void OnExecute() => Queue(new Command_check_tehui());
}
