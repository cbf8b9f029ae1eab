using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Managers;

/// <summary>The rules of the managers.</summary>
public static partial class InstructorUtil
{
    private static FactoryData Home => SaveMgr.It.mainFactory;

    /// <summary>The managers of a line whom the player owns.</summary>
    public static List<int> AllUnlocked(SoldierType type) =>
    [
        .. TableManager.It.table.InstructorBaseData
            .Where(row => (SoldierType)row.Type == type && Home.ManagerDatas[row.ID].level > 0).Select(row => row.ID),
    ];

    public static bool AreaCanPlan(int areaId) => TrainingUtil.AreaIsTraining(areaId);

    /// <summary>Whether a manager works in the area, and which.</summary>
    public static bool AreaHasPlan(int areaId, out int instructorId)
    {
        foreach (var plan in Home.managerPlanDatas.Value)
        {
            instructorId = plan.managerId;
            if (plan.areaId == areaId)
                return true;
        }

        instructorId = 0;
        return false;
    }

    /// <summary>Whether the manager works in an area, and in which.</summary>
    public static bool InstructorIsPlaned(int instructorId, out int areaId)
    {
        foreach (var plan in Home.managerPlanDatas.Value)
        {
            areaId = plan.areaId;
            if (plan.managerId == instructorId)
                return true;
        }

        areaId = 0;
        return false;
    }

    /// <summary>Whether the player owns a manager of the line who works nowhere. Asking allocates nothing.</summary>
    public static bool HasUnplanned(SoldierType type)
    {
        foreach (var row in TableManager.It.table.InstructorBaseData)
        {
            if ((SoldierType)row.Type == type && Home.ManagerDatas[row.ID].level > 0
                && !InstructorIsPlaned(row.ID, out _))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>The level that an area's manager needs for it to train by itself; 0 when it needs no manager.</summary>
    public static int CanAutoNeedLevel(int areaId) =>
        AreaRows.Rank(areaId, Math.Max(1, Home.RankOf(areaId)))?.ManageLevel ?? 0;

    public static bool CanAutoTraining(int areaId)
    {
        AreaHasPlan(areaId, out int manager);
        return Home.ManagerDatas[manager].level >= CanAutoNeedLevel(areaId);
    }
}
