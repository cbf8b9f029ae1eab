/*
 * Looks up hero rows by composite keys that the config table does not index itself. Level, Rank
 * and Skills first call Index, which fills three shared dictionaries once per Table; Base and
 * Exists read the table's own dictionary.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;

namespace Kelvory.Game.Managers;

/// <summary>Finds the table rows of a hero. No look-up allocates.</summary>
public static class InstructorRows
{
    private static readonly Dictionary<(int Manager, int Level), InstructorLevelData> Levels = [];
    private static readonly Dictionary<(int Manager, int Rank), InstructorRankData> Ranks = [];
    private static readonly Dictionary<int, InstructorSkillData[]> SkillLadders = [];
    private static Table? indexed;

    /// <summary>
    /// Forgetting the table on a restart makes the next look-up rebuild the indexes.
    /// </summary>
    static InstructorRows() => Loop.Restarted += static () => indexed = null;

    /// <summary>Every hero, in table order.</summary>
    public static List<InstructorBaseData> All => Tables.InstructorBaseData;

    private static Table Tables => TableManager.It.table;

    /// <exception cref="KeyNotFoundException">There is no such hero.</exception>
    public static InstructorBaseData Base(int instructorId) => Tables.InstructorBaseDataByID[instructorId];

    public static bool Exists(int instructorId) => Tables.InstructorBaseDataByID.ContainsKey(instructorId);

    /// <summary>
    /// Null past the last level, which callers rely on: CanUpgrade takes it as LevelMax, and
    /// GetEffectValue stops summing there.
    /// </summary>
    public static InstructorLevelData? Level(int instructorId, int level)
    {
        Index();
        return Levels.GetValueOrDefault((instructorId, level));
    }

    public static InstructorRankData? Rank(int instructorId, int rank)
    {
        Index();
        return Ranks.GetValueOrDefault((instructorId, rank));
    }

    /// <summary>All levels of the hero's skill, in table order.</summary>
    public static InstructorSkillData[] Skills(int instructorId)
    {
        Index();
        // This is the cached array itself, so callers must not change it. A hero without skills
        // gets an empty one.
        return SkillLadders.GetValueOrDefault(instructorId, []);
    }

    public static InstructorSkillData? Skill(int instructorId, int level)
    {
        foreach (var row in Skills(instructorId))
        {
            if (row.Level == level)
                return row;
        }

        return null;
    }

    private static void Index()
    {
        if (indexed == Tables)
            return;
        indexed = Tables;
        // Rows of the former table must go first: TryAdd would keep them, and Add would throw on a
        // repeated hero.
        Levels.Clear();
        Ranks.Clear();
        SkillLadders.Clear();
        // If a hero and level occur twice, the first row wins.
        foreach (var row in indexed.InstructorLevelData)
            Levels.TryAdd((row.ID, row.Level), row);
        foreach (var row in indexed.InstructorRankData)
            Ranks.TryAdd((row.ID, row.Rank), row);
        // GroupBy keeps table order within a hero; GetSkillLevel depends on it when it takes the
        // last row whose rank is reached.
        foreach (var ladder in indexed.InstructorSkillData.GroupBy(row => row.ManagerID))
            SkillLadders.Add(ladder.Key, [.. ladder]);
    }
}
