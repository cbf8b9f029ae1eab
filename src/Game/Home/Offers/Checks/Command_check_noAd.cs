using Kelvory.Game.Shop.NoAdverts;

namespace Kelvory.Game.Home.Offers.Checks;

/// <summary>The offer to remove the adverts, until it is bought.</summary>
public sealed class Command_check_noAd : OfferCheck
{
    protected override Action? OnExecute() =>
        NoAdGoods.IsOnOffer ? () => UIManager.It.Open<NoAdContent>(UILayer.front) : null;
}
