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

    /// <summary>The formula does not see skills, and a rival hero's is worth a fifth of his whole side.</summary>
    private const double RivalFactor = 1.2;

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var (row, _, text) in tables.Holding("formation"))
        {
            double power = 0;
            bool hasRival = false;
            int bosses = 0;
            foreach (string place in text.Split('|', StringSplitOptions.RemoveEmptyEntries))
            {
                if (Read(tables, place) is not var (leader, soldier, count))
                {
                    faults.Add(row, $"\"{place}\" is neither a known monster nor hero,soldier,count (at most 6)");
                    continue;
                }

                int skill = ModelOf(tables, leader)?.Int("Skill") ?? 0, level = row.Int("EnemySkillLevel");
                faults.Require(skill == 0 || HasLevel(tables, skill, level), row,
                    $"skill {skill} has no level {level}");
                hasRival |= tables.Where("InstructorSkillData", "SkillID", skill).Any();
                power += Power(tables, leader) + count * Power(tables, soldier);
                bosses += leader.Int("IsBoss");
            }

            power *= hasRival ? RivalFactor : 1;
            faults.Require(text.Split('|').Length <= Places, row, $"more than {Places} places");
            faults.Require(bosses <= 1, row, "more than one boss");
            faults.Require(Math.Abs(power - row.Int("Power")) <= 1, row, $"Power should be {(int)power}");
        }
    }

    /// <summary>A single digit is not a unit: the game reads it as an empty slot.</summary>
    private static Squad? Read(SourceTables tables, string place) => place.Split(',') switch
    {
        [{ Length: > 1 } id] when tables.Find("MonsterData", id) is { } monster => new Squad(monster, monster, 0),
        [var first, var second, var third]
            when tables.Find("MonsterData", first) is { } hero && tables.Find("MonsterData", second) is { } soldier
                 && int.TryParse(third, out int count) && count <= MostSoldiers => new Squad(hero, soldier, count),
        _ => null,
    };

    private static SheetRow? ModelOf(SourceTables tables, SheetRow monster) =>
        tables.Find("BattleModelData", monster["Model"]);

    private static bool HasLevel(SourceTables tables, int skill, int level) =>
        tables.Where("BattleMonsterSkillData", "SkillID", skill)
            .Concat(tables.Where("InstructorSkillData", "SkillID", skill))
            .Any(row => row.Int("Level") == level);

    private static double Power(SourceTables tables, SheetRow monster)
    {
        var attack = tables.Find("BattleAttackData", ModelOf(tables, monster)?["AttackType"] ?? "");
        return tables.Parameter("血量战斗力系数") * monster.Int("HP")
               + tables.Parameter("攻击战斗力系数") * monster.Int("ATK") / (attack?.Number("AtkSpeed") ?? 1);
    }

    private sealed record Squad(SheetRow Leader, SheetRow Soldier, int Count);
}
