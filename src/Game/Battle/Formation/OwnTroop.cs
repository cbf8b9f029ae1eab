/*
 * Spawns a hero and his surviving soldiers, and works out the full life of the same group. Create
 * takes the hero's stats and one stat block for his soldiers from the FightSystem, then passes
 * each fighter through _createPerson, which asks the tower record for his remaining life before
 * spawning him. Both methods cap the number of soldiers at s_takeSoldierMax, but only Create
 * writes the cap back into the hero.
 */
using Kelvory.Game.Battle.Field;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Config;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Formation;

/// <summary>Creates the fighters of one of the player's heroes: himself and his soldiers.</summary>
public static class OwnTroop
{
    private static readonly Vector2 HeroPosition = new(1.6f, 42.6f);

    /// <summary>Stands them below the container, those further back first.</summary>
    public static void Create(Fight_instructor hero, SceneObject container)
    {
        var rules = GameApp.GetSystem<FightSystem>();
        var shape = zhenxing_recoder.GetZhenByNum(true, hero.takeNum);
        hero.takeNum = Math.Min(hero.takeNum, BattleModel.s_takeSoldierMax);
        _createPerson(TowerLife.Hero, rules.GetInstructorAttr(hero.ID, hero), HeroPosition, hero.ID, container);

        var soldier = rules.GetFullAttr(rules.GetMonsterIdBySoliderType(hero.takeType), false, true, 1);
        soldier.HP += (int)hero.soldierLife;
        soldier.ATK += (int)hero.soldierAtk;
        // A number without a recorded shape gives an empty list, so the hero then stands alone.
        for (int i = 0; i < Math.Min(hero.takeNum, shape.Count); i++)
            _createPerson(i, soldier, shape[i], hero.ID, container);
        DepthOrder.Sort(container);
    }

    /// <summary>The life of the hero and all the soldiers that take the field with him.</summary>
    public static long FullLife(Fight_instructor hero)
    {
        int soldierId = GameApp.GetSystem<FightSystem>().GetMonsterIdBySoliderType(hero.takeType);
        long soldierLife = (TableManager.It.table.MonsterDataByID.GetValueOrDefault(soldierId)?.HP ?? 0)
            + (int)hero.soldierLife;
        // With hero life 1000, soldier life 100 + 20 and 5 soldiers within the cap, this gives
        // 1000 + 120 * 5 = 1600.
        return (long)hero.life + soldierLife * Math.Min(hero.takeNum, BattleModel.s_takeSoldierMax);
    }

    private static void _createPerson(
        int index, Real_MonsterData stats, Vector2 position, int instructorId, SceneObject container)
    {
        stats.cur_HP = GameApp.SendCommand(new Command_tower_checkRecoverLife
        {
            instructorId = instructorId,
            index = index,
            maxlife = stats.HP,
            isEnemy = false,
        });
        // A fallen fighter leaves his place empty; the others keep their index and position, so
        // life records still match.
        if (stats.cur_HP <= 0)
            return;
        var fighter = Fighter_control.Spawn(stats, container, position);
        fighter.init(stats, isEnemy: false, fighter.Object, isIdlePlay: false);
        if (index == TowerLife.Hero)
            fighter.Look.ShowAsHero(isEnemy: false);
        fighter.SetRecord(instructorId, index);
        fighter.data!.SetHero(index == TowerLife.Hero);
        if (GameApp.GetModel<BattleModel>().IsTower)
            fighter.data.ShowLifeBar();
    }
}
