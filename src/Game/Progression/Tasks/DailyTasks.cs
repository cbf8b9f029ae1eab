/*
 * Derives a daily task's state on demand from the claimed IDs in the save and its progress in
 * TaskSystem, storing nothing.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>The state of today's tasks.</summary>
public static class DailyTasks
{
    public static TaskProgress ProgressOf(TaskDailyData task) => GameApp.GetSystem<TaskSystem>()
        .CheckRegisteTaskFinish(TaskSystem.E_taskKind.daily, task.TargetType, task.TargetValue, 0);

    /// <summary>
    /// Claimed is tested first, since a claimed task that still meets its target would otherwise
    /// show as Claimable.
    /// </summary>
    public static E_taskState StateOf(TaskDailyData task) =>
        GameApp.GetModel<SaveModel>().taskDaily_finishId.Contains(task.TaskID) ? E_taskState.Claimed
        : ProgressOf(task).Done ? E_taskState.Claimable
        : E_taskState.Open;
}
