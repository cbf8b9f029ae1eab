using Kelvory.Game.Activities.SignIn;

namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>The day's sign-in gift, while it is not taken.</summary>
public sealed class Command_check_7day : OfferCheck
{
    protected override Action? OnExecute() => Daily7DayCtrl.CheckNeedShow() ? Show : null;

    private static void Show()
    {
        // The player may have fetched it while this waited in the queue.
        if (Daily7DayCtrl.CheckNeedShow())
            UIManager.It.Open<Daily7DayContent>(UILayer.front);
    }
}
