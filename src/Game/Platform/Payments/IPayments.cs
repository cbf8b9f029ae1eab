using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Platform.Payments;

/// <summary>Takes the price of those goods of the shop that are purchases.</summary>
public interface IPayments
{
    /// <summary>What a buy button shows now.</summary>
    PriceTag PriceOf(ShopData good);

    /// <summary>Asks the player and takes the price. If that fails, the player has been told why.</summary>
    /// <param name="good">What is bought.</param>
    /// <param name="deliver">Called in the same step in which the price is taken: no save comes between.</param>
    /// <param name="isAllowed">Checked before the player is asked, and again just before the price is taken.</param>
    void Buy(ShopData good, Action deliver, Func<bool>? isAllowed = null);
}
