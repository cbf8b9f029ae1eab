using Kelvory.Game.Home.Popups;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Offers;

/// <summary>Base of the commands that queue offers, which are shown once the home screen is on top.</summary>
public abstract class OfferCommand : Command
{
    protected static SaveModel Save => GameApp.GetModel<SaveModel>();

    /// <summary>Replaces the home screen's queue with the offers that are due. The last shows first.</summary>
    protected static void Queue(params OfferCheck[] checks) => GameApp.GetSystem<BackLobbyExcuteSystem>()
        .AppendActions(new Stack<Action>(checks.Select(check => GameApp.SendCommand(check)).OfType<Action>()));

    /// <summary>Queues the offer unless the day's flag is set. The flag is used up even if nothing is due.</summary>
    protected static void QueueOnceADay(ref bool offeredToday, OfferCheck check)
    {
        if (offeredToday)
            return;
        offeredToday = true;
        Queue(check);
    }
}
