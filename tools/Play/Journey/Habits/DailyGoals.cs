/*
 * Next chooses the first group with something to claim, and Follow runs its method; the other
 * groups get later turns, as IsDue asks Next again. The methods open a window from the home screen
 * and click until the rules report each reward as claimed. The same properties that make a group
 * due also steer the loops within its method.
 */
using Kelvory.Engine.Scene;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.Pass;
using Kelvory.Game.Progression.Pass.Windows;
using Kelvory.Game.Progression.SevenDays;
using Kelvory.Game.Progression.SevenDays.Windows;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Claims;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Items;
using Kelvory.Play.Journey.Hands;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Claims the daily tasks, those of the seven days, their boxes and the free rewards of the pass.</summary>
internal sealed class DailyGoals : Habit
{
    protected override double Pause => 60;

    protected override bool IsDue => Next != null;

    private static Task_7dayData? SevenDayTask => Tables.Task_7dayData.Find(task =>
        SevenDayEvent.IsOpen(task.Day - 1) && SevenDayEvent.StateOf(task) == E_taskState.Claimable);

    private static PassportUpgradeData? PassStep =>
        BattlePass.Steps.FirstOrDefault(step => BattlePass.CanClaim(step, Passport_line.flag_free));

    /// <summary>
    /// Each look sends the command anew to count the daily tasks. The seven days and the pass need
    /// both a red point on their button and something that this habit can claim, since a red point
    /// alone could bring it back without end.
    /// </summary>
    private Action? Next =>
        GameApp.SendCommand(new Command_task_checkDailyFinishNum()) > 0 ? ClaimDaily
        : Beckons(Home.task7Day_btn) && (SevenDayTask != null || FreeGiftDay >= 0
            || ActivityBoxes.CountDue(ActivityBoxes.SevenDays) > 0) ? ClaimSevenDays
        : Beckons(Home.btnIAPPassport) && PassStep != null ? ClaimPass
        : null;

    /// <summary>
    /// Today is included: an index of 2 looks at days 0, 1 and 2. The default is -1 because 0 is a
    /// valid day.
    /// </summary>
    private static int FreeGiftDay => Enumerable.Range(0, SevenDayEvent.TodayIndex + 1)
        .FirstOrDefault(day => !SevenDayEvent.IsTaken(SevenDayEvent.GiftId(day, 0)), -1);

    protected override void Follow() => Next!();

    private void ClaimDaily()
    {
        var window = Hand.Open<TaskSelectPanel>(Home.task_btn);
        Hand.Click(window.btn_select_daily);
        var rows = window._taskDaily.Rows;
        while (rows.FirstOrDefault(one => DailyTasks.StateOf(one.task) == E_taskState.Claimable) is { } row)
        {
            // Kept apart from the row, so that the condition still tests this task if the row
            // comes to show another.
            var task = row.task;
            Hand.Click(row.task_list_getBtn, () => DailyTasks.StateOf(task) == E_taskState.Claimed);
        }

        // The boxes come after the tasks, so that those filled by the claims just made are opened
        // as well.
        OpenBoxes(window._taskDaily.Object.AllBelow<TaskDaily_progress_box>(), box => box.box_getBtn);
    }

    private void ClaimSevenDays()
    {
        var window = Hand.Open<Task7DaySelectPanel>(Home.task7Day_btn);
        while (SevenDayTask is { } task)
        {
            // Days of tasks count from 1 and the buttons from 0, whereas FreeGiftDay below already
            // counts from 0.
            Hand.Click(window.Trans_7day_btns[task.Day - 1]);
            Hand.Click(window.taskRows.Find(row => row.task == task)!.task_list_getBtn,
                () => SevenDayEvent.StateOf(task) == E_taskState.Claimed);
        }

        OpenBoxes(window.boxes, box => box.awardIcon);
        // One gift a turn; if another day's gift is left, the habit falls due again.
        if (FreeGiftDay is >= 0 and var day)
        {
            Hand.Click(window.btn_select_shop);
            Hand.Click(window.Trans_7day_btns[day]);
            Hand.Click(window.giftRows[0].btnGroup.btnFunc, () => FreeGiftDay != day);
        }
    }

    private void OpenBoxes<T>(List<T> boxes, Func<T, IPlaced> buttonOf)
        where T : ActivityBox
    {
        // The filter runs as the loop advances, so each box is checked just before its own click.
        foreach (var box in boxes.Where(IsFull))
            Hand.Click(buttonOf(box), () => !IsFull(box));

        static bool IsFull(T box) =>
            ActivityBoxes.StatusOf(Tables.TaskDailyRewardDataByID[box.box_id]) == box_status.canOpen;
    }

    private void ClaimPass()
    {
        var window = Hand.Open<PassportView>(Home.btnIAPPassport);
        // PassStep is the first step to claim, this is the last. The click below is done only when
        // no free step is left, so it counts on the last reward bringing the earlier ones with it.
        var step = BattlePass.Steps.Last(one => BattlePass.CanClaim(one, Passport_line.flag_free));
        // Levels count from 1, lines from 0. A line that the list does not hold cannot be clicked,
        // so this stops with the level named.
        if (!window.itemContent.TryGetItem(step.level - 1, out var line))
            throw new StuckException($"the pass does not show level {step.level}");
        var reward = line.Get<Passport_line>()!.item_free.GetBelow<UI_award_icon>(hidden: false)!;
        Hand.Click(reward, () => PassStep == null);
    }
}
