using Kelvory.Game.Areas;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Pass;
using Kelvory.Game.Progression.Pass.Windows;
using Kelvory.Game.Progression.SevenDays;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;
using static Kelvory.Game.Progression.Tasks.Command_task_addValue;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>
/// The entry to all tasks. It keeps the main tasks that are on show, and evaluates main, daily and seven-day tasks.
/// The seven days and the battle pass have their rules in <see cref="SevenDayEvent"/> and <see cref="BattlePass"/>.
/// </summary>
public sealed class TaskSystem : GameSystem
{
    /// <summary>How many main tasks are on show once one with a ParallelFlag is claimed.</summary>
    public const int MostShown = 4;

    private const float CheckSeconds = .5f;

    private readonly List<TaskMainData> _show4 = [];
    private readonly List<int> _allIds = [];
    private SaveModel _save = null!;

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

    /// <summary>Whether the next milestone of the main tasks can be claimed.</summary>
    public bool CanGetBox { get; private set; }

    /// <summary>The next milestone; null when all are claimed.</summary>
    public TaskRewardData? NextBox => Tables.TaskRewardDataByID.GetValueOrDefault(_save.task_boxOpenIndex);

    private static Table Tables => TableManager.It.table;

    /// <summary>Adds a counter unless it exists.</summary>
    public void Registor(E_taskKind kind, int taskTemplateId)
    {
        if (!TaskCounters.Register(kind, taskTemplateId))
            Log.Error($"任务重复注册{kind}-{taskTemplateId}");
    }

    public int GetTaskFinishNum(E_taskKind kind, int taskTemplateId) => TaskCounters.Read(kind, taskTemplateId);

    public void ResetTaskByKind(E_taskKind kind)
    {
        foreach (var counter in _save.taskCounts.Where(counter => counter.kind == kind))
            counter.finishNum = 0;
    }

    public void RemoveTaskByKind(E_taskKind kind) => _save.taskCounts.RemoveAll(counter => counter.kind == kind);

    /// <summary>Counts one action for the daily and seven-day tasks, and for the main tasks on show.</summary>
    public void taskAddCount(E_countType type)
    {
        if (TaskCounters.TemplateOf(type) is not { } template)
        {
            Log.Error($"记录完成任务失败{type}不存在");
            return;
        }

        TaskCounters.Raise(template);
        if (type > E_countType.joinBattleTimes)
            return;
        foreach (var task in _show4)
        {
            if (task.TargetType == (int)template)
                _save.task_progress[task.TaskID] = _save.task_progress.GetValueOrDefault(task.TaskID) + 1;
        }
    }

    /// <summary>Evaluates a target against the game as it stands, or against its counter.</summary>
    /// <param name="kind">Whose counter is read, if the template counts.</param>
    /// <param name="targetType">The task template.</param>
    /// <param name="targetValue">What must be reached.</param>
    /// <param name="param">The area, hero or era that is meant.</param>
    public TaskProgress CheckRegisteTaskFinish(E_taskKind kind, int targetType, int targetValue, int param)
    {
        if (!TaskMeasures.IsLive(targetType))
        {
            int count = kind == E_taskKind.main
                ? CountedWhileShown(targetType, targetValue)
                : GetTaskFinishNum(kind, targetType);
            return new TaskProgress(count, targetValue);
        }

        if (TaskMeasures.Read(targetType, targetValue, param) is { } progress)
            return progress;
        Log.Error($"非主线任务类型{targetType}没有注册完成条件");
        return new TaskProgress(0, targetValue);
    }

    /// <summary>Evaluates a main task. One that was found finished stays so, whatever happens to the base.</summary>
    public TaskProgress CheckTaskFinish(TaskMainData task)
    {
        var progress = TaskMeasures.IsLive(task.TargetType)
            ? TaskMeasures.Read(task.TargetType, task.TargetValue, task.TargetParameter) ?? new(0, task.TargetValue)
            : new TaskProgress(RecordOf(task), task.TargetValue);
        return _save.task_finishId.Contains(task.TaskID) ? new(progress.Target, progress.Target) : progress;
    }

    /// <summary>Whether a main task is on show, and so not claimed yet, and its target is reached.</summary>
    public bool CanClaim(TaskMainData task) => _show4.Contains(task) && CheckTaskFinish(task).Done;

    public string GetTaskDes(int templateId, int targetValue, int targetParameter) =>
        TaskDescriptions.Describe(templateId, targetValue, targetParameter);

    /// <summary>Puts the first unclaimed main tasks on show, each with a record of its progress.</summary>
    public void CheckShow4TaskId()
    {
        _show4.Clear();
        _show4.AddRange(_allIds.Except(_save.task_getAwardId).Take(_save.task_show4 ? MostShown : 1).Order()
            .Select(id => Tables.TaskMainDataByTaskID[id]));
        _save.task_progress =
            _show4.ToDictionary(task => task.TaskID, task => _save.task_progress.GetValueOrDefault(task.TaskID));
        EventManager.instance.Raise(new TaskPanel.Event_finish_flushNew());
    }

    public int GetCurrentShowMainTaskNum() => _show4.Count;

