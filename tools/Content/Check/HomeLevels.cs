using Kelvory.ContentTool.Tables;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.ContentTool.Check;

/// <summary>When features open, as far as the home level decides that.</summary>
public static class HomeLevels
{
    /// <summary>The lowest home level at which the feature can be open.</summary>
    public static int HomeLevelOf(this SourceTables tables, E_unlock feature) =>
        tables.Find("UnlockData", feature) is { } row
            ? 1.To(2).Max(n => row[$"condition{n}"] == nameof(ECondition.家园星级) ? row.Int($"param{n}") : 1)
            : 1;
}
