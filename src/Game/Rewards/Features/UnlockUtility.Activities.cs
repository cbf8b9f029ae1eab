using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Features;

// Activities that open and close at set times.
public sealed partial class UnlockUtility
{
    public const int SevenDayEventDays = 15;

    private readonly List<Unlock_check_time> unlocks_time = [];

    /// <summary>The values of the type column of the table ActiveOpen.</summary>
    public enum E_activeOpenType
    {
        orderScore = 1,
        mouse = 2,
        passport = 3,
    }

    /// <summary>False also while the event has not begun.</summary>
    public bool IsSevenDayEventOver => Save.Task7DayStartTime != DateTime.MinValue
        && GameClock.GetPassDays(Save.Task7DayStartTime) >= SevenDayEventDays;

    private static TimeUtility GameClock => GameApp.GetUtility<TimeUtility>();

    /// <summary>Runs one of the two actions at the next clock check, and then at each change.</summary>
    /// <param name="type">The activity.</param>
    /// <param name="open">Runs when one of its periods has begun.</param>
    /// <param name="close">Runs when none of its periods is running.</param>
    /// <param name="life">How long to watch; null for the whole game.</param>
    public void RegistorWhen(E_activeOpenType type, Action open, Action close, Life? life = null)
    {
        var watcher = new Unlock_check_time(type, open, close);
        unlocks_time.Add(watcher);
        life?.OnEnd(() => unlocks_time.Remove(watcher));
    }

    /// <summary>Whether the activity runs now.</summary>
    /// <param name="type">The activity.</param>
    /// <param name="inTimeId">The last of its rows whose period is running; 0 if there is none.</param>
    public bool CheckActiveInOpenTime(E_activeOpenType type, out int inTimeId)
    {
        ActiveOpen? running = null;
        foreach (var row in TableManager.It.table.ActiveOpen)
        {
            if (row.Type == (int)type && IsNow(row))
                running = row;
        }

        inTimeId = running?.ID ?? 0;
        return running != null;
    }

    public bool CheckActiveInOpenTimeById(int id) => IsNow(TableManager.It.table.ActiveOpenByID[id]);

    /// <summary>The periodic check of the activities; the game clock calls it.</summary>
    public void CheckEvery5Seconds()
    {
        for (int i = 0; i < unlocks_time.Count; i++)
            unlocks_time[i].Report(CheckActiveInOpenTime(unlocks_time[i].Type, out _));
        if (IsSevenDayEventOver)
            EventManager.instance.Raise(new HomeContent.Event_task7day_end());
    }

    private static bool IsNow(ActiveOpen row) =>
        GameClock.CheckNowInStampRange(row.StartTime, row.StartTime + row.Duration);

    private sealed class Unlock_check_time(E_activeOpenType type, Action open, Action close)
    {
        private bool? wasOpen;

        public E_activeOpenType Type => type;

        public void Report(bool isOpen)
        {
            if (wasOpen == isOpen)
                return;
            wasOpen = isOpen;
            Failures.Catch(isOpen ? open : close, type);
        }
    }
}
