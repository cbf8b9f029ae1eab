using Kelvory.Game.Home.Offers.Checks;

namespace Kelvory.Game.Home.Offers;

/// <summary>Queues the offers of a new session: on the first day only the sign-in.</summary>
public sealed class Command_appenUI_afterLogin : OfferCommand
{
    protected override void OnExecute()
    {
        if (Save.CheckIsFirstDay())
            Queue(new Command_check_7day());
        else
            Queue(new Command_check_7day(), new Command_check_tehui(), new Command_check_noAd());
    }
}
