/*
 * Shows one daily task and handles the tap on its button. SetTask binds the row to a task and
 * draws what stays fixed; FlushTaskStatus then looks up progress and state and passes them to
 * Draw, which can also be called with made-up values. A tap either claims the task or leads to the
 * place where it can be done.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;

namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>The row of a daily task.</summary>
public sealed class TaskDailyList : TaskRow
{
    private const float FlightSeconds = .6f;

    public FuncButton task_list_getBtn = null!;
    public Label task_list_awardProgress_txt = null!;
    public SceneObject task_list_get_icon = null!;
    public SceneObject task_finish_black_mask = null!;
    public Image kindIcon = null!;

    /// <summary>The icon beside the task's points.</summary>
    public Image pointsIcon = null!;

    /// <summary>Where the points of a claimed task fly to.</summary>
    public SceneObject pointsTarget = null!;

    /// <summary>
    /// Unset until the first SetTask, which must come before drawing or pressing.
    /// </summary>
    public TaskDailyData task { get; private set; } = null!;

    /// <summary>
    /// Leaves the progress and the button undrawn, so FlushTaskStatus or Draw has to follow. The
    /// index sets how far out the row starts its slide.
    /// </summary>
    public void SetTask(TaskDailyData task, int index)
    {
        this.task = task;
        need_move.Begin(index);
        task_list_awardProgress_txt.Text = $"+{task.addProgress}";
        kindIcon.Sprite = SpriteHelper.GetSprite(IconOf((E_taskTemplate)task.TargetType));
    }

    public void FlushTaskStatus() => Draw(DailyTasks.ProgressOf(task), DailyTasks.StateOf(task));

    public void Draw(TaskProgress progress, E_taskState state)
    {
        // When DrawTarget returns false, the button and the marks stay as they are.
        if (!DrawTarget(task.TargetType, task.TargetValue, task.TargetParameter, progress, state))
            return;
        DrawButton(task_list_getBtn, task.TargetType, state);
        task_list_get_icon.Active = task_finish_black_mask.Active = state == E_taskState.Claimed;
    }

    protected override void OnCreate() => task_list_getBtn.AddListener(Press);

    private static string IconOf(E_taskTemplate template) => template switch
    {
        E_taskTemplate.AreaUpgrades => "hammer",
        E_taskTemplate.Orders => "sailboat",
        E_taskTemplate.Battles => "crossed_swords",
        E_taskTemplate.ManagerUpgrades => "main_icn_manager",
        E_taskTemplate.IdleBattleClaims => "hero_coin_pile_1",
        E_taskTemplate.ChestOpenings => "chest_rare",
        E_taskTemplate.DoubleIncomeAdverts => "image_doubleAd",
        E_taskTemplate.FirstChallengeFights or E_taskTemplate.SecondChallengeFights => "goblin",
        E_taskTemplate.ArenaFights => "trophy",
        E_taskTemplate.Explorations => "compass",
        _ => "task",
    };

    private void Press()
    {
        // The flight starts before the command is sent, while the row still shows the claimed
        // task: the sorting that follows a claim can give this row another one.
        if (DailyTasks.StateOf(task) == E_taskState.Claimable)
        {
            GameApp.GetUtility<UIUtility>()
                .FlyCoinPosToPos(pointsIcon.Sprite, pointsIcon.Object.Position, pointsTarget.Position, FlightSeconds);
        }

        // Progress alone picks the command: at 3 of 5 the player is led to the task, at 5 of 5 it
        // is claimed.
        GameApp.SendCommand(DailyTasks.ProgressOf(task).Done
            ? new Command_taskDaily_finish { task = task }
            : new Command_task_track { taskType = task.TargetType, targetParameter = task.TargetParameter });
    }
}
