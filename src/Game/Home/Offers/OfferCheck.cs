using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Offers;

/// <summary>Asks whether an offer is due. It answers with the action that opens the offer, or with null.</summary>
public abstract class OfferCheck : Command<Action?>
{
    protected static bool IsOpen(E_unlock feature) => GameApp.GetUtility<UnlockUtility>().CheckForceOpen(feature);
}
