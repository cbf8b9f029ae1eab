using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Records;

/// <summary>
/// The player's state outside the cells. Its fields are changed directly and need no marking: every save compares the
/// whole record.
/// </summary>
public sealed partial class SaveModel : GameModel
{
    public const string Key = "qf_save";

    /// <summary>Before this step of the tutorial a game is neither worth keeping nor uploaded.</summary>
    public const int FirstKeptStep = 1020;

    private const int PassExperienceItem = 94;

    private bool saveRequested;

    public bool IsKept => guide_index >= FirstKeptStep;

    private static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    /// <summary>Loads the stored record, if there is one, and tells the clock when the player left.</summary>
    public bool Load()
    {
        var store = SaveDataBase.SaveHandler.Store;
        if (!store.Document.Has(Key))
            return false;
        registeTime = dayBegunAt = weekBegunAt = 0;
        store.Document.LoadInto(Key, this);
        // A record without these times was last checked when the game was left.
        if (dayBegunAt == 0)
            dayBegunAt = weekBegunAt = leavelTime;
        if (leavelTime != 0)
            GameClock.SetLeaveGameTime(leavelTime);
        return true;
    }

    /// <summary>Starts tutorial, main tasks and unlocks from scratch; everything else stays.</summary>
    public void Reset()
    {
        ADIncomex2_seeAdtimes = 0;
        ADIncomex2EndTime = 0;
        unpaidOfflineTime = 0;
        guide_index = 0;
        task_show4 = false;
        lastLoginDay = lastLoginWeek = -1;
        task_finishId.Clear();
        task_getAwardId.Clear();
        unlock_hash.Clear();
    }

    public void ResetDailyTask()
    {
        taskDaily_finishId = [];
        taskDaily_getBox = [];
        taskDailyProgressNum = 0;
        EventManager.instance.Raise(new TaskDailyPanel.Event_progress_change());
    }

    public void ResetWeeklyTask()
    {
        taskWeekly_getBox = [];
        taskWeeklyProgressNum = 0;
        EventManager.instance.Raise(new TaskDailyPanel.Event_progress_change());
    }

    /// <summary>Ends the season of the battle pass and takes away its experience.</summary>
    public void ResetPassport()
    {
        var inventory = SaveMgr.It.InventoryCtrl;
        passport_run_id = 0;
        inventory.TryReduceByID(PassExperienceItem, inventory.GetCountByID(PassExperienceItem));
        passport_get_award_dic.Clear();
        passport_buy_gold = false;
        passport_box_getNum = 0;
    }

    public void ResetGiftBag() => giftbag_get_award_dic.Clear();

    /// <summary>Whether this game was begun today.</summary>
    public bool CheckIsFirstDay() => registeTime == 0
        ? task_history_loginNum <= 1
        : Time.IsCommonDay(registeTime, GameClock.currentTime);

    /// <summary>Makes the next save write the model even if nothing has changed.</summary>
    internal void RequestSave() => saveRequested = true;

    /// <summary>Writes the record, and with any change the time: no minute that was played may count as away.</summary>
    internal void WriteTo(Document document, bool cellsChanged)
    {
        if (!IsKept)
            return;
        int changesBefore = document.Changes;
        document.Save(Key, this);
        if (cellsChanged || saveRequested || document.Changes != changesBefore)
        {
            GameClock.NoteLeaveTime();
            document.Save(Key, this);
        }

        saveRequested = false;
    }
}
