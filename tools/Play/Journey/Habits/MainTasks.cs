/*
 * Serves the main task tracker, one step for each Follow: a milestone box first, then a finished
 * task, then a hint towards an unfinished one. Claims are confirmed by numbers noted before the
 * click. Hints are remembered by Kind, so that a goal the player cannot reach yet does not keep
 * the habit due.
 */
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Progression.Tasks.Tracking;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;
using Kelvory.Play.Journey.Hands;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Claims main tasks and their milestones, and follows the tracker once for each kind of goal.</summary>
internal sealed class MainTasks : Habit
{
    protected override double Pause => 0;

    protected override bool IsDue => IsShown(Home.task_btn) && (Rules.CanGetBox
        || Home_TaskTrack._getCompleteTaskIn4() is { } task && (Rules.CanClaim(task) || !HasDone(Kind(task))));

    private static TaskSystem Rules => GameApp.GetSystem<TaskSystem>();

    private static Button Tracker => Home.Object.GetBelow<Home_TaskTrack>()!.track_task_btn;

    protected override void Follow()
    {
        if (Rules.CanGetBox)
        {
            int box = Save.task_boxOpenIndex;
            var window = Hand.Open<TaskSelectPanel>(Home.task_btn);
            Hand.Click(window.btn_select_main);
            Hand.Click(window.taskMain.box_getBtn, () => Save.task_boxOpenIndex > box);
            return;
        }

        var task = Home_TaskTrack._getCompleteTaskIn4()!;
        if (Rules.CanClaim(task))
        {
            int done = Standing.TasksDone;
            // The click may complete the task at once or bring up the window for a double award;
            // either one ends the wait.
            Hand.Click(Tracker, () => Standing.TasksDone > done || Screens.Find<task_double_award>() != null);
        }
        else if (IsFirstTime(Kind(task)))
        {
            Hand.Click(Tracker);
            Finger.FollowHint(Hand);
        }
    }

    /// <summary>
    /// The target value is left out: reaching 10 and later 20 of the same thing is one kind, and is
    /// followed once.
    /// </summary>
    private static string Kind(TaskMainData task) => $"track {task.TargetType} of {task.TargetParameter}";
}
