/*
 * Records the claim of a main task, lets TaskSystem work out what to show and whether a milestone
 * is due, then announces the change and saves.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;

namespace Kelvory.Game.Progression.Tasks.Claims;

/// <summary>Marks a main task as claimed and puts the next one on show. <see cref="MainTaskClaim"/> pays.</summary>
public sealed class Command_task_finish : Command
{
    public required TaskMainData task;

    protected override void OnExecute()
    {
        var save = GameApp.GetModel<SaveModel>();
        var tasks = GameApp.GetSystem<TaskSystem>();
        SDKManager.LogRewardGet(RewardKinds.MainTask, task.TaskID);
        // The id goes into both collections because Command_task_checkMainCanFinishOrGetBox
        // subtracts their counts.
        save.task_finishId.Add(task.TaskID);
        save.task_getAwardId.Add(task.TaskID);
        // Once true, the flag stays true whatever later tasks carry.
        save.task_show4 |= task.ParallelFlag == 1;
        tasks.CheckShow4TaskId();
        tasks.CheckCanGetBox();
        EventManager.instance.Raise(new TaskPanel.Event_after_get_box_flush());
        GameApp.SendCommand(new Command_save());
    }
}
