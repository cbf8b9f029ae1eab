using Kelvory.Game.Config;

namespace Kelvory.Game.Shop;

/// <summary>What happens when the player lacks the coins for something in the factory.</summary>
public static class CoinNotEnoughCtrl
{
    /// <param name="needCount">The whole price, not what is missing of it.</param>
    public static void Handle(double needCount) => UIManager.It.ShowItemEnoughTips(Const.CoinID);
}
