namespace Kelvory.ContentTool.Check.Battle;

/// <summary>Whatever a camp level can draw exists as a point, and the bosses form one chain.</summary>
public sealed class ExplorationHasPoints : IRule
{
    private const int Gathering = 1;
    private const int Boss = 9;

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var camp in tables["ExplorationLevel"])
        {
            var points = tables.Where("ExplorationTask", "Lv", camp["Lv"]);
            var missing =
                from quality in Drawn(camp.List("QualityWeights", '|'))
                from type in Drawn(camp.List("TypeWeights", '|'))
                where !points.Any(point => point.Int("Quality") == quality && point.Int("Type") == type)
                select $"there is no point of quality {quality} and type {type} for this level";
            foreach (string message in missing)
                faults.Add(camp, message);
        }

        foreach (var point in tables["ExplorationTask"])
        {
            faults.Require(point.Int("Type") == Gathering || point["NeedBattleForce"] != "", point,
                "a fight needs a force");
            faults.Require(point.Int("Type") != Boss || !point["NameKey"].Contains('|'), point, "a boss has one name");
        }

        faults.RequireCounting(tables.Where("ExplorationTask", "Type", Boss), "ID", from: 1001);
    }

    private static IEnumerable<int> Drawn(string[] weights) => 1.To(weights.Length).Where(n => weights[n - 1] != "0");
}
