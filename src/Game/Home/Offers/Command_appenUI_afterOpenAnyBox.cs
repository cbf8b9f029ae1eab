using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>Queues the offers that follow a tap on a chest in the shop.</summary>
public sealed class Command_appenUI_afterOpenAnyBox : OfferCommand
{
    protected override void OnExecute()
    {
        if (!Save.CheckIsFirstDay())
            QueueOnceADay(ref Save.PopChainePackage1, new Command_check_chain_instructor());
    }
}
