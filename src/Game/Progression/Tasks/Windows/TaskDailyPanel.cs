/*
 * Lists the daily tasks by state and shows the points of the day and the week with their boxes.
 * OnInit subscribes to the events and OnOpen draws everything. After that, claims and a new day
 * sort the rows again, changed points redraw the bars, and OnUpdate refreshes the rows at
 * intervals. Sorting only binds rows to tasks, so it is always followed by a refresh of their
 * status.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Lists;
using Kelvory.Game.Ui.Texts;

namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>The page of the daily tasks, below the bars of the day's and the week's points.</summary>
public sealed class TaskDailyPanel : UIBase, ISample
{
    private const int FramesBetweenRefreshes = 60;

    /// <summary>The row that is copied for each task.</summary>
    public TaskDailyList task_list = null!;

    public ScrollView scrollRect = null!;
    public Slider daily_box_bar = null!;
    public Slider weekly_box_bar = null!;
    public Label daily_box_progress_txt = null!;
    public Label weekly_box_progress_txt = null!;
    public Countdown refresh_time_txt = null!;

    /// <summary>
    /// Set at the first opening and never cleared. Events that arrive earlier then build no rows
    /// for a page nobody has seen.
    /// </summary>
    private bool hasOpened;

    /// <summary>
    /// The rows as of the last sorting; empty before the first opening, so the regular refresh then
    /// has nothing to do.
    /// </summary>
    public IReadOnlyList<TaskDailyList> Rows { get; private set; } = [];

    private static List<TaskDailyData> AllTasks => TableManager.It.table.TaskDailyData;

    /// <summary>
    /// Made on first use, since task_list is not yet filled in when the object is constructed.
    /// </summary>
    private CopyList<TaskDailyList> Copies => field ??= new(task_list);

    private static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    public void OnInit()
    {
        EventManager.instance.AddListener<Event_progress_change>(_ => _flushProgress(), Life);
        EventManager.instance.AddListener<Event_finishAnyTask>(_ => _sortTaskByStatus(), Life);
        EventManager.instance.AddListener<Event_showBoxInfo>(_showBoxInfo, Life);
        GameClock.ListenToDayPassed(_sortTaskByStatus, Life);
    }

    public void OnOpen()
    {
        SDKManager.LogOpenPanel("日常任务界面");
        // Must come before the sorting, which returns at once while this is false.
        hasOpened = true;
        _sortTaskByStatus();
        _flushProgress();
        _flushTimeLeft();
        // Stopping first keeps leftover scrolling from moving the list off the position set next.
        scrollRect.Stop();
        scrollRect.NormalizedPosition = Vector2.UnitY;
    }

    void ISample.ShowSample()
    {
        // Spreads the three states over the tasks by ID. With a target of 10, an open task shows 5
        // of 10 and the others 10 of 10.
        Copies.Show(AllTasks, (row, task) =>
        {
            var state = (E_taskState)(task.TaskID % 3);
            row.SetTask(task, 0);
            row.Draw(new TaskProgress(task.TargetValue / (state == E_taskState.Open ? 2 : 1), task.TargetValue), state);
        });
        _flushProgress();
        _flushTimeLeft();
    }

    protected override void OnUpdate()
    {
        if (Clocks.Frame % FramesBetweenRefreshes == 0)
            _flushSubTask();
    }

    private static void DrawPoints(int type, Slider bar, Label count)
    {
        int points = ActivityBoxes.Points(type);
        // ActivityBox places itself with the same ratio, so the bar reaches a box exactly when the
        // points equal its Progress. Change both together.
        bar.Value = new TaskProgress(points, ActivityBoxes.FullBar(type)).Ratio;
        count.Text = $"{points}";
    }

    private void _sortTaskByStatus()
    {
        if (!hasOpened)
            return;
        // OrderBy is stable: states follow the order of their enum values, and tasks of one state
        // keep the order of the table. SetTask also restarts the slide of each row.
        Copies.Show(AllTasks.OrderBy(DailyTasks.StateOf).Index(), (row, task) => row.SetTask(task.Item, task.Index));
        Rows = [.. Copies.Shown];
        _flushSubTask();
    }

    private void _flushSubTask()
    {
        for (int i = 0; i < Rows.Count; i++)
            Rows[i].FlushTaskStatus();
    }

    private void _flushProgress()
    {
        DrawPoints(ActivityBoxes.Daily, daily_box_bar, daily_box_progress_txt);
        DrawPoints(ActivityBoxes.Weekly, weekly_box_bar, weekly_box_progress_txt);
        // Boxes are looked up below this object, so one added to the layout needs no registration
        // here.
        foreach (var box in Object.AllBelow<ActivityBox>())
            box._flushBoxShow();
    }

    /// <summary>
    /// Hands over the function rather than a number, so the countdown can ask for the time itself.
    /// </summary>
    private void _flushTimeLeft() => refresh_time_txt.Run(Time.GetSecondsToTomorrow);

    private static void _showBoxInfo(Event_showBoxInfo e) =>
        UIManager.It.ShowRewardList(RewardSystem.ParseArray(e.awardStr), e.box);

    /// <summary>The activity points of the day or the week have changed.</summary>
    public sealed class Event_progress_change : BaseEvent;

    /// <summary>A daily task has been claimed.</summary>
    public sealed class Event_finishAnyTask : BaseEvent;

    /// <summary>The player wants to see what a box holds.</summary>
    public sealed class Event_showBoxInfo : BaseEvent
    {
        /// <summary>
        /// The object beside which the list of rewards is shown.
        /// </summary>
        public required IPlaced box;
        public required string awardStr;
    }
}
