using Kelvory.Game.Config;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>Counts the daily tasks and the daily and weekly boxes that can be claimed.</summary>
public sealed class Command_task_checkDailyFinishNum : Command<int>
{
    protected override int OnExecute()
    {
        if (!GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.日常任务))
            return 0;
        int due = ActivityBoxes.CountDue(ActivityBoxes.Daily) + ActivityBoxes.CountDue(ActivityBoxes.Weekly);
        foreach (var task in TableManager.It.table.TaskDailyData)
        {
            if (DailyTasks.StateOf(task) == E_taskState.Claimable)
                due++;
        }

        return due;
    }
}
