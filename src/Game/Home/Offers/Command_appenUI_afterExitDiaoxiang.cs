using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>Queues the offers that follow the closing of the statue's window.</summary>
public sealed class Command_appenUI_afterExitDiaoxiang : OfferCommand
{
    protected override void OnExecute()
    {
        if (!Save.CheckIsFirstDay())
            QueueOnceADay(ref Save.PopChainePackage2, new Command_check_chain_diaoxiang());
    }
}
