using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards.Features;

// What opens and closes with the clock.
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

    /// <summary>Runs one of the two actions at the next look at the clock, and then at each change.</summary>
    /// <param name="type">The activity.</param>
    /// <param name="open">One of its times has begun.</param>
    /// <param name="close">None of its times is running.</param>
    /// <param name="life">How long to watch; for the whole game without one.</param>
    public void RegistorWhen(E_activeOpenType type, Action open, Action close, Life? life = null)
    {
        var watcher = new Unlock_check_time(type, open, close);
        unlocks_time.Add(watcher);
        life?.OnEnd(() => unlocks_time.Remove(watcher));
    }

    /// <summary>Whether the activity runs now.</summary>
    /// <param name="type">The activity.</param>
    /// <param name="inTimeId">The last of its rows whose time it is; 0 if there is none.</param>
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

    /// <summary>The look at the clock, which the game clock itself asks for.</summary>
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
