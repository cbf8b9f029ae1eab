using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Rewards;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Ui.Items;

namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>The page of the daily tasks, below the bars of the day's and the week's points.</summary>
public sealed class TaskDailyPanel : UIBase, ISample
{
    private const int FramesBetweenRefreshes = 60;

    /// <summary>The row that is copied for each task.</summary>
    public TaskDailyList task_list = null!;

    public SceneObject task_list_container = null!;
    public ScrollView scrollRect = null!;
    public Slider daily_box_bar = null!;
    public Slider weekly_box_bar = null!;
    public Label daily_box_progress_txt = null!;
    public Label weekly_box_progress_txt = null!;
    public Label refresh_time_txt = null!;

    /// <summary>The template of the tooltip that shows what a box holds.</summary>
    public ItemListView box_info = null!;

    private readonly List<TaskDailyList> rows = [];
    private readonly Shown<long> shownSeconds = new();
    private bool hasOpened;

    public IReadOnlyList<TaskDailyList> Rows => rows;

    private static List<TaskDailyData> AllTasks => TableManager.It.table.TaskDailyData;

    private static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    public void OnInit()
    {
        EventManager.instance.AddListener<Event_progress_change>(_ => _flushProgress(), Life);
        EventManager.instance.AddListener<Event_finishAnyTask>(_ => _sortTaskByStatus(), Life);
        EventManager.instance.AddListener<Event_showBoxInfo>(_showBoxInfo, Life);
        var clock = GameClock;
        Life.Listen<Action>(h => clock.DayPassed += h, h => clock.DayPassed -= h, _sortTaskByStatus);
    }

    public void OnOpen()
    {
        SDKManager.LogOpenPanel("日常任务界面");
        hasOpened = true;
        _sortTaskByStatus();
        _flushProgress();
        _flushTimeLeft();
        scrollRect.Stop();
        scrollRect.NormalizedPosition = Vector2.UnitY;
    }

    void ISample.ShowSample()
    {
        foreach (var (i, task) in AllTasks.Index())
        {
            var state = (E_taskState)(i % 3);
            var row = RowAt(i);
            row.SetTask(task, 0);
            row.Draw(new TaskProgress(task.TargetValue / (state == E_taskState.Open ? 2 : 1), task.TargetValue), state);
        }

        _flushProgress();
        _flushTimeLeft();
    }

    protected override void OnUpdate()
    {
        if (!hasOpened)
            return;
        _flushTimeLeft();
        if (Clocks.Frame % FramesBetweenRefreshes == 0)
            _flushSubTask();
    }

    private static void DrawPoints(int type, Slider bar, Label count)
    {
        int points = ActivityBoxes.Points(type);
        bar.Value = new TaskProgress(points, ActivityBoxes.FullBar(type)).Ratio;
        count.Text = $"{points}";
    }

    private TaskDailyList RowAt(int index)
    {
        if (index == rows.Count)
            rows.Add(CreateInstance(task_list, task_list_container));
        rows[index].Object.Active = true;
        return rows[index];
    }

    private void _sortTaskByStatus()
    {
        if (!hasOpened)
            return;
        foreach (var (i, task) in AllTasks.OrderBy(DailyTasks.StateOf).Index())
            RowAt(i).SetTask(task, i);
        _flushSubTask();
    }

    private void _flushSubTask()
    {
        foreach (var row in rows)
            row.FlushTaskStatus();
    }

    private void _flushProgress()
    {
        DrawPoints(ActivityBoxes.Daily, daily_box_bar, daily_box_progress_txt);
        DrawPoints(ActivityBoxes.Weekly, weekly_box_bar, weekly_box_progress_txt);
        foreach (var box in Object.AllBelow<ActivityBox>())
            box._flushBoxShow();
    }

    private void _flushTimeLeft()
    {
        var now = GameClock.GetRealTimeDate();
        long seconds = (long)(now.Date.AddDays(1) - now).TotalSeconds;
        if (shownSeconds.Changes(seconds))
            refresh_time_txt.Text = LL("refresh") + LanguageConfig.Connect() + Time.TimeString(seconds);
    }

    private void _showBoxInfo(Event_showBoxInfo e) => UIManager.It
        .ShowCustomItemPreview(box_info, e.box, new Vector2(0, e.box.Object.Box!.Size.Y / 2))
        .Show(RewardSystem.ParseArray(e.awardStr));

    /// <summary>The activity points of the day or the week have changed.</summary>
    public sealed class Event_progress_change : BaseEvent;

    /// <summary>A daily task has been claimed.</summary>
    public sealed class Event_finishAnyTask : BaseEvent;

    /// <summary>The player wants to see what a box holds.</summary>
    public sealed class Event_showBoxInfo : BaseEvent
    {
        public required IPlaced box;
        public required string awardStr;
    }
}
