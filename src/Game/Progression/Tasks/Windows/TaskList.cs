/*
 * Shows the main task that stands at a fixed place among those on show. The page calls SetIndex
 * once per opening and FlushTaskStatus repeatedly; the latter asks TaskSystem which task now holds
 * that place, so a row changes its task without being told. A tap claims the task or leads to it.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>The row of one of the main tasks on show.</summary>
public sealed class TaskList : TaskRow
{
    /// <summary>What shows only while the row has a task.</summary>
    [Node("need_move")] public SceneObject task_list_hide = null!;

    public FuncButton task_list_getBtn = null!;
    public Label task_list_lock_txt = null!;
    public UI_award_icon _award = null!;

    [Node("locked")] private SceneObject locked = null!;
    private int _index;

    /// <summary>Null in a row without a task.</summary>
    public TaskMainData? task { get; private set; }

    private static TaskSystem Tasks => GameApp.GetSystem<TaskSystem>();

    /// <summary>
    /// Has to run before FlushTaskStatus, which finds the task by this index.
    /// </summary>
    public void SetIndex(int index)
    {
        _index = index;
        need_move.Begin(index);
    }

    public void FlushTaskStatus()
    {
        if (Tasks.GetTaskByIndex(_index) is { } next)
        {
            // A replaced task slides in from beyond the other rows. On the first fill task is
            // null, and the slide begun by SetIndex goes on.
            if (task != null && task != next)
                need_move.Begin(TaskSystem.MostShown + _index);
            Draw(next, Tasks.CheckTaskFinish(next));
            return;
        }

        // Clearing the task makes Press do nothing. The empty row shows as locked, or disappears
        // once task_show4 is set in the save.
        task = null;
        Object.Active = !GameApp.GetModel<SaveModel>().task_show4;
        (task_list_hide.Active, locked.Active) = (false, true);
    }

    public void Draw(TaskMainData next, TaskProgress progress)
    {
        (Object.Active, task_list_hide.Active, locked.Active) = (true, true, false);
        // The award is built again only for another task, so this comparison must come before task
        // is overwritten.
        if (task != next)
            _award.SetData(MainTaskClaim.RewardOf(next), 1.2f);
        task = next;
        // Only two states occur here, unlike in the daily rows, which also draw claimed tasks.
        var state = progress.Done ? E_taskState.Claimable : E_taskState.Open;
        if (DrawTarget(next.TargetType, next.TargetValue, next.TargetParameter, progress, state))
            DrawButton(task_list_getBtn, next.TargetType, state);
    }

    protected override void OnCreate() => task_list_getBtn.AddListener(Press);

    private void Press()
    {
        if (task == null)
            return;
        // Asked again at the tap, because the drawn state may be up to a second or so old.
        if (Tasks.CanClaim(task))
            MainTaskClaim.Press(task, task_list_getBtn);
        else
            GameApp.SendCommand(Command_task_track.For(task));
    }
}
