/*
 * Computes progress from the current game state instead of from counted actions. TaskSystem asks
 * IsLive first and calls Read only for live templates; Read then answers yes or no for stages and
 * eras, and otherwise wraps the number from Amount, which TaskProgress caps at the target. Nothing
 * is stored here, so a result can fall again when the state does.
 */
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Areas;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;
using static Kelvory.Game.Progression.Tasks.E_taskTemplate;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>Reads the progress of a task from the game as it stands, for the templates that need no counter.</summary>
internal static class TaskMeasures
{
    /// <summary>
    /// The CountMethod that marks a template as measured; any other value sends TaskSystem to its
    /// counters or main-task records.
    /// </summary>
    private const int LiveCountMethod = 1;

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static LandmarkSystem Landmark => GameApp.GetSystem<LandmarkSystem>();

    public static bool IsLive(int targetType) =>
        TableManager.It.table.TaskTemplateDataByTaskID[targetType].CountMethod == LiveCountMethod;

    /// <summary>Null for a template that has no measure.</summary>
    public static TaskProgress? Read(int targetType, int targetValue, int param) => (E_taskTemplate)targetType switch
    {
        ClearStage => YesOrNo(Save.battle_map_index > targetValue),
        ReachEra => YesOrNo(Home.EvolutionLv.Value >= param),
        var template => Amount(template, param) is { } current ? new TaskProgress(current, targetValue) : null,
    };

    /// <summary>
    /// Shows a threshold as 0/1 or 1/1 instead of raw numbers. A ClearStage target of 6 gives 1/1
    /// once battle_map_index is 7.
    /// </summary>
    private static TaskProgress YesOrNo(bool reached) => new(reached ? 1 : 0, 1);

    /// <summary>
    /// What param means depends on the template: a key of MachineDatas, an area or a manager; the
    /// totals ignore it. Null means no measure, unlike a real 0, and makes Read return null.
    /// </summary>
    private static int? Amount(E_taskTemplate template, int param) => template switch
    {
        CampIncome or OfficeIncome => Home.MachineDatas[param].incomeLevel,
        CampSlots => Home.MachineDatas[param].slots.Count,
        CampSpeed or OfficeCrowd => Home.MachineDatas[param].speedLevel,
        Always => 1,
        LandmarkTotal => Math.Max(0, Landmark.GetTotalLevel()),
        BuildArea or AreaRank => Home.RankOf(param),
        ManagersPlaced => Home.managerPlanDatas.Value.Count,
        OrdersInAll => Save.task_history_orderFinishNum,
        ArenaFightsInAll => Save.task_history_arenaNum,
        HomeLevel => Home.FactoryLevel.Value,
        ChallengeLevel => GameApp.GetSystem<ChallegeSystem>().Cleared(ChallegeSystem.ChallegeType.Type1),
        ManagerLevel => InstructorUtil.GetLevel(param),
        LoginDays => Save.task_history_loginNum,
        GoldChestsInAll => Save.task_history_openGoldBoxNum,
        LandmarkWarriors => Landmark.GetLevel(SoldierType.Warrior).Level,
        LandmarkShooters => Landmark.GetLevel(SoldierType.Shooter).Level,
        LandmarkShields => Landmark.GetLevel(SoldierType.Knight).Level,
        _ => null,
    };
}
