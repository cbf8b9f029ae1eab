using System.Globalization;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Areas.Rules;

/// <summary>Finds the table rows of an area, and the rows in force at a home level. No look-up allocates.</summary>
public static class AreaRows
{
    private static readonly Dictionary<(int Area, int Rank), BuildingRank> Ranks = [];
    private static readonly Dictionary<(int Area, int Level), BuildingLevel> Levels = [];
    private static Table? indexed;

    private static Table Tables => TableManager.It.table;

    public static BuildingBaseData? Base(int areaId) => Tables.BuildingBaseDataByID.GetValueOrDefault(areaId);

    public static BuildingRank? Rank(int areaId, int rank)
    {
        Index();
        return Ranks.GetValueOrDefault((areaId, rank));
    }

    public static BuildingLevel? Level(int areaId, int level)
    {
        Index();
        return Levels.GetValueOrDefault((areaId, level));
    }

    /// <summary>The level's own row, else the last one below it, else the first.</summary>
    public static AreaRecruit Recruit(int homeLevel) => Tables.AreaRecruitByFactoryLevel.GetValueOrDefault(homeLevel)
        ?? LastUpTo(Tables.AreaRecruit, homeLevel, static row => row.FactoryLevel);

    /// <inheritdoc cref="Recruit"/>
    public static AreaDistribute Distribute(int homeLevel) =>
        Tables.AreaDistributeByFactoryLevel.GetValueOrDefault(homeLevel)
        ?? LastUpTo(Tables.AreaDistribute, homeLevel, static row => row.FactoryLevel);

    /// <summary>The level's own row, else the last of the table.</summary>
    public static BarracksLevel Barracks(int homeLevel) =>
        Tables.BarracksLevelByFactoryLevel.GetValueOrDefault(homeLevel) ?? Tables.BarracksLevel[^1];

    /// <inheritdoc cref="Barracks"/>
    public static VeteranBuildingData Veteran(int homeLevel) =>
        Tables.VeteranBuildingDataByFactoryLevel.GetValueOrDefault(homeLevel) ?? Tables.VeteranBuildingData[^1];

    /// <summary>Reads a sum of coins, which the tables hold as text.</summary>
    public static double Coins(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    private static T LastUpTo<T>(List<T> rows, int homeLevel, Func<T, int> levelOf) =>
        rows[Math.Max(0, rows.FindLastIndex(row => levelOf(row) <= homeLevel))];

    private static void Index()
    {
        if (indexed == Tables)
            return;
        indexed = Tables;
        Ranks.Clear();
        Levels.Clear();
        foreach (var row in indexed.BuildingRank)
            Ranks.TryAdd((row.ID, row.Rank), row);
        foreach (var row in indexed.BuildingLevel)
            Levels.TryAdd((row.ID, row.Level), row);
    }
}
