using Kelvory.Game.Home;
using Kelvory.Game.Persistence.GameClock;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Rewards;

/// <summary>Decides which features are open.</summary>
public sealed class UnlockUtility
{
    private const int SevenDayEventDays = 15;

    /// <summary>Looks at what opens and closes with time.</summary>
    public void CheckEvery5Seconds()
    {
        var start = GameApp.GetModel<SaveModel>().Task7DayStartTime;
        if (start != DateTime.MinValue && GameApp.GetUtility<TimeUtility>().GetPassDays(start) >= SevenDayEventDays)
            EventManager.instance.Raise(new HomeContent.Event_task7day_end());
    }
}
