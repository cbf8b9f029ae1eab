/*
 * Takes the ranks and levels of one area at a time and checks that buying can go on from the first
 * rank to the last. Row order carries meaning: neighbouring ranks are compared, the last rank
 * supplies the final caps, and the position of a level row is its level. Sort either table
 * differently and the results change.
 */
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Economy;

/// <summary>Each rank of an area raises a cap, and every level up to the caps has a row and a price.</summary>
public sealed class RanksCanBeCompleted : IRule
{
    private const int RecruitmentOffice = 1;

    /// <summary>
    /// These are prefixes of column names: "Slot" leads to SlotLevelMax and SlotUpgradeSpend.
    /// </summary>
    private static readonly string[] Kinds = ["Income", "Speed", "Slot"];

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var area in tables["BuildingBaseData"])
        {
            SheetRow[] ranks = [.. tables.Where("BuildingRank", "ID", area["ID"])];
            SheetRow[] levels = [.. tables.Where("BuildingLevel", "ID", area["ID"])];
            if (ranks.Length == 0)
            {
                faults.Require(levels.Length == 0, area,
                    "an area without ranks has no levels: they would count as income");
                continue;
            }

            foreach (var (before, rank) in ranks.Zip(ranks.Skip(1)))
                faults.Require(Kinds.Any(kind => Cap(rank, kind) > Cap(before, kind)), rank, "the rank raises no cap");
            // The last rank leads to no other, so it needs no price.
            faults.RequirePositive(ranks.SkipLast(1), "NeedSpendCoin");
            faults.RequirePositive(levels, "Income", "Speed");
            foreach (string kind in Kinds)
            {
                int cap = Cap(ranks[^1], kind);
                int first = kind == "Slot" ? Math.Max(1, area.Int("InitialCapacityLevel")) : 1;
                // A row holds the price of leaving its level, so the row at the cap needs none.
                // With first 2 and cap 5, rows 2, 3 and 4 are checked.
                var bought = levels.Take(cap - 1).Skip(first - 1);
                faults.RequireNotFalling(ranks, $"{kind}LevelMax");
                faults.Require(levels.Length >= cap, ranks[^1], $"BuildingLevel has no rows up to level {cap}");
                faults.RequirePositive(bought, $"{kind}UpgradeSpend");
                faults.RequireNotFalling(bought, $"{kind}UpgradeSpend");
            }

            faults.RequireCounting(levels.Take(Cap(ranks[^1], "Slot")), "Slot");
            // When the final cap is no higher than the initial level, there are no slots left to
            // buy.
            bool slotsStay = Cap(ranks[^1], "Slot") <= area.Int("InitialCapacityLevel");
            faults.Require(area.Int("ID") != RecruitmentOffice || slotsStay, ranks[^1], "no button raises these slots");
        }
    }

    private static int Cap(SheetRow rank, string kind) => rank.Int($"{kind}LevelMax");
}
