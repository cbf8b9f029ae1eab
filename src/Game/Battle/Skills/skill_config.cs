using System.Globalization;

namespace Kelvory.Game.Battle.Skills;

/// <summary>Reads the skill records: a table with a column for each field. An empty cell is the default.</summary>
public static class skill_config
{
    private const string Address = "skills/SkillRecords.tsv";

    /// <summary>The records of the game's content.</summary>
    public static List<BattleSkillScriptObject> Load() =>
        Parse(Assets.ReadText(Address) ?? throw new FileNotFoundException("The skill records are missing.", Address));

    public static List<BattleSkillScriptObject> Parse(string table)
    {
        List<string[]> rows =
        [
            .. table.Split('\n').Where(line => line.Trim().Length > 0 && !line.StartsWith('#'))
                .Select(line => line.TrimEnd('\r').Split('\t')),
        ];
        return [.. rows.Skip(1).Select(cells => Read(rows[0], cells))];
    }

    private static BattleSkillScriptObject Read(string[] columns, string[] cells)
    {
        var skill = new BattleSkillScriptObject();
        foreach (var (column, cell) in columns.Zip(cells).Where(pair => pair.Second.Length > 0))
        {
            var member = typeof(BattleSkillScriptObject).GetField(column)
                ?? throw new FormatException($"A skill record has no field {column}.");
            member.SetValue(skill, ValueOf(cell, member.FieldType));
        }

        return skill;
    }

    private static object ValueOf(string cell, Type type) =>
        type == typeof(bool) ? cell != "0"
        : type == typeof(Vector2) ? new Vector2([.. cell.Split(';').Select(SkillHit.Number)])
        : type.IsEnum ? Enum.Parse(type, cell)
        : Convert.ChangeType(cell, type, CultureInfo.InvariantCulture);
}
