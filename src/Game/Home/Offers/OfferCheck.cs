namespace Kelvory.Game.Home.Offers;

/// <summary>Asks whether an offer is due. It answers with the action that opens the offer, or with null.</summary>
public abstract class OfferCheck : Command<Action?>;
