using Kelvory.ContentTool.Tables;
using Kelvory.Game.Config;

namespace Kelvory.ContentTool.Check.Economy;

/// <summary>
/// How far a player gets by buying everything that is allowed. Each completed rank is one home level.
/// </summary>
public static class Reach
{
    public const int FirstEra = 2;
    public const int LastEra = 4;

    /// <summary>The home level at which a player who stays in this era has nothing left to complete.</summary>
    public static int HighestHomeLevel(SourceTables tables, int era) =>
        1.To(Const.FactoryMaxLevel).FirstOrDefault(home => Ranks(tables, home, era) < home, Const.FactoryMaxLevel);

    private static int Ranks(SourceTables tables, int home, int era)
    {
        var built = new HashSet<int> { 0 };
        int count = 0;
        foreach (var area in tables["BuildingBaseData"].OrderBy(area => area.Int("FactoryLevel")))
        {
            if (area.Int("FactoryLevel") > home || area.Int("NeedAge") > era
                || !built.Contains(area.Int("PreviousBuildingID")))
                continue;
            built.Add(area.Int("ID"));
            var ranks = tables.Where("BuildingRank", "ID", area["ID"]);
            var left = ranks.TakeWhile(rank => rank.Int("NeedFactoryLevel") <= home && rank.Int("NeedAgeLevel") <= era);
            count += Math.Min(left.Count() + 1, ranks.Count());
        }

        return count;
    }
}
