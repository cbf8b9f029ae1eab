using Kelvory.ContentTool.Tables;
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Battle;

/// <summary>
/// Enemy formations name known monsters with their skills, and are as strong as the power shown for them.
/// </summary>
public sealed class FormationsAreSound : IRule
{
    private const int Places = 5;
    private const int MostSoldiers = 6;

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var (row, _, text) in tables.Holding("formation"))
        {
            var squads = text.Split('|', StringSplitOptions.RemoveEmptyEntries).Select(Read).OfType<Squad>().ToList();
            faults.Require(text.Split('|').Length <= Places, row, $"more than {Places} places");
            faults.Require(squads.Count(squad => squad.Leader.Int("IsBoss") == 1) <= 1, row, "more than one boss");
            foreach (var squad in squads)
            {
                int skill = ModelOf(tables, squad.Leader)?.Int("Skill") ?? 0, level = row.Int("EnemySkillLevel");
                faults.Require(skill == 0 || HasLevel(tables, skill, level), row, $"skill {skill} has no level {level}");
            }

            double power = squads.Sum(squad => Power(tables, squad.Leader) + squad.Count * Power(tables, squad.Soldier));
            faults.Require(Math.Abs(power - row.Int("Power")) <= 1, row, $"Power should be {(int)power}");

            Squad? Read(string place)
            {
                string[] parts = place.Split(',');
                int count = 0;
                if (parts.Length != 1 && (parts.Length != 3 || !int.TryParse(parts[2], out count) || count > MostSoldiers))
                    faults.Add(row, $"\"{place}\" is neither a monster nor hero,soldier,count with up to {MostSoldiers}");
                else if (parts.Take(2).Select(id => tables.Find("MonsterData", id)).ToList() is var found
                         && !found.Contains(null) && parts[0].Length > 1)
                    return new Squad(found[0]!, found[^1]!, count);
                else
                    faults.Add(row, $"\"{place}\" names a monster that does not exist, or one with a single digit");
                return null;
            }
        }
    }

    private static SheetRow? ModelOf(SourceTables tables, SheetRow monster) =>
        tables.Find("BattleModelData", monster["Model"]);

    private static bool HasLevel(SourceTables tables, int skill, int level) =>
        tables.Where("BattleMonsterSkillData", "SkillID", skill).Concat(tables.Where("InstructorSkillData", "SkillID", skill))
            .Any(row => row.Int("Level") == level);

    private static double Power(SourceTables tables, SheetRow monster)
    {
        var attack = tables.Find("BattleAttackData", ModelOf(tables, monster)?["AttackType"] ?? "");
        return tables.Parameter("血量战斗力系数") * monster.Int("HP")
               + tables.Parameter("攻击战斗力系数") * monster.Int("ATK") / (attack?.Number("AtkSpeed") ?? 1);
    }

    private sealed record Squad(SheetRow Leader, SheetRow Soldier, int Count);
}
