using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;

namespace Kelvory.Game.Managers;

// A plan is the assignment of a hero to a camp. A camp has one hero at most, and a hero one camp.
public static partial class InstructorUtil
{
    public static bool AreaCanPlan(int areaId) => TrainingUtil.AreaIsTraining(areaId);

    /// <summary>Puts the hero in charge of the camp, ending the assignments that both had.</summary>
    public static void Assign(int instructorId, int areaId) => IncomeUtil.ChangeOnce(() =>
    {
        CanclePlanByAreaID(areaId);
        CanclePlanByInstructorID(instructorId);
        Plan(instructorId, areaId);
    });

    /// <summary>Adds an assignment without any check. See <see cref="Assign"/>.</summary>
    public static void Plan(int instructorID, int areaID)
    {
        Home.managerPlanDatas.Add(new(instructorID, areaID));
        EventManager.instance.Raise(new InstructorPlanEvent { areaId = areaID, instructorId = instructorID });
    }

    /// <summary>Takes the camp's hero off it, if it has one.</summary>
    public static void CanclePlanByAreaID(int areaId)
    {
        if (AreaHasPlan(areaId, out int hero))
            RemovePlan(hero, areaId);
    }

    /// <summary>Takes the hero off their camp, if they have one.</summary>
    public static void CanclePlanByInstructorID(int instructorID)
    {
        if (InstructorIsPlaned(instructorID, out int area))
            RemovePlan(instructorID, area);
    }

    /// <summary>Whether a hero works in the area, and which.</summary>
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

    /// <summary>Whether the hero works in an area, and in which.</summary>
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

    /// <summary>Whether the player owns a hero of the line who works nowhere. Asking allocates nothing.</summary>
    public static bool HasUnplanned(SoldierType type)
    {
        foreach (var row in InstructorRows.All)
        {
            if ((SoldierType)row.Type == type && IsIdle(row.ID))
                return true;
        }

        return false;
    }

    /// <summary>Finds the first idle hero whose line has a built camp without one. Both are 0 if it fails.</summary>
    public static bool TryGetCanPlan(out int areaId, out int instructorId)
    {
        foreach (var row in InstructorRows.All)
        {
            instructorId = row.ID;
            areaId = IsIdle(row.ID) ? FreeCampOf((SoldierType)row.Type) : 0;
            if (areaId != 0)
                return true;
        }

        (areaId, instructorId) = (0, 0);
        return false;
    }

    /// <summary>The level that an area's hero needs for it to train by itself; 0 when it needs no hero.</summary>
    public static int CanAutoNeedLevel(int areaId) =>
        AreaRows.Rank(areaId, Math.Max(1, Home.RankOf(areaId)))?.ManageLevel ?? 0;

    public static bool CanAutoTraining(int areaId)
    {
        AreaHasPlan(areaId, out int hero);
        return GetLevel(hero) >= CanAutoNeedLevel(areaId);
    }

    private static bool IsIdle(int instructorId) => IsOwned(instructorId) && !InstructorIsPlaned(instructorId, out _);

    private static int FreeCampOf(SoldierType line) =>
        TrainingUtil.GetUnlockedTraining(line).Find(static camp => !AreaHasPlan(camp, out _));

    private static void RemovePlan(int instructorId, int areaId)
    {
        Home.managerPlanDatas.Remove(new(instructorId, areaId));
        EventManager.instance.Raise(new InstructorPlanEvent { instructorId = instructorId });
    }
}
