namespace Kelvory.Game.Persistence.Records;

/// <summary>The counters of the current day.</summary>
public sealed class DailyStatsData(string saveKey) : PeriodStatsData(saveKey, "day", Time.IsCommonDay, "是新的一天");
