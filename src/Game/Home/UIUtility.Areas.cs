using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Home;

// Queries about areas for the task tracker.
public sealed partial class UIUtility
{
    public enum BuildingStatus
    {
        NotBuilt,
        LevelsToRaise,
        ReadyForNextRank,

        /// <summary>At its last rank, or waiting for an era or a home level.</summary>
        Held,
    }

    public BuildingStatus CheckBuildingStatus(int areaId)
    {
        var factory = SaveMgr.It.mainFactory;
        if (factory.RankOf(areaId) == 0)
            return BuildingStatus.NotBuilt;
        var answer = TrainingUtil.CanUpgradeRank(factory, areaId, out _, out _, out _);
        if (answer != TrainingUtil.CanUpgradeRankResult.Seccess)
            return BuildingStatus.Held;
        return TrainingUtil.RankFinishProgress(factory, areaId) is >= 0 and < 1
            ? BuildingStatus.LevelsToRaise
            : BuildingStatus.ReadyForNextRank;
    }

    public AreaID_componentAndName GetNameOpenHandleStruct(int id) =>
        new(id, () => OpenArea(id), LanguageConfig.Get(TableManager.It.table.BuildingBaseDataByID[id].NameKey));

    private static void OpenArea(int id)
    {
        if (Factory.It?.machines.GetValueOrDefault(id) is { } area)
            (area.sendClickAction?.OnClick ?? area.OnClick)();
        else
            Log.Error($"追踪打开失败{id}");
    }

    /// <summary>An area's name, and an action that does what a tap on it does.</summary>
    public readonly record struct AreaID_componentAndName(int areaId, Action openHandle, string name);
}
