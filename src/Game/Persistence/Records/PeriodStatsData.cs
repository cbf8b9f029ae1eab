namespace Kelvory.Game.Persistence.Records;

/// <summary>
/// Counters that are emptied when a new period begins. One of them holds the second at which that last happened, and a
/// clock that stands before this second empties nothing.
/// </summary>
public abstract class PeriodStatsData : StatsData
{
    protected PeriodStatsData(string saveKey, string stampKey, Func<long, long, bool> isSamePeriod, string news)
        : base(saveKey)
    {
        Updater.It.ExcuteLoop_WhenConditionTrue(BeginPeriod, IsOver, Updater.UpdateType.PerSecond);

        bool IsOver() => Get(stampKey) < Time.Ticks && !isSamePeriod(Time.Ticks, Get(stampKey));

        void BeginPeriod(float _)
        {
            Datas.Value.Clear();
            Set(stampKey, Time.Ticks);
            Log.Info(news);
        }
    }
}
