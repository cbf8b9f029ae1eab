using Kelvory.ContentTool.Tables;

namespace Kelvory.ContentTool.Check.Goods;

/// <summary>Seasons of the pass follow each other without overlap or gap, and its ladder can be climbed.</summary>
public sealed class SeasonsFollowEachOther : IRule
{
    private const int MoleGame = 2;
    private const int Pass = 3;

    /// <summary>The player gets no updates with new seasons, so those in the table must last for decades.</summary>
    private static readonly TimeSpan LeastCalendar = TimeSpan.FromDays(20 * 365);

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        var seasons = tables.Where("ActiveOpen", "Type", Pass).OrderBy(season => season.Number("StartTime")).ToList();
        foreach (var (before, season) in seasons.Zip(seasons.Skip(1)))
        {
            // Both ends belong to a season.
            double start = before.Number("StartTime") + before.Number("Duration") + 1;
            faults.Require(season.Number("StartTime") == start, season, $"the season should start at {start}");
        }

        faults.Require(seasons.Sum(season => season.Number("Duration")) >= LeastCalendar.TotalSeconds, "ActiveOpen",
            "the seasons last less than twenty years");
        foreach (var window in tables.Where("ActiveOpen", "Type", MoleGame))
            faults.Add(window, "the mole game shares its items with the pass and must stay closed");

        faults.RequirePositive(tables["PassportUpgradeData"], "price");
        foreach (var level in tables["PassportUpgradeData"])
        {
            faults.Require(!RewardEntry.All(level["pay_award"]).Exists(entry => entry.IsMinutes), level,
                "pay_award is summed up for show, so it cannot hold minutes");
        }
    }
}
