using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>Queues the offers that follow the tutorial on exploration.</summary>
public sealed class Command_appenUI_afterTanxianEnd : OfferCommand
{
    protected override void OnExecute() => Queue(new Command_check_dayWeekGift());
}
