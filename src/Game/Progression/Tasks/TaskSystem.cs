using Kelvory.Game.Config;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>Main, daily and seven-day tasks with their counters, and the seasons of the battle pass.</summary>
public sealed partial class TaskSystem : GameSystem
{
    private const int PassActivityType = 3;

    public enum E_taskKind
    {
        main = 1,
        daily = 2,
        day7_1 = 3,
        day7_2 = 4,
        day7_3 = 5,
        day7_4 = 6,
        day7_5 = 7,
        day7_6 = 8,
        day7_7 = 9,
    }

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    public void ResetTaskByKind(E_taskKind kind)
    {
        foreach (var counter in Save.taskCounts.Where(counter => counter.kind == kind))
            counter.finishNum = 0;
    }

    /// <summary>Starts the main tasks and their boxes anew.</summary>
    public void debug_reset()
    {
        Save.task_getAwardId.Clear();
        Save.task_finishId.Clear();
        (Save.task_show4, Save.task_boxOpenIndex) = (true, 1);
        foreach (int task in Save.task_progress.Keys)
            Save.task_progress[task] = 0;
    }

    /// <summary>Begins the seven-day event, once in a game.</summary>
    public void StartTask7Day()
    {
        if (Save.Task7DayStartTime != DateTime.MinValue)
            return;
        Save.Task7DayStartTime = GameClock.GetRealTimeDate();
        Save.task7Day_loginDays.Add(1);
    }

    /// <summary>Has each day of the seven-day event count from the moment at which it opens.</summary>
    public void CheckNeedResetTask7Day()
    {
        if (Save.Task7DayStartTime == DateTime.MinValue)
            return;
        int today = Math.Min(7, GameClock.GetPassDays(Save.Task7DayStartTime) + 1);
        for (int day = 2; day <= today; day++)
        {
            if (Save.task7Day_loginDays.Add(day))
                ResetTaskByKind(E_taskKind.day7_1 + day - 1);
        }
    }

    /// <summary>Ends a season of the battle pass whose time is over, and begins the one that is open.</summary>
    public void CheckAnyCanRun()
    {
        var open = TableManager.It.table.ActiveOpen.FindAll(row => row.Type == PassActivityType
            && GameClock.CheckNowInStampRange(row.StartTime, row.StartTime + row.Duration));
        if (open.Exists(row => row.ID == Save.passport_run_id))
            return;
        if (Save.passport_run_id != 0)
            Save.ResetPassport();
        Save.passport_run_id = open.FirstOrDefault()?.ID ?? 0;
    }

    /// <summary>How often something has happened since the tasks of one kind were last reset.</summary>
    public sealed class TaskCount(E_taskKind kind, int taskId)
    {
        public E_taskKind kind = kind;

        /// <summary>The task template, which rows of the same kind share.</summary>
        public int taskId = taskId;

        public int finishNum;
    }
}
