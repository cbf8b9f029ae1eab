/*
 * Turns a claimable daily task into points on two counters, records its id as finished, and then
 * tells the daily window.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>Claims a daily task that is done. Its reward is points, for the day and for the week.</summary>
public sealed class Command_taskDaily_finish : Command
{
    public required TaskDailyData task;

    protected override void OnExecute()
    {
        // Any other state leaves points, ids and log untouched.
        if (DailyTasks.StateOf(task) != E_taskState.Claimable)
            return;
        var save = GameApp.GetModel<SaveModel>();
        SDKManager.LogRewardGet(RewardKinds.DailyTask, task.TaskID);
        save.taskDailyProgressNum += task.addProgress;
        save.taskWeeklyProgressNum += task.addProgress;
        save.taskDaily_finishId.Add(task.TaskID);
        // Raised after the save model has changed, so that listeners read the new totals; 20
        // points raise both counters by 20.
        EventManager.instance.Raise(new TaskDailyPanel.Event_progress_change());
        EventManager.instance.Raise(new TaskDailyPanel.Event_finishAnyTask());
    }
}
