/*
 * Walks the enemy formation slot by slot and turns its entries into units inside the slot's
 * container. A lone enemy and a hero with soldiers take separate paths, but both end in
 * _createWithRealData, which counts the unit's life, asks how much of it is left and only then
 * spawns the unit. Slot and index together identify a unit, in that query as well as in the record
 * set on it, so the numbering must agree in both.
 */
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.Config;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.FightSystem;

namespace Kelvory.Game.Battle.Field;

/// <summary>Puts the enemies of a battle on their slots. All of them stand when the call returns.</summary>
internal static class EnemyLineup
{
    private static readonly Vector2 HeroPosition = new(-1.6f, 42.6f);

    /// <param name="data">The battle.</param>
    /// <param name="markers">The five slot markers, each with a child "container".</param>
    public static void _createFighters(Battle_map_data data, IReadOnlyList<SceneObject> markers)
    {
        if (BattleView.debug_enemyStr != "")
        {
            Log.Warning("用了假的布阵信息");
            // A string that yields null leaves the battle's own formation in place.
            data.buzhen = GameApp.GetSystem<FightSystem>().translateBuzhen(BattleView.debug_enemyStr, 1) ?? data.buzhen;
        }

        // Empty entries are skipped but still use up a number, so the third entry stands at
        // markers[2] even if the second is empty. Entries beyond the last marker are dropped, and
        // a null formation creates nobody.
        foreach (var (slot, entry) in (data.buzhen ?? []).Take(markers.Count).Index())
        {
            var container = markers[slot].Find("container")!;
            if (entry.type == fight_buzhen.E_buzhenType.oneEnemy)
                _createEnemy(entry, container, slot, data.enemySkillLevel);
            else if (entry.type == fight_buzhen.E_buzhenType.instructorTakeSoldier)
                _createInstructor(entry, container, slot);
        }
    }

    private static void _createEnemy(fight_buzhen buzhen, SceneObject container, int slot, int skillLevel)
    {
        // The copy takes the battle's skill level, while the formation entry keeps its own.
        var stats = buzhen.instructor with { skillLevel = skillLevel };
        _createWithRealData(stats, container, HeroPosition, slot, TowerLife.Hero);
    }

    private static void _createInstructor(fight_buzhen buzhen, SceneObject container, int slot)
    {
        _createWithRealData(buzhen.instructor, container, HeroPosition, slot, TowerLife.Hero);
        int count = Math.Min(BattleModel.s_takeSoldierMax, buzhen.takeNum);
        // Soldiers take their place number, from 0, as index; the hero has TowerLife.Hero instead.
        foreach (var (index, position) in zhenxing_recoder.GetZhenByNum(isSelf: false, count).Index())
            _createWithRealData(buzhen.soldier, container, position, slot, index);
        DepthOrder.Sort(container);
    }

    private static void _createWithRealData(
        Real_MonsterData stats, SceneObject container, Vector2 pos, int slot, int index)
    {
        if (!TableManager.It.table.BattleModelDataByID.ContainsKey(stats.Model))
        {
            Log.Error($"【模型未取到】{stats.Model}");
            return;
        }

        var model = GameApp.GetModel<BattleModel>();
        // Full life is added before the check below, so a unit with no life left is counted
        // although it is not spawned.
        model.AddEnemyLife(stats.HP);
        stats.cur_HP = GameApp.SendCommand(new Command_tower_checkRecoverLife
        {
            instructorId = slot,
            index = index,
            maxlife = stats.HP,
            isEnemy = true,
        });
        if (stats.cur_HP <= 0)
            return;

        var unit = Fighter_control.Spawn(stats, container, pos);
        unit.init(stats, isEnemy: true, unit.Object, isIdlePlay: false);
        unit.data!.SetEnemyHero(index == TowerLife.Hero, stats.skillLevel);
        unit.SetRecord(slot, index);
        unit.EnemyFaceToLeft();
        if (unit.data.isHero)
            unit.Look.ShowAsHero(isEnemy: true);
        // A boss is bound to the model and gets no life bar here, even in a tower.
        if (stats.IsBoss == 1)
            model.BindBoss(unit);
        else if (model.IsTower)
            unit.data.ShowLifeBar();
    }
}
