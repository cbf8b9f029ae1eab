using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Home;
using SoldierType = Kelvory.Game.Areas.SoldierType;

namespace Kelvory.Game.Battle.Rules;

/// <summary>Fills the stats of monsters, heroes and soldiers from the tables.</summary>
internal static class UnitStats
{
    /// <summary>The stone-age warrior, who stands in for an unknown monster.</summary>
    private const int StandIn = 300;

    private static Table Tables => TableManager.It.table;

    /// <summary>The monster id of the soldiers of a line in the present era.</summary>
    public static int SoldierOf(SoldierType type)
    {
        var era = Tables.EvolutionDataByID[UIUtility.GetAge()];
        int id = type switch
        {
            SoldierType.Warrior => era.WarriorID,
            SoldierType.Shooter => era.ArcherID,
            SoldierType.Knight => era.TankID,
            _ => 0,
        };
        return id == 0 ? StandIn : id;
    }

    /// <param name="monsterId">A row of MonsterData.</param>
    /// <param name="skillLevel">The level of the model's skill.</param>
    /// <param name="mustFight">Whether a life or attack of 0 is a fault.</param>
    public static Real_MonsterData OfMonster(int monsterId, int skillLevel, bool mustFight)
    {
        var stats = FromRow(monsterId) with { skillLevel = skillLevel };
        if (Tables.BattleModelDataByID.TryGetValue(stats.Model, out var model))
            (stats.AttackType, stats.Skill) = (model.AttackType, model.Skill);
        if (mustFight && (stats.HP == 0 || stats.ATK == 0))
        {
            Log.Error($"【错误】{stats.ID}作为怪物的战斗数据异常 血{stats.HP}  攻击力{stats.ATK}，临时设为1");
            stats.HP = stats.ATK = 1;
        }

        return stats;
    }

    public static Real_MonsterData OfManager(int id, Fight_instructor? record)
    {
        var stats = FromRow(id);
        if (record == null)
        {
            Log.Error($"{id}经理属性异常");
            return stats;
        }

        int attack = Tables.BattleModelDataByID[id].AttackType;
        return stats with { ATK = (int)record.atk, HP = (int)record.life, AttackType = attack };
    }

    /// <summary>Copies what a row of the table and the stats have in common.</summary>
    public static void CopyFieldsToStruct(MonsterData source, ref Real_MonsterData destination) =>
        destination = destination with
        {
            ID = source.ID,
            IsBoss = source.IsBoss,
            Model = source.Model,
            HP = source.HP,
            ATK = source.ATK,
            SpecialSize = source.SpecialSize,
            SpecialSpeed = source.SpecialSpeed,
        };

    private static Real_MonsterData FromRow(int monsterId)
    {
        if (!Tables.MonsterDataByID.TryGetValue(monsterId, out var row))
        {
            Log.Error($"表演配置错误，出现了不存在的ID{monsterId}，强制用原始战士替换");
            row = Tables.MonsterDataByID[StandIn];
        }

        var stats = default(Real_MonsterData);
        CopyFieldsToStruct(row, ref stats);
        return stats;
    }
}
