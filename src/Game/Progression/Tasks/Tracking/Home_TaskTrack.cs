using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Managers;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks.Tracking;

/// <summary>
/// The strip on the home screen that always names one next thing to do. A tap claims that task, or leads to it.
/// </summary>
public sealed class Home_TaskTrack : UIBase, ISample
{
    private const int FramesBetweenRefreshes = 26;

    /// <summary>Opens the task window: see <see cref="TasksHomeButton"/>. The strip comes and goes with it.</summary>
    [Node("task_btn")] public Button taskPanel_btn = null!;

    public Button track_task_btn = null!;
    public Label task_des_txt = null!;

    /// <summary>The mark at the end of the strip: an arrow to follow, or a gift to claim.</summary>
    public Image track_node = null!;

    [Node("track_task_btn")] private Image ground = null!;

    private readonly Shown<(int TaskId, TaskProgress Progress)> shown = new();
    private long _clickTrackTime;

    private static TaskSystem Tasks => GameApp.GetSystem<TaskSystem>();

    /// <summary>The first main task on show that can be claimed, else the first of all; null without any.</summary>
    public static TaskMainData? _getCompleteTaskIn4()
    {
        for (int i = 0; Tasks.GetTaskByIndex(i) is { } task; i++)
        {
            if (Tasks.CanClaim(task))
                return task;
        }

        return Tasks.GetTaskByIndex(0);
    }

    public override void RefreshView()
    {
        var task = _getCompleteTaskIn4();
        Draw(task, task == null ? default : Tasks.CheckTaskFinish(task));
    }

    void ISample.ShowSample()
    {
        var task = TableManager.It.table.TaskMainData[0];
        Draw(task, new TaskProgress(1, task.TargetValue));
    }

    protected override void OnCreate()
    {
        track_task_btn.Clicked += Press;
        EventManager.instance.AddListener<TaskPanel.Event_finish_flushNew>(_ => RefreshView(), Life);
        LanguageConfig.ListenToChange(RefreshView, Life);
    }

    protected override void OnUpdate()
    {
        track_task_btn.Object.Active = taskPanel_btn.Object.Active;
        if (Clocks.Frame % FramesBetweenRefreshes == 0 && Startup.Inited)
            RefreshView();
    }

    private void Draw(TaskMainData? task, TaskProgress progress)
    {
        if (!shown.Changes((task?.TaskID ?? 0, progress)))
            return;
        bool isDone = task != null && progress.Done;
        ground.Sprite = SpriteHelper.GetSprite(isDone ? "main_pic_missiongreen" : "main_pic_gray");
        track_node.Object.Active = task != null;
        track_node.Sprite = SpriteHelper.GetSprite(isDone ? "wrapped_gift" : "arrow_yellow");
        task_des_txt.Text = task == null
            ? LL("暂无任务")
            : Tasks.GetTaskDes(task.TargetType, task.TargetValue, task.TargetParameter)
                + (isDone ? "" : $" <color=#FF9A17>({progress.Text})</color>");
    }

    private void Press()
    {
        if (_getCompleteTaskIn4() is not { } task)
            return;
        if (Tasks.CanClaim(task))
        {
            MainTaskClaim.Press(task, track_task_btn);
            return;
        }

        long now = GameApp.GetUtility<TimeUtility>().currentTime;
        if (now == _clickTrackTime)
            return;
        _clickTrackTime = now;
        if (task.TargetType == (int)E_taskTemplate.ManagersPlaced && InstructorUtil.GetOnwerCount() < task.TargetValue)
            UIManager.It.ShowTips(LL("上阵经理数量不足提示"));
        else if (Command_task_track.LeadsSomewhere(task.TargetType))
            GameApp.SendCommand(Command_task_track.For(task));
        else
            UIManager.It.Open<TaskSelectPanel>();
    }
}
