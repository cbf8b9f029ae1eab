namespace Kelvory.Game.Persistence.Records;

/// <summary>The counters of the current week, which for them begins on Sunday.</summary>
public sealed class WeeklyStatsData(string saveKey) : PeriodStatsData(saveKey, "week", Time.IsCommonWeek, "是新的一周");
