using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using static Kelvory.Game.Areas.Rules.TrainingUtil;

namespace Kelvory.Game.Tests.Areas.Rules;

/// <summary>
/// Plays the real tables by the real rules. The buyer waits for coins as long as it takes, gets the rank coins that
/// orders would bring, and enters an era as soon as his home level allows it.
/// </summary>
public sealed class GreedyBuyerTests : AreaTest
{
    [Fact]
    public void Always_buying_the_cheapest_thing_reaches_the_highest_home_level_and_never_lowers_the_income()
    {
        UnlockDefaults(Home);
        double income = 0;
        while (Home.FactoryLevel.Value < Const.FactoryMaxLevel)
        {
            EnterNextEra();
            double now = IncomeUtil.Calc(Home, calc_boost: true);
            Assert.InRange(now, Math.Max(income, 1), double.MaxValue);
            income = now;

            var offers = Tables.BuildingBaseData.SelectMany(area => Offers(area.ID)).ToList();
            Assert.True(offers.Count > 0, $"Nothing is left to buy at home level {Home.FactoryLevel}");
            var (price, buy) = offers.MinBy(offer => offer.Price);
            Home.Coin.Value = price;
            int updates = Updates.Count;
            buy();
            Assert.Equal((0, updates + 1), (Home.Coin.Value, Updates.Count));
            Frames(1);
        }

        Assert.All(AllTrainingIDs, camp => Assert.True(Home.RankOf(camp) > 0));
    }

    private static void EnterNextEra()
    {
        if (!Tables.EvolutionDataByID.TryGetValue(Home.EvolutionLv.Value + 1, out var era)
            || Home.FactoryLevel.Value < era.FactoryLevel)
        {
            return;
        }

        Home.UpgradeEvolutionLv();
        Boost.EvolutionIncomeRate.Value = era.IncomeIncrease;
        UnlockDefaults(Home);
    }

    private static IEnumerable<(double Price, Action Buy)> Offers(int area)
    {
        var row = AreaRows.Base(area)!;
        if (IsOnOffer(Home, area) && Home.FactoryLevel.Value >= row.FactoryLevel)
            yield return (AreaRows.Coins(row.NeedSpendCoin), () => WithoutWait(Unlock(Home, area, free: false)));
        if (CanUpgradeIncome(Home, area, out double price))
            yield return (price, () => UpgradeIncome(Home, area));
        if (CanUpgradeSpeed(Home, area, out price))
            yield return (price, () => UpgradeSpeed(Home, area));
        if (CanUpgradeSlot(Home, area, out price))
            yield return (price, () => UpgradeSlot(Home, area));
        if (CanUpgradeRank(Home, area, out price, out int rankCoins, out _) == CanUpgradeRankResult.Seccess
            && RankFinishProgress(Home, area) >= 1)
        {
            yield return (price, BuyRank);
        }

        void BuyRank()
        {
            Inventory.AppendByID(RankCoinID, rankCoins);
            WithoutWait(UpgradeRank(Home, area));
        }

        void WithoutWait(bool begun)
        {
            Assert.True(begun);
            JumpRankBuildTime(Home, area);
        }
    }
}
