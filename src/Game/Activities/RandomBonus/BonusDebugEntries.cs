using System.ComponentModel;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.Activities.RandomBonus;

/// <summary>The debug console's entries for the random bonuses, of which the home screen offers only two.</summary>
public sealed class BonusDebugEntries : IDebugEntries
{
    [Description("Random bonus (1 speed, 2 coins, 3 income, 4 carnival)")]
    public int Bonus { get; set; } = 1;

    [Description("Offer that bonus")]
    public void OfferBonus() => UIManager.It.Open<RandomBuffPanel>(UILayer.front)
        ?.SetData((RandomBuff.E_randombuff)Bonus, RandomOffers.DrawCoins());
}
