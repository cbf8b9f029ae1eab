/*
 * Acts as a simple shopper for the played game. OffersOf asks the rules in TrainingUtil which
 * steps one area can take now, Choose picks the lowest price among all areas, and TryBuy carries
 * that offer out if the coins suffice. Offers are worked out anew from the current home at each
 * call, so one should be used before the state changes.
 */
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Play.Playing;

/// <summary>Always wants the cheapest thing on sale, and buys it by the rules that the windows use.</summary>
public static class Buyer
{
    public enum Step
    {
        Unlock,
        Income,
        Speed,
        Slot,
        Rank,
    }

    private static FactoryData Home => Session.Home;

    /// <summary>Null when nothing is on sale, at whatever price.</summary>
    public static Offer? Choose() => Offers().MinBy(offer => offer.Price);

    /// <summary>All that is on sale, whether or not the coins are enough.</summary>
    public static IEnumerable<Offer> Offers() => TableManager.It.table.BuildingBaseData.SelectMany(OffersOf);

    /// <summary>
    /// Testing the cheapest offer is enough: if it costs 100 and the home has 99 coins, nothing
    /// else can be paid either. Exactly 100 coins will do.
    /// </summary>
    public static bool TryBuy()
    {
        if (Choose() is not { } offer || offer.Price > Home.Coin.Value)
            return false;
        offer.Buy();
        return true;
    }

    private static List<Offer> OffersOf(BuildingBaseData area)
    {
        int id = area.ID;
        List<Offer> offers = [];
        // An area whose rank is being upgraded offers nothing until that has ended.
        if (Home.RankDatas.Value.GetValueOrDefault(id).rank_upgrading)
            return offers;
        // Rank 0 means not yet unlocked, so no upgrade is considered.
        if (Home.RankOf(id) == 0)
        {
            if (TrainingUtil.IsOnOffer(Home, id) && Home.FactoryLevel.Value >= area.FactoryLevel)
                offers.Add(new(id, Step.Unlock, AreaRows.Coins(area.NeedSpendCoin)));
            return offers;
        }

        if (TrainingUtil.CanUpgradeIncome(Home, id, out double price))
            offers.Add(new(id, Step.Income, price));
        if (TrainingUtil.CanUpgradeSpeed(Home, id, out price))
            offers.Add(new(id, Step.Speed, price));
        if (TrainingUtil.CanUpgradeSlot(Home, id, out price))
            offers.Add(new(id, Step.Slot, price));
        // A rank is offered only when none of the three upgrades above is. Its rank coins must
        // already be in the inventory, because Price covers the ordinary coins alone.
        if (offers.Count == 0
            && TrainingUtil.CanUpgradeRank(Home, id, out price, out int rankCoins, out _)
                == TrainingUtil.CanUpgradeRankResult.Seccess
            && SaveMgr.It.InventoryCtrl.GetCountByID(TrainingUtil.RankCoinID) >= rankCoins)
        {
            offers.Add(new(id, Step.Rank, price));
        }

        return offers;
    }

    public sealed record Offer(int Area, Step Kind, double Price)
    {
        /// <summary>
        /// Does not compare the price with the coins itself: TryBuy does that first, and Sponsor
        /// sets the coins to the price beforehand.
        /// </summary>
        public void Buy()
        {
            switch (Kind)
            {
                case Step.Unlock:
                    TrainingUtil.Unlock(Home, Area, free: false);
                    break;
                case Step.Income:
                    TrainingUtil.UpgradeIncome(Home, Area);
                    break;
                case Step.Speed:
                    TrainingUtil.UpgradeSpeed(Home, Area);
                    break;
                case Step.Slot:
                    TrainingUtil.UpgradeSlot(Home, Area);
                    break;
                case Step.Rank:
                    TrainingUtil.UpgradeRank(Home, Area);
                    break;
            }
        }
    }
}
