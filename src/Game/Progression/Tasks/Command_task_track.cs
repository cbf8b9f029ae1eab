using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.Tasks.Tracking;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>The "go" of a task: takes the player to the area or the feature that the task is about.</summary>
public sealed class Command_task_track : Command
{
    public const int NoTask = -1;

    // Values of a template's BuildingID. Other values below 1 name features, and those above name areas.
    internal const int NamedByTheTask = -1;
    internal const int Nowhere = 0;

    /// <summary>The main task that asks, if it is one.</summary>
    public int taskMainId = NoTask;

    /// <summary>The task template.</summary>
    public int taskType;

    public int targetParameter;

    /// <summary>The hero that is meant. A main task brings its own.</summary>
    public int taskMainParameter;

    public static Command_task_track For(TaskMainData task) =>
        new() { taskMainId = task.TaskID, taskType = task.TargetType, targetParameter = task.TargetParameter };

    /// <summary>Whether tasks of a template have a place to go to.</summary>
    public static bool LeadsSomewhere(int taskType) =>
        TableManager.It.table.TaskTemplateDataByTaskID[taskType].BuildingID != Nowhere;

    protected override void OnExecute()
    {
        var tables = TableManager.It.table;
        var template = (E_taskTemplate)taskType;
        int fixedTarget = tables.TaskTemplateDataByTaskID[taskType].BuildingID;
        int target = fixedTarget == NamedByTheTask ? targetParameter : fixedTarget;
        if (taskMainId != NoTask)
            taskMainParameter = tables.TaskMainDataByTaskID[taskMainId].TargetParameter;
        if (target < 1)
            FeatureTracking.Go(target, template, taskMainParameter);
        else if (AreaTracking.Choose(fixedTarget, targetParameter) is { } areaId)
            AreaTracking.Go(areaId, template, taskMainId).Forget();
    }
}
