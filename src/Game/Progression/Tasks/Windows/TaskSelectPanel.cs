using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Rewards;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>The window of the tasks, with a tab for the main tasks and one for the daily ones.</summary>
public sealed class TaskSelectPanel : UIPanelModule, BtnUtility.ITargets, IGuideTargets, ISample
{
    private const int MainTab = 0;
    private const int DailyTab = 1;
    private const int NoTab = -1;
    private const int FramesBetweenRedPoints = 21;

    [Node("PB_task_main")] public TaskPanel taskMain = null!;
    [Node("PB_task_daily")] public TaskDailyPanel _taskDaily = null!;
    public Toggle btn_select_main = null!;
    public Toggle btn_select_daily = null!;
    public SceneObject main_Red_task_can_reward = null!;
    public SceneObject daily_Red_task_can_reward = null!;
    public SceneObject daily_node = null!;

    private readonly Command_task_checkMainCanFinishOrGetBox countMain = new();
    private readonly Command_task_checkDailyFinishNum countDaily = new();
    private int _selectIndex = NoTab;

    public IEnumerable<(BtnUtility.E_btn Type, IPlaced? Button)> Targets =>
        taskMain.rows.Select((row, i) => (BtnUtility.E_btn.主线任务0 + i, (IPlaced?)row.task_list_getBtn));

    public IEnumerable<GuideTarget> GuideTargets =>
    [
        new(E_click_action.按钮_完成任务, taskMain.rows[0].task_list_getBtn.button),
        new(E_click_action.按钮_关闭任务, Panel.ExitBtns[0]),
    ];

    public override void OnInit()
    {
        EventManager.instance.AddListener<Event_hideContent>(_ => c_close(), Life);
        taskMain.OnInit();
        _taskDaily.OnInit();
        btn_select_main.Changed += isOn => _showTaskTab(isOn ? MainTab : DailyTab);
    }

    public override void OnOpen()
    {
        daily_node.Active = GameApp.GetUtility<UnlockUtility>().CheckForceOpen(E_unlock.日常任务);
        _selectIndex = NoTab;
        _showTaskTab(GameApp.GetSystem<TaskSystem>().GetCurrentShowMainTaskNum() > 0 ? MainTab : DailyTab);
        _checkRed();
    }

    public void c_close()
    {
        if (Panel.State == UIPanel.PanelState.Opened)
            Panel.Close();
    }

    /// <summary>No game has been loaded, so the unlocks and the tasks are set up here.</summary>
    void ISample.ShowSample()
    {
        if (GameApp.GetUtility<UnlockUtility>() is { MyDictionary.Count: 0 } unlocks)
            unlocks.SetScriptable();
        GameApp.GetSystem<TaskSystem>().Deinit();
    }

    protected override void OnUpdate()
    {
        if (Clocks.Frame % FramesBetweenRedPoints == 0 && _selectIndex != NoTab)
            _checkRed();
    }

    private void _showTaskTab(int index)
    {
        if (index == _selectIndex)
            return;
        _selectIndex = index;
        (index == MainTab ? btn_select_main : btn_select_daily).IsOn = true;
        taskMain.Object.Active = index == MainTab;
        _taskDaily.Object.Active = index == DailyTab;
        if (index == MainTab)
            taskMain.OnOpen();
        else
            _taskDaily.OnOpen();
    }

    private void _checkRed()
    {
        var redPoints = GameApp.GetSystem<RedPointSystem>();
        redPoints.Check(main_Red_task_can_reward, GameApp.SendCommand(countMain));
        redPoints.Check(daily_Red_task_can_reward, GameApp.SendCommand(countDaily));
    }

    /// <summary>The player is being taken to the target of a task, so the task windows close.</summary>
    public sealed class Event_hideContent : BaseEvent;
}
