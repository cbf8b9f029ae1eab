using Kelvory.Game.Config;

namespace Kelvory.ContentTool.Check.Tables;

/// <summary>
/// Levels, ranks, stages and steps count up without a gap: the game takes a missing number for the end. Tables that are
/// searched for the last matching row are in ascending order.
/// </summary>
public sealed class LaddersHaveNoGaps : IRule
{
    /// <summary>The table, the column that counts, its first value, and the column that groups the rows.</summary>
    private static readonly (string Table, string Column, int From, string Per)[] Counting =
    [
        ("BuildingRank", "Rank", 1, "ID"), ("BuildingLevel", "Level", 1, "ID"),
        ("InstructorLevelData", "Level", 1, "ID"), ("InstructorRankData", "Rank", 0, "ID"),
        ("InstructorSkillData", "Level", 1, "SkillID"), ("BattleMonsterSkillData", "Level", 1, "SkillID"),
        ("InstructorBlessData", "Level", 1, ""), ("LandmarkStep", "Step", 1, ""), ("LandmarkUpgrade", "Level", 1, ""),
        ("MapStageData", "ID", 1, ""), ("MapStageData", "Level", 1, "Chapter"),
        ("Active_ChallegeLevel", "Lv", 1, "Type"), ("TowerData", "Lv", 1, ""), ("ExplorationLevel", "Lv", 1, ""),
        ("TaskMainData", "TaskID", 1, ""), ("TaskRewardData", "ID", 1, ""), ("PassportUpgradeData", "level", 1, ""),
        ("OnlineRewardData", "Index", 1, ""), ("IndentJewelActiveData", "ID", 1, ""),
        ("IndentActive_ScoreReward", "Index", 1, ""),
    ];

    /// <summary>As above; the first row must not lie beyond From.</summary>
    private static readonly (string Table, string Column, int? From, string Per)[] Rising =
    [
        ("ExpeditionData", "FactoryLevel", 1, ""), ("SpinData", "NeedFactoryLevel", 1, ""),
        ("Arena_RankReward", "Sort", 1, "Group"), ("IndentActive_RankReward", "Sort", 1, ""),
        ("IndentActive_ScoreInscreaseParam", "Min", 0, ""), ("IndentActive_ScoreReward", "NeedScore", null, ""),
        ("FactoryLevelReward", "Level", null, ""), ("FactoryLevelUnlockUIData", "Level", null, ""),
        ("TaskRewardData", "NeedTaskNumber", null, ""), ("TaskDailyRewardData", "Progress", null, "Type"),
        ("InstructorSkillData", "ManagerRank", 0, "SkillID"), ("InstructorRankData", "MaxLevel", null, "ID"),
    ];

    private static readonly string[] ByHomeLevel =
        ["AreaRecruit", "AreaDistribute", "BarracksLevel", "VeteranBuildingData", "CoinSupportData"];

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var (table, column, from, per) in Counting)
        {
            foreach (var rows in tables[table].GroupBy(row => row[per]))
                faults.RequireCounting(rows, column, from);
        }

        foreach (var (table, column, from, per) in Rising)
        {
            foreach (var rows in tables[table].GroupBy(row => row[per]))
            {
                faults.RequireRising(rows, column);
                faults.Require(!(rows.First().Int(column) > from), rows.First(), $"{column} must begin at {from}");
            }
        }

        foreach (string table in ByHomeLevel)
            faults.RequireKeys(tables, table, 1.To(Const.FactoryMaxLevel));
        faults.RequireKeys(tables, "FactoryLevelReward", [Const.FactoryMaxLevel]);
    }
}
