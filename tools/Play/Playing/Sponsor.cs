using Kelvory.Game.Activities.Eras;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Play.Playing;

/// <summary>Pays for whatever the buyer wants and skips every wait: the base of a later day, within a second.</summary>
public static class Sponsor
{
    private const int RankCoins = 10_000;

    /// <summary>Ends at that home level, or when nothing is left to buy. Eras begin at their own levels.</summary>
    public static void BuildUpTo(Session session, int level)
    {
        var (home, inventory) = (Session.Home, SaveMgr.It.InventoryCtrl);
        int ownRankCoins = inventory.GetCountByID(TrainingUtil.RankCoinID);
        inventory.AppendByID(TrainingUtil.RankCoinID, RankCoins);
        while (home.FactoryLevel.Value < level && Buyer.Choose() is { } offer)
        {
            home.Coin.Value = offer.Price;
            offer.Buy();
            foreach (int area in home.RankDatas.Where(one => one.Value.rank_upgrading).Select(one => one.Key).ToList())
                TrainingUtil.JumpRankBuildTime(home, area);
            // A home level is granted a frame after the purchase that earns it.
            session.Step();
            if (EraProgress.HasNextEra && EraProgress.HasHomeLevel)
                session.EnterNextEra();
        }

        home.Coin.Value = 0;
        inventory.TryReduceByID(
            TrainingUtil.RankCoinID, inventory.GetCountByID(TrainingUtil.RankCoinID) - ownRankCoins);
    }
}
