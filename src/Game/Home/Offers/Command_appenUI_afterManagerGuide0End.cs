using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>The first tutorial on managers has ended.</summary>
public sealed class Command_appenUI_afterManagerGuide0End : OfferCommand
{
    protected override void OnExecute() => Queue(new Command_check_tehui());
}
