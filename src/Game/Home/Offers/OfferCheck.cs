namespace Kelvory.Game.Home.Offers;

/// <summary>Checks whether an offer is due. Returns the action that opens the offer, or null.</summary>
public abstract class OfferCheck : Command<Action?>;
