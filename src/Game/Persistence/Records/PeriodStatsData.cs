using Kelvory.Game.Persistence.GameClock;

namespace Kelvory.Game.Persistence.Records;

/// <summary>
/// Counters that are emptied when a new period begins. One of them is the <see cref="TimeMark"/> of the second at which
/// that last happened.
/// </summary>
public abstract class PeriodStatsData(string saveKey, string stampKey, Func<long, long, bool> isSamePeriod, string news)
    : StatsData(saveKey, areKept: false)
{
    /// <summary>Begins to watch the clock.</summary>
    public void Start() => Updater.It.ExcuteLoop_WhenConditionTrue(
        _ => Check(), static () => !TimeUtility.IsDayHeld, Updater.UpdateType.PerSecond);

    /// <summary>Empties the counters if their period is over.</summary>
    public void Check()
    {
        long stamp = Get(stampKey);
        if (TimeMark.TryTurn(ref stamp, Time.Ticks, isSamePeriod))
        {
            Datas.Value.Clear();
            Log.Info(news);
        }

        if (stamp != Get(stampKey))
            Set(stampKey, stamp);
    }
}
