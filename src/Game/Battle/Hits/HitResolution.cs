/*
 * Listens on the event bus for as long as the given Life lasts, and answers each event with either
 * a pooled display object or damage to fighters. Normal attacks arrive with their critical roll
 * made, so _showDamage only hands the damage on. Skill hits carry raw damage that Strike rolls for
 * each victim. Area hits get their victims from Victims and cut that list at the event's limit.
 */
using Kelvory.Game.Battle.Displays;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills.Shows;
using Kelvory.Game.Home.Pools;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.BattleView;
using static Kelvory.Game.Battle.Skills.BattleSkillScriptObject;

namespace Kelvory.Game.Battle.Hits;

/// <summary>
/// Attacks and skills only raise events. This turns them into damage, buffs and knock-back, and into the projectiles,
/// numbers and icons that show them.
/// </summary>
internal static class HitResolution
{
    public static void Listen(Life life)
    {
        var bus = EventManager.instance;
        bus.AddListener<Event_battle_show_hit_dam>(ShowNumber, life);
        bus.AddListener<Event_battle_show_long_attack>(e => Spawn<Battle_arrow>(E_Pool.battle_arrow).SetData(e), life);
        bus.AddListener<Event_battle_show_boss_long>(
            e => Spawn<Battle_boss_long>(E_Pool.battle_boss_long).SetData(e), life);
        bus.AddListener<Event_battle_target_hit>(_showDamage, life);
        bus.AddListener<Event_battle_skill_hit>(_showSkillDamage, life);
        bus.AddListener<Event_battle_skill_long_hit>(_showSkillLongDamage, life);
        bus.AddListener<Event_battle_show_skill_fire_icon>(
            e => Spawn<Battle_skill_fire_icon>(E_Pool.battle_skill_fire_icon).Init(e.skillId, e.pos), life);
    }

    private static void ShowNumber(Event_battle_show_hit_dam e)
    {
        // Numbers asked for while the battle isn't running are dropped.
        if (GameApp.GetModel<BattleModel>().battle_run)
            Spawn<Battle_dam_txt>(E_Pool.battle_damageTxt).SetData(e);
    }

    private static T Spawn<T>(E_Pool kind)
        where T : Component
    {
        var lifeBarContainer = UIManager.It.GetBattleLayerRoot(UIManager.BattleLayer.lifeBar);
        return GameApp.GetUtility<PoolUtility>().Spawner(kind, lifeBarContainer).Get<T>()!;
    }

    /// <summary>A normal attack. All victims of an area share its critical roll.</summary>
    private static void _showDamage(Event_battle_target_hit e)
    {
        // Hits of idle units, and hits without a target, do nothing here.
        if (e.is_idle_model || e.hitData is not { } target)
            return;
        // A limit of 1 or less strikes the named target itself, with no search and no knock-back.
        if (e.limit <= 1)
        {
            target.BeHitPlainly(e.dam, e.isCir, e.fire_by_instructor);
            return;
        }

        // A range of 0 is only logged; the search still runs, with a radius of 0.
        if (e.range == 0)
            Log.Error("配置错误,多余1人的技能技能范围配的是0");
        // Read before the loop, so that all victims are pushed from the same point even when the
        // target itself is knocked back.
        var centre = target.fighter.Position;
        foreach (var victim in Victims.InCircle(centre, e.range, target.isEnemy).Take(e.limit))
        {
            victim.BeHitPlainly(e.dam, e.isCir, e.fire_by_instructor);
            victim.BeHitBack(e.hitBack, centre);
        }
    }

    private static void _showSkillDamage(Event_battle_skill_hit e)
    {
        // The limit is tested first, so rangeType matters only for a hit on a single unit.
        if (e.limit > 1)
        {
            StrikeArea(e, byHero: false, needTurn: false);
        }
        else if (e.rangeType == E_rangeOffsetType.左对齐范围单筛)
        {
            var found = Victims.InBox(e.range, e.start_pos, e.targetIsEnemy);
            // The box is sorted by distance, so this takes the nearest hero, even behind a nearer
            // unit: with a soldier at 50 and a hero at 200, the hero is hit. Without a hero it is
            // the nearest unit, and in an empty box null, which the next two lines accept.
            var victim = found.Find(unit => unit.isHero) ?? found.FirstOrDefault();
            Strike(victim, e, E_hit_effect.普通, byHero: false, needTurn: false);
            victim?.BeHitBack(e.hitBack, e.start_pos);
        }
        else
        {
            // The target was chosen when the event was raised; it is struck without a search or
            // knock-back.
            Strike(e.hitData, e, e.hitType, byHero: true, needTurn: false);
        }
    }

    private static void _showSkillLongDamage(Event_battle_skill_long_hit e)
    {
        if (e.limit > 1)
            StrikeArea(e, byHero: true, e.needTurn);
        else
            Strike(e.hitData, e, e.hitType, byHero: true, e.needTurn);
    }

    private static void StrikeArea(SkillHitEvent e, bool byHero, bool needTurn)
    {
        // InBox returns a finished list, so knocking victims back inside the loop can't change who
        // is hit or in what order.
        foreach (var victim in Victims.InBox(e.range, e.start_pos, e.targetIsEnemy).Take(e.limit))
        {
            Strike(victim, e, e.hitType, byHero, needTurn);
            victim.BeHitBack(e.hitBack, e.start_pos);
        }
    }

    /// <summary>Each victim of a skill has a critical roll of its own.</summary>
    private static void Strike(Fighter_data? victim, SkillHitEvent e, E_hit_effect effect, bool byHero, bool needTurn)
    {
        // Skips a missing victim and one that is already dead, before any roll or sound.
        if (victim is not { isDead: false })
            return;
        // The rolled damage replaces e.dam from here on, for the sound as well as for the hit.
        var (damage, isCritical) = GameApp.GetSystem<FightSystem>().CheckCirHappen(e.isEnemy, e.dam);
        BattleSounds.SkillHit(damage, e.buff, effect);
        victim.BeHit(e.buff, e.buffTime, isCritical, damage, byHero, beSkillHit: true, effect, needTurn);
    }
}
