using Kelvory.Game.Config;

namespace Kelvory.Game.Battle.Skills;

/// <summary>Reads the skill records: a table with a column for each field. An empty cell is the default.</summary>
public static class skill_config
{
    private const string Address = "skills/SkillRecords.tsv";

    /// <summary>The records of the game's content.</summary>
    public static List<BattleSkillScriptObject> Load() => Parse(TextSheet.Load(Address));

    public static List<BattleSkillScriptObject> Parse(string table) => [.. TextSheet.Rows(table).Select(Read)];

    private static BattleSkillScriptObject Read(Dictionary<string, string> cells)
    {
        var skill = new BattleSkillScriptObject();
        foreach (var (column, cell) in cells)
        {
            var member = typeof(BattleSkillScriptObject).GetField(column)
                ?? throw new FormatException($"A skill record has no field {column}.");
            member.SetValue(skill, TextSheet.ValueOf(cell, member.FieldType));
        }

        return skill;
    }
}
