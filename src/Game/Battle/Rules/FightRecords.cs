/*
 * Builds a hero's fight record from his effect values, the statue's bonus and the tables. Create
 * takes the numbers from Stats and adds the name and skill. Stats fills the basic numbers first,
 * because the total life and then Power are computed from them.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Shell;
using SoldierType = Kelvory.Game.Areas.SoldierType;

namespace Kelvory.Game.Battle.Rules;

/// <summary>Works out a hero's fight record and power from his rank and level.</summary>
internal static class FightRecords
{
    // The numbers of a hero's effects.
    private const int Attack = 2;
    private const int Health = 3;
    /// <summary>
    /// The soldiers' numbers are used as the effects give them, without the further statue factor
    /// that Attack and Health get.
    /// </summary>
    private const int SoldierAttack = 4;
    private const int SoldierHealth = 5;
    private const int SoldierCount = 6;

    private static Table Tables => TableManager.It.table;

    /// <summary>The whole record, with name and skill.</summary>
    public static Fight_instructor Create(InstructorBaseData manager, int rank, int level)
    {
        var record = Stats(manager, rank, level);
        record.name = InstructorUtil.GetShowName(manager.ID);
        // Picks the highest skill level that the rank allows: with rows for ranks 1, 3 and 5, rank
        // 4 gets the best of the first two. Without a match the record is still returned, its
        // skill left unset.
        var skill = Tables.InstructorSkillData
            .Where(row => row.ManagerID == manager.ID && row.ManagerRank <= rank).MaxBy(row => row.Level);
        if (skill == null)
            Log.Error($"经理缺失技能 {manager.ID}");
        else
            (record.skillId, record.skillLevel) = (skill.SkillID, skill.Level);
        return record;
    }

    /// <summary>The numbers of the record.</summary>
    public static Fight_instructor Stats(InstructorBaseData manager, int rank, int level)
    {
        var statue = GameApp.GetSystem<InstructorBlessSystem>();
        var record = new Fight_instructor
        {
            ID = manager.ID,
            quality = manager.Quality,
            takeType = (SoldierType)manager.Type,
            lv = level,
            // The effect values hold the statue's share already. It counts twice, and the balance expects that.
            atk = MathF.Truncate(Effect(Attack) * (1 + statue.GetInstructorPropertyAppend(Attack))),
            life = MathF.Truncate(Effect(Health) * (1 + statue.GetInstructorPropertyAppend(Health))),
            soldierAtk = Effect(SoldierAttack),
            soldierLife = Effect(SoldierHealth),
            takeNum = (int)MathF.Round(Effect(SoldierCount), MidpointRounding.ToEven),
        };
        // A life of 1000 with 4 soldiers of 200.5 gives 1802.
        record.withSoldierAllLife = (int)(record.life + record.soldierLife * record.takeNum);
        record.power = Power(record);
        return record;

        float Effect(int index) => InstructorUtil.GetEffectValue(manager.ID, rank, level, index);
    }

    /// <summary>Damage per second and life, each with its weight, of the hero and his soldiers.</summary>
    public static int Power(Fight_instructor record)
    {
        float perLife = Const.GetFloatFromParamater("血量战斗力系数");
        float perAttack = Const.GetFloatFromParamater("攻击战斗力系数");
        float lineFactor = record.takeType switch
        {
            SoldierType.Warrior => Const.GetFloatFromParamater("战士生命转战力系数"),
            SoldierType.Shooter => Const.GetFloatFromParamater("射手生命转战力系数"),
            SoldierType.Knight => Const.GetFloatFromParamater("骑士生命转战力系数"),
            _ => 1,
        };
        // The line factor weighs only the hero's life, and only that term is truncated before the
        // sum. With weights 2 for attack and 0.5 for life, factor 1, attack 100, interval 2 and
        // life 1001, this is 100 + 500 = 600.
        float manager = perAttack * record.atk / AttackInterval(record.ID)
            + MathF.Truncate(lineFactor * (perLife * record.life));
        // The interval is that of the present era's soldier, so the same record can change in
        // power with the era.
        float soldier = perLife * record.soldierLife
            + perAttack * record.soldierAtk / AttackInterval(UnitStats.SoldierOf(record.takeType));
        return (int)(manager + soldier * record.takeNum);
    }

    private static float AttackInterval(int monsterId)
    {
        // Goes from monster to model to attack row; the hero's own id must therefore be in
        // MonsterData too.
        var model = Tables.BattleModelDataByID[Tables.MonsterDataByID[monsterId].Model];
        return Tables.BattleAttackDataByID[model.AttackType].AtkSpeed;
    }
}
