using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Battle;

/// <summary>Attacks can land, and each skill has a record whose hits suit its owner's way of fighting.</summary>
public sealed class FightersCanFight : IRule
{
    private const int Melee = 1;
    private const int Ranged = 2;

    public void Check(ContentSources content, Faults faults)
    {
        var tables = content.Tables;
        foreach (var attack in tables["BattleAttackData"])
        {
            faults.Require(attack.Int("Type") is Melee or Ranged, attack, "Type is 1 or 2");
            faults.Require(attack.Number("CheckRange") >= 2, attack, "with a reach below 2 metres it never arrives");
            faults.Require(attack.Number("AtkSpeed") >= 1.2, attack, "AtkSpeed is hardly longer than the animation");
            faults.Require(attack.Int("Limit") < 2 || attack.Int("Range") > 0, attack, "a splash needs a Range");
        }

        faults.RequirePositive(tables.Where("BattleAttackData", "Type", Ranged), "BulletID", "BulletFlySpeed");
        faults.RequirePositive(tables["MonsterData"], "HP", "ATK", "Model");
        foreach (var monster in tables["MonsterData"])
        {
            faults.Require(double.IsInteger(monster.Number("SpecialSpeed")), monster,
                "the speed is cut to whole metres");
        }

        foreach (var model in tables["BattleModelData"].Where(model => model.Int("Skill") > 0))
        {
            bool isMelee = tables.Find("BattleAttackData", model["AttackType"])?.Int("Type") == Melee;
            faults.Require(RecordOf(content, model.Int("Skill"))?[isMelee ? "伤害序列" : "远程伤害序列"] is { Length: > 0 },
                model, $"skill {model["Skill"]} has no record with hits for this way of fighting");
        }

        faults.RequirePositive(content.SkillRecords.Rows, "动作速率", "动作总时间");
        foreach (var record in content.SkillRecords.Rows)
        {
            var moments = record.List("远程伤害序列", '|').Select(MomentOf).ToList();
            faults.Require(moments.SequenceEqual(moments.Order()) && moments.All(moment => moment is >= 0 and <= 1),
                record, "the moments of the hits run from 0 to 1 and never fall");
            faults.Require(moments.Count == 0 || record.Number("飞行速度") > 0, record, "a ranged skill needs a speed");
            faults.Require(record.Number("最小时停") <= record.Number("最大时停"), record,
                "the least stop exceeds the longest");
        }
    }

    /// <summary>The skills of monsters, from 2000 on, share one record for each hundred ids.</summary>
    internal static SheetRow? RecordOf(ContentSources content, int skill) =>
        content.SkillRecords.Rows.Find(record => record.Int("skillId") == (skill < 2000 ? skill : skill / 100 * 100));

    private static double MomentOf(string hit) => double.TryParse(hit.Split('_')[0], out double moment) ? moment : -1;
}
