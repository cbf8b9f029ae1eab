/*
 * Links the home screen's task button to TaskSelectPanel and adds up the main and daily claims for
 * its red point.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>Opens the tasks, and counts what can be claimed there.</summary>
public sealed class TasksHomeButton() : HomeButton(E_unlock.主线任务)
{
    /// <summary>
    /// Both commands are kept and sent again on each read, so reading the count creates no new
    /// ones.
    /// </summary>
    private readonly Command_task_checkMainCanFinishOrGetBox countMain = new();
    private readonly Command_task_checkDailyFinishNum countDaily = new();

    public override Button Button => Home.task_btn;

    /// <summary>
    /// Gives 0 without sending either command until InitOver is set.
    /// </summary>
    public override int? RedPointCount =>
        GameApp.InitOver ? GameApp.SendCommand(countMain) + GameApp.SendCommand(countDaily) : 0;

    protected override void Enter() => UIManager.It.Open<TaskSelectPanel>();
}
