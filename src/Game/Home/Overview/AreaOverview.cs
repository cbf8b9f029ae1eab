using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Home.Overview;

/// <summary>What the overview of the base says about one area.</summary>
/// <param name="Income">Coins a minute, with all boosts.</param>
public readonly record struct AreaOverview(int AreaId, double Income, AreaOverview.State Next)
{
    private static readonly int[] showAreaIDs =
        [1, 11, 161, 121, 191, 21, 31, 41, 131, 22, 32, 42, 141, 23, 33, 43, 151];

    /// <summary>What the player can do about an area.</summary>
    public enum State
    {
        NeedsPreviousArea,
        NeedsHomeLevel,
        CanUnlock,
        CanUpgrade,
        CanRankUp,
        RankingUp,

        /// <summary>It has no levels to buy.</summary>
        CanVisit,
    }

    public Config.Rows.BuildingBaseData Row => Tables.BuildingBaseDataByID[AreaId];

    private static Table Tables => TableManager.It.table;

    private static FactoryData Base => SaveMgr.It.mainFactory;

    /// <summary>The areas of this era, in the order in which a recruit passes them.</summary>
    public static List<AreaOverview> All() =>
    [
        .. ProductLine.It.nodes.Select(static node => node.id).Distinct()
            .Where(static id => showAreaIDs.Contains(id)
                && Tables.BuildingBaseDataByID.GetValueOrDefault(id)?.NeedAge <= Base.EvolutionLv.Value)
            .Select(Of),
    ];

    public static AreaOverview Of(int areaId) => new(
        areaId, Base.RankOf(areaId) > 0 ? IncomeUtil.GetMachineIncome_PerMin(Base, areaId, calc_boost: true) : 0,
        StateOf(areaId));

    /// <summary>The areas with levels that earn least and most (the first in a tie); 0 if none earns.</summary>
    public static (int Least, int Most) Extremes(IEnumerable<AreaOverview> areas)
    {
        var earning = areas.Where(static area => area.Income > 0 && HasLevels(area.AreaId)).DefaultIfEmpty().ToList();
        return (earning.MinBy(static area => area.Income).AreaId, earning.MaxBy(static area => area.Income).AreaId);
    }

    private static bool HasLevels(int areaId) => areaId is not (11 or 191);

    private static State StateOf(int areaId)
    {
        var row = Tables.BuildingBaseDataByID[areaId];
        if (Base.RankDatas[areaId].rank_upgrading)
            return State.RankingUp;
        if (Base.RankOf(areaId) == 0)
        {
            return row.PreviousBuildingID > 0 && Base.RankOf(row.PreviousBuildingID) <= 0 ? State.NeedsPreviousArea
                : Base.FactoryLevel.Value < row.FactoryLevel ? State.NeedsHomeLevel
                : State.CanUnlock;
        }

        if (!HasLevels(areaId))
            return State.CanVisit;
        var nextRank = TrainingUtil.CanUpgradeRank(Base, areaId, out _, out _, out _);
        bool isReady = TrainingUtil.RankFinishProgress(Base, areaId) >= 1;
        return isReady && nextRank == TrainingUtil.CanUpgradeRankResult.Seccess ? State.CanRankUp : State.CanUpgrade;
    }
}
