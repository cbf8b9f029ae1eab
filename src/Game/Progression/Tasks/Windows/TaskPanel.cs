/*
 * Shows the main tasks in a fixed set of rows and, below them, the next milestone with its reward.
 * OnInit subscribes once; OnOpen numbers the rows and draws both parts. Rows refresh on their
 * event and at intervals in OnUpdate, while the milestone is redrawn only on opening and after a
 * claim.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>The page of the main tasks, with the next milestone below them.</summary>
public sealed class TaskPanel : UIBase, ISample
{
    private const int FramesBetweenRefreshes = 60;

    /// <summary>
    /// The position in this list is the index of the task that a row shows.
    /// </summary>
    [Node("task_list_container")] public List<TaskList> rows = [];
    public SceneObject have_task_root = null!;
    public Label all_task_finish_txt = null!;
    public Slider box_bar = null!;
    public Label box_bar_txt = null!;
    public Button box_getBtn = null!;
    public UI_award_icon _boxAward = null!;
    public SceneObject box_get_effect_circle = null!;

    /// <summary>The exclamation mark on a milestone that can be claimed.</summary>
    public SceneObject box_get_effect_gantanhao = null!;

    public void OnInit()
    {
        box_getBtn.Clicked += static () => GameApp.SendCommand(new Command_task_get_tasksBox());
        EventManager.instance.AddListener<Event_finish_flushNew>(_ => _flushShowTasks(), Life);
        EventManager.instance.AddListener<Event_after_get_box_flush>(_ => _flushTasksBoxStatus(), Life);
        var mark = box_get_effect_gantanhao;
        // One round takes 0.3 + 0.2 + 0.15 = 0.65 seconds and ends at scale 1, so the next begins
        // without a jump after the pause.
        mark.Sequence().Append(mark.ScaleTo(1.1f, .3f)).Append(mark.ScaleTo(.9f, .2f)).Append(mark.ScaleTo(1, .15f))
            .Interval(.5f).Forever();
    }

    public void OnOpen()
    {
        SDKManager.LogOpenPanel("主线任务界面");
        // The numbers come first, since each row needs its own to find its task in the refresh
        // below.
        for (int i = 0; i < rows.Count; i++)
            rows[i].SetIndex(i);
        _flushShowTasks();
        _flushTasksBoxStatus();
    }

    void ISample.ShowSample()
    {
        var tables = TableManager.It.table;
        // One task for each target type, the longest descriptions first, to show whether the texts
        // fit into the rows.
        var longest = tables.TaskMainData.DistinctBy(task => task.TargetType)
            .OrderByDescending(task => TaskDescriptions.Describe(
                task.TargetType, task.TargetValue, task.TargetParameter).Length);
        // Progress shrinks from row to row: with a target of 12 the rows show 12, 6 and 4. Take
        // keeps the index within the rows.
        foreach (var (i, task) in longest.Take(rows.Count).Index())
            rows[i].Draw(task, new TaskProgress(task.TargetValue / (i + 1), task.TargetValue));
        DrawMilestone(tables.TaskRewardData[0], tables.TaskRewardData[0].NeedTaskNumber);
    }

    protected override void OnUpdate()
    {
        // The tasks are not asked for until startup has finished.
        if (Clocks.Frame % FramesBetweenRefreshes == 0 && Startup.Inited)
            _flushShowTasks();
    }

    private void _flushShowTasks()
    {
        foreach (var row in rows)
            row.FlushTaskStatus();
    }

    private void _flushTasksBoxStatus() =>
        DrawMilestone(GameApp.GetSystem<TaskSystem>().NextBox, GameApp.GetModel<SaveModel>().task_getAwardId.Count);

    /// <summary>
    /// Null means that no milestone is left: the text for that replaces the whole block, and the
    /// parts inside it are not touched.
    /// </summary>
    private void DrawMilestone(TaskRewardData? box, int claimed)
    {
        have_task_root.Active = box != null;
        all_task_finish_txt.Object.Active = box == null;
        if (box == null)
            return;
        // Counts all main tasks claimed so far, not those since the last milestone: with 7 claimed
        // and 10 needed the text is "7/10".
        var progress = new TaskProgress(claimed, box.NeedTaskNumber);
        _boxAward.SetData(RewardSystem.Parse(box.Reward), 1.2f);
        box_bar.Value = progress.Ratio;
        box_bar_txt.Text = $"{claimed}/{box.NeedTaskNumber}";
        // The button exists only while the milestone can be claimed, so its handler needs no check
        // of its own here.
        box_getBtn.Object.Active = box_get_effect_circle.Active = box_get_effect_gantanhao.Active = progress.Done;
    }

    /// <summary>Other main tasks are on show.</summary>
    public sealed class Event_finish_flushNew : BaseEvent;

    /// <summary>A main task or a milestone has been claimed.</summary>
    public sealed class Event_after_get_box_flush : BaseEvent;
}
