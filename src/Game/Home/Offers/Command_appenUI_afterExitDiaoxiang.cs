using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>The statue's window has closed.</summary>
public sealed class Command_appenUI_afterExitDiaoxiang : OfferCommand
{
    protected override void OnExecute()
    {
        if (!Save.CheckIsFirstDay())
            QueueOnceADay(ref Save.PopChainePackage2, new Command_check_chain_diaoxiang());
    }
}
