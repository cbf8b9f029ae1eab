using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>The tutorial on the landmark has ended.</summary>
public sealed class Command_appenUI_afterShidaiDibiaoEnd : OfferCommand
{
    protected override void OnExecute() => Queue(new Command_check_7day());
}
