/*
 * Walks the rows of BuildingBaseData and reports areas whose unlock data would leave them out of
 * reach, then requires positive numbers in the tables that set an area's pace, storage, caps and
 * income. The two halves are independent, and faults are only collected, so one bad row doesn't
 * stop the rest.
 */
namespace Kelvory.ContentTool.Check.Economy;

/// <summary>Areas without a build button exist from the start, and every built area has room for people.</summary>
public sealed class AreasCanBeBuilt : IRule
{
    private const int Landmark = 201;

    /// <summary>As the previous area: an id that is never built.</summary>
    private const int Never = 999;

    private static readonly int[] WithoutButton = [1, 10, 11, 91, 101, 191, 211];

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var area in tables["BuildingBaseData"])
        {
            int id = area.Int("ID"), before = area.Int("PreviousBuildingID");
            bool stands = area.Int("IsDefaultUnlock") == 1;
            faults.Require(stands || !WithoutButton.Contains(id), area, "no button builds this area");
            faults.Require(id != Landmark || (!stands && before == Never), area, "the landmark opens with its feature");
            // Both 0 (no previous area) and 999 pass without a lookup, while any other id needs a
            // row. Reach starts its set of built areas with 0, so an area that waits for 999 adds
            // no ranks there.
            faults.Require(before is 0 or Never || tables.Find("BuildingBaseData", before) != null, area,
                $"there is no area {before}");
        }

        faults.RequirePositive(tables["BuildingBaseData"], "QueueCapacity");
        faults.RequirePositive(tables["AreaRecruit"], "Speed", "SpawnSpeed", "SpawnCount");
        faults.RequirePositive(tables["AreaDistribute"], "Speed", "GatherStorageCount", "Income");
        faults.RequirePositive(tables["BarracksLevel"], "WarriorMax", "ShooterMax", "KnightMax");
        faults.RequirePositive(tables["VeteranBuildingData"], "VeteranIncome", "VeteranTime");
        faults.RequirePositive(tables["EvolutionData"], "IncomeIncrease");
    }
}
