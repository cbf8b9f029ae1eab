using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>A chest of the shop was tapped.</summary>
public sealed class Command_appenUI_afterOpenAnyBox : OfferCommand
{
    protected override void OnExecute()
    {
        if (!Save.CheckIsFirstDay())
            QueueOnceADay(ref Save.PopChainePackage1, new Command_check_chain_instructor());
    }
}
