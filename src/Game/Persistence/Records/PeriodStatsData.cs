using Kelvory.Game.Persistence.GameClock;

namespace Kelvory.Game.Persistence.Records;

/// <summary>
/// Counters that are emptied when a new period begins. One of them is the <see cref="TimeMark"/> of the second at which
/// that last happened.
/// </summary>
public abstract class PeriodStatsData : StatsData
{
    protected PeriodStatsData(string saveKey, string stampKey, Func<long, long, bool> isSamePeriod, string news)
        : base(saveKey)
    {
        Updater.It.Excute(Check, Updater.UpdateType.PerSecond);

        void Check(float _)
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
}
