using Kelvory.Game.Activities.SignIn;

namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>Offers the day's sign-in gift until it is claimed.</summary>
public sealed class Command_check_7day : OfferCheck
{
    protected override Action? OnExecute() => Daily7DayCtrl.CheckNeedShow() ? Show : null;

    private static void Show()
    {
        // The player may have claimed it while this waited in the queue.
        if (Daily7DayCtrl.CheckNeedShow())
            UIManager.It.Open<Daily7DayContent>(UILayer.front);
    }
}
