using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Play.Playing;

/// <summary>Always wants the cheapest thing on sale, and buys it by the rules that the windows use.</summary>
public static class Buyer
{
    private static FactoryData Home => Session.Home;

    /// <summary>Null when nothing is on sale, at whatever price.</summary>
    public static Offer? Choose() =>
        TableManager.It.table.BuildingBaseData.SelectMany(OffersOf).MinBy(offer => offer.Price);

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
        if (Home.RankDatas.Value.GetValueOrDefault(id).rank_upgrading)
            return offers;
        if (Home.RankOf(id) == 0)
        {
            if (TrainingUtil.IsOnOffer(Home, id) && Home.FactoryLevel.Value >= area.FactoryLevel)
                offers.Add(new(AreaRows.Coins(area.NeedSpendCoin), () => TrainingUtil.Unlock(Home, id, free: false)));
            return offers;
        }

        if (TrainingUtil.CanUpgradeIncome(Home, id, out double price))
            offers.Add(new(price, () => TrainingUtil.UpgradeIncome(Home, id)));
        if (TrainingUtil.CanUpgradeSpeed(Home, id, out price))
            offers.Add(new(price, () => TrainingUtil.UpgradeSpeed(Home, id)));
        if (TrainingUtil.CanUpgradeSlot(Home, id, out price))
            offers.Add(new(price, () => TrainingUtil.UpgradeSlot(Home, id)));
        if (offers.Count == 0
            && TrainingUtil.CanUpgradeRank(Home, id, out price, out int rankCoins, out _)
                == TrainingUtil.CanUpgradeRankResult.Seccess
            && SaveMgr.It.InventoryCtrl.GetCountByID(TrainingUtil.RankCoinID) >= rankCoins)
        {
            offers.Add(new(price, () => TrainingUtil.UpgradeRank(Home, id)));
        }

        return offers;
    }

    public sealed record Offer(double Price, Action Buy);
}
