using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Managers;

/// <summary>The rules of the managers.</summary>
public static class InstructorUtil
{
    private static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>The level that an area's manager needs for it to train by itself; 0 when it needs no manager.</summary>
    public static int CanAutoNeedLevel(int areaId) =>
        AreaRows.Rank(areaId, Math.Max(1, Home.RankOf(areaId)))?.ManageLevel ?? 0;

    public static bool CanAutoTraining(int areaId)
    {
        int manager = Home.managerPlanDatas.Value.Find(plan => plan.areaId == areaId).managerId;
        return Home.ManagerDatas[manager].level >= CanAutoNeedLevel(areaId);
    }
}
