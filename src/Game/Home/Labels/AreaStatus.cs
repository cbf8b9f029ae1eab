using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Home.Labels;

/// <summary>What the label of an area shows: a current amount and a required one.</summary>
/// <param name="Kind">Which form of the label is shown.</param>
/// <param name="Have">
/// The home level or the elapsed seconds; for a price, the price if it is affordable and otherwise 0.
/// </param>
/// <param name="Need">The home level asked for, the seconds of the whole upgrade, or the price.</param>
public readonly record struct AreaStatus(AreaStatus.Step Kind, double Have = 0, double Need = 0)
{
    public enum Step
    {
        None,
        NeedsHomeLevel,
        CanUnlock,
        Building,
        CanUpgradeRank,
        UpgradingRank,
    }

    public bool IsMet => Have >= Need;

    public float Share => IsMet ? 1 : (float)(Have / Need);

    /// <summary>The result stays equal while the label would look the same. It allocates nothing.</summary>
    public static AreaStatus Of(FactoryData factory, int areaId)
    {
        var record = factory.RankDatas.Value.GetValueOrDefault(areaId);
        if (record.rank_upgrading)
        {
            long whole = record.rank_upgrade_need_time;
            var kind = record.rank > 0 ? Step.UpgradingRank : Step.Building;
            return new(kind, whole - TrainingUtil.GetRemainingTime(factory, areaId), whole);
        }

        return record.rank > 0 ? OfBuilt(factory, areaId) : OfSite(factory, areaId);
    }

    private static AreaStatus OfBuilt(FactoryData factory, int areaId) =>
        TrainingUtil.RankFinishProgress(factory, areaId) >= 1
        && TrainingUtil.CanUpgradeRank(factory, areaId, out double cost, out _, out _)
            == TrainingUtil.CanUpgradeRankResult.Seccess
        && factory.Coin.Value >= cost
            ? new(Step.CanUpgradeRank, cost, cost)
            : default;

    private static AreaStatus OfSite(FactoryData factory, int areaId)
    {
        if (AreaRows.Base(areaId) is not { } row)
            return default;
        if (factory.FactoryLevel.Value < row.FactoryLevel)
            return new(Step.NeedsHomeLevel, factory.FactoryLevel.Value, row.FactoryLevel);
        double cost = AreaRows.Coins(row.NeedSpendCoin);
        return new(Step.CanUnlock, factory.Coin.Value >= cost ? cost : 0, cost);
    }
}
