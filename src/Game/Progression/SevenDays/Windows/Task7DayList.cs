/*
 * Draws one task of the seven-day event and lets the player claim it or go where it leads. SetTask
 * binds the row to a task and draws all of it, and FlushTaskStatus redraws the progress and
 * buttons of that same task. The state is not kept in the row but asked of SevenDayEvent at each
 * draw. A claim ends by raising the event on which the open window draws itself anew.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.SevenDays.Commands;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.SevenDays.Windows;

/// <summary>The row of a task of the seven-day event.</summary>
public sealed class Task7DayList : TaskRow
{
    public Button task_list_getBtn = null!;
    public Button task_list_goBtn = null!;
    public SceneObject task_list_get_icon = null!;
    public SceneObject task_finish_black_mask = null!;
    public SceneObject awards = null!;

    public Task_7dayData task { get; private set; } = null!;

    public void SetTask(Task_7dayData task, int index)
    {
        this.task = task;
        need_move.Begin(index);
        GameApp.GetUtility<AwardUtility>().Replace(task.Reward, awards, .9f);
        FlushTaskStatus();
    }

    public void FlushTaskStatus()
    {
        var state = SevenDayEvent.StateOf(task);
        // When DrawTarget returns false, the buttons and the claimed mark stay as they were.
        if (!DrawTarget(task.TargetType, task.TargetValue, task.TargetParameter, SevenDayEvent.ProgressOf(task), state))
            return;
        task_list_getBtn.Object.Active = state == E_taskState.Claimable;
        task_list_goBtn.Object.Active = state == E_taskState.Open && Command_task_track.LeadsSomewhere(task.TargetType);
        task_list_get_icon.Active = task_finish_black_mask.Active = state == E_taskState.Claimed;
    }

    protected override void OnCreate()
    {
        // Subscribed here and not in SetTask, which runs again for a reused row and would add a
        // handler each time. The handlers read the task at the click.
        task_list_getBtn.Clicked += Claim;
        task_list_goBtn.Clicked += () => GameApp.SendCommand(
            new Command_task_track { taskType = task.TargetType, targetParameter = task.TargetParameter });
    }

    private void Claim()
    {
        if (SevenDayEvent.StateOf(task) == E_taskState.Open)
            Log.Info("任务没完成");
        GameApp.SendCommand(new Command_task7Day_finish { task = task });
        EventManager.instance.Raise(new Task7DayBtn.Event_flushDayShow());
    }

    /// <summary>The state of the seven-day tasks has changed.</summary>
    public sealed class Event_listTaskFinish : BaseEvent;
}
