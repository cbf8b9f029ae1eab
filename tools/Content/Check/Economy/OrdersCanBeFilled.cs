using Kelvory.ContentTool.Tables;

namespace Kelvory.ContentTool.Check.Economy;

/// <summary>Orders ask only for soldiers that every player of that home level can train.</summary>
public sealed class OrdersCanBeFilled : IRule
{
    /// <summary>For each line, what parameters call its tiers 2 to 4, and their camps.</summary>
    private static readonly (string Name, int Camp)[] Tiers =
    [
        ("中级战士", 31), ("高级战士", 41), ("终级战士", 131),
        ("中级射手", 32), ("高级射手", 42), ("终级射手", 141),
        ("中级盾兵", 33), ("高级盾兵", 43), ("终极盾兵", 151),
    ];

    private static readonly int[] FirstCamps = [21, 22, 23];

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var (name, camp) in Tiers)
        {
            string key = $"订单目标替换为{name}所需家园等级";
            int from = OpenToAll(tables, camp);
            faults.Require(tables.Parameter(key) >= from, "ParameterData", $"{key} must be at least {from}");
        }

        foreach (var row in tables["ExpeditionData"])
        {
            string[] weights = row.List("TargetQuantityWeight");
            faults.Require(weights.Length == 3 && weights.Any(weight => weight != "0"), row,
                "one weight for each line");
            foreach (var (_, camp) in weights.Zip(FirstCamps).Where(line => line.First != "0"))
                faults.Require(row.Int("FactoryLevel") >= OpenToAll(tables, camp), row, $"area {camp} is not open yet");
            faults.Require(row.Int("Cooltime") >= 10, row, "below 10 seconds the boat show is skipped");
        }
    }

    /// <summary>
    /// The home level from which the camp can be built, and nobody can still be in the era before it.
    /// </summary>
    private static int OpenToAll(SourceTables tables, int camp)
    {
        var area = tables.Find("BuildingBaseData", camp)!;
        int era = area.Int("NeedAge");
        int eraBefore = era > Reach.FirstEra ? Reach.HighestHomeLevel(tables, era - 1) : 0;
        return Math.Max(area.Int("FactoryLevel"), eraBefore + 1);
    }
}