    /// <summary>The main task on show at the index; null past the end.</summary>
    public TaskMainData? GetTaskByIndex(int index) => index >= 0 && index < _show4.Count ? _show4[index] : null;

    /// <summary>The index of the task to point at: one to claim, else one that can be worked on now.</summary>
    public int Get1TaskFrom4Task()
    {
        int finished = _show4.FindIndex(CanClaim);
        return finished >= 0 ? finished : Math.Max(0, _show4.FindIndex(CanBeWorkedOn));
    }

    public void CheckCanGetBox() => CanGetBox = _save.task_getAwardId.Count >= NextBox?.NeedTaskNumber;

    /// <summary>Starts the main tasks and their milestones anew.</summary>
    public void debug_reset()
    {
        _save.task_getAwardId.Clear();
        _save.task_finishId.Clear();
        _save.task_progress.Clear();
        (_save.task_show4, _save.task_boxOpenIndex) = (true, 1);
        CheckShow4TaskId();
        CheckCanGetBox();
    }

    /// <inheritdoc cref="SevenDayEvent.Start"/>
    public void StartTask7Day() => SevenDayEvent.Start();

    /// <summary>Registers the counters of the seven days.</summary>
    public void Check7dayRegistor()
    {
        foreach (var task in Tables.Task_7dayData)
        {
            if (!TaskCounters.Register(SevenDayEvent.KindOf(task.Day), task.TargetType))
                Log.Error($"七天任务重复注册{task.TargetType}");
        }
    }

    /// <inheritdoc cref="SevenDayEvent.RestartOpenedDays"/>
    public void CheckNeedResetTask7Day() => SevenDayEvent.RestartOpenedDays();

    /// <inheritdoc cref="BattlePass.Info"/>
    public PassInfo GetPassportInfo() => BattlePass.Info;

    /// <summary>Which rewards of a level of the pass are claimed: the flags of <see cref="Passport_line"/>.</summary>
    public int GetAwardGetFlagByLevel(int level)
    {
        _save.passport_get_award_dic.TryAdd(level, 0);
        return _save.passport_get_award_dic[level];
    }

    /// <inheritdoc cref="PassSeasons.Check"/>
    public void CheckAnyCanRun() => PassSeasons.Check();

    /// <inheritdoc cref="PassSeasons.MailUnclaimed"/>
    public void Passport_timeEnd_checkAwardsNoGet() => PassSeasons.MailUnclaimed();

    protected override void OnInit()
    {
        _save = GameApp.GetModel<SaveModel>();
        _startLoopCheck().Forget();
        EventManager.instance.AddListener<EventAreaUpdate>(static e =>
        {
            if (e.type is UpdateAreaType.upgrade or UpdateAreaType.powerUp or UpdateAreaType.addSlot)
                GameApp.SendCommand(new Command_task_addValue { type = E_countType.updateAnyBuilding, value = 1 });
        });
    }

    protected override void OnDeinit()
    {
        _dailyRegistor();
        _flushCurrentAgeTasks();
        CheckCanGetBox();
        Check7dayRegistor();
    }

    private static void _dailyRegistor()
    {
        foreach (var task in Tables.TaskDailyData)
        {
            if (!TaskCounters.Register(E_taskKind.daily, task.TargetType))
                Log.Error($"日常任务重复注册{task.TargetType}");
        }
    }

    private static bool CanBeWorkedOn(TaskMainData task)
    {
        UIUtility.BuildingStatus? needed = (E_taskTemplate)task.TargetType switch
        {
            >= E_taskTemplate.CampIncome and <= E_taskTemplate.OfficeCrowd => UIUtility.BuildingStatus.LevelsToRaise,
            E_taskTemplate.AreaRank => UIUtility.BuildingStatus.ReadyForNextRank,
            _ => null,
        };
        return needed != null && GameApp.GetUtility<UIUtility>().CheckBuildingStatus(task.TargetParameter) == needed;
    }

    /// <summary>Takes the main tasks of all eras: an era does not filter them.</summary>
    private void _flushCurrentAgeTasks()
    {
        _allIds.Clear();
        _allIds.AddRange(Tables.TaskMainData.Select(task => task.TaskID));
        CheckShow4TaskId();
    }

    private async Task _startLoopCheck()
    {
        while (true)
        {
            await Wait.Seconds(CheckSeconds);
            int before = _save.task_finishId.Count;
            foreach (var task in _show4)
            {
                if (CheckTaskFinish(task).Done)
                    _save.task_finishId.Add(task.TaskID);
            }

            if (_save.task_finishId.Count != before)
                GameApp.SendCommand(new Command_save());
        }
    }

    private int RecordOf(TaskMainData task) =>
        int.CreateSaturating(_save.task_progress.GetValueOrDefault(task.TaskID));

    /// <summary>Main tasks share no counter: each counts what has happened since it was put on show.</summary>
    private int CountedWhileShown(int targetType, int targetValue)
    {
        foreach (var task in _show4)
        {
            if (task.TargetType == targetType && task.TargetValue == targetValue)
                return RecordOf(task);
        }

        return 0;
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
