using Kelvory.Game.Config.Rows;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.SevenDays;

/// <summary>The event for new players: on each of seven calendar days one more day of tasks and gifts opens.</summary>
public static class SevenDayEvent
{
    public const int Days = 7;
    public const int GiftsADay = 4;

    /// <summary>The item whose count fills the event's bar.</summary>
    public const int PointsItem = 95;

    private const int FirstGiftId = 2000;
    private const int GiftIdsADay = 10;

    public static bool HasStarted => Save.Task7DayStartTime != DateTime.MinValue;

    /// <summary>The index of the latest day that is open, from 0 to 6.</summary>
    public static int TodayIndex => Math.Min(Days - 1, GameClock.GetPassDays(Save.Task7DayStartTime));

    public static DateTime EndTime => Save.Task7DayStartTime.Date.AddDays(UnlockUtility.SevenDayEventDays);

    public static long SecondsLeft => Math.Max(0, (long)(EndTime - GameClock.GetRealTimeDate()).TotalSeconds);

    private static SaveModel Save => GameApp.GetModel<SaveModel>();

    private static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    private static TaskSystem Tasks => GameApp.GetSystem<TaskSystem>();

    /// <param name="day">From 1 to 7.</param>
    public static TaskSystem.E_taskKind KindOf(int day) => TaskSystem.E_taskKind.day7_1 + day - 1;

    public static bool IsOpen(int dayIndex) => dayIndex <= TodayIndex;

    /// <summary>The shop id of one of a day's gifts. The first is the free one.</summary>
    public static int GiftId(int dayIndex, int gift) => FirstGiftId + GiftIdsADay * dayIndex + gift;

    public static bool IsTaken(int giftId) => Save.task7Day_buyedGiftIds.Contains(giftId);

    /// <summary>The index of the day that offers a row of the shop; null if none does.</summary>
    public static int? DayOfGift(int shopId) =>
        Math.DivRem(shopId - FirstGiftId, GiftIdsADay) is ( >= 0 and < Days and var day, >= 0 and < GiftsADay)
            ? day
            : null;

    public static TaskProgress ProgressOf(Task_7dayData task) =>
        Tasks.CheckRegisteTaskFinish(KindOf(task.Day), task.TargetType, task.TargetValue, 0);

    public static E_taskState StateOf(Task_7dayData task) =>
        Save.task7Day_finishId.Contains(task.ID) ? E_taskState.Claimed
        : IsOpen(task.Day - 1) && ProgressOf(task).Done ? E_taskState.Claimable
        : E_taskState.Open;

    /// <summary>
    /// Begins the seven-day event, once in a game. One that was begun while the computer's clock was ahead begins now.
    /// </summary>
    public static void Start()
    {
        if (HasStarted && Save.Task7DayStartTime <= GameClock.GetRealTimeDate())
            return;
        Save.Task7DayStartTime = GameClock.GetRealTimeDate();
        Save.task7Day_loginDays.Add(1);
    }

    /// <summary>Has each day of the seven-day event count from the moment at which it opens.</summary>
    public static void RestartOpenedDays()
    {
        if (!HasStarted)
            return;
        for (int day = 2; day <= TodayIndex + 1; day++)
        {
            if (Save.task7Day_loginDays.Add(day))
                Tasks.ResetTaskByKind(KindOf(day));
        }
    }
}
