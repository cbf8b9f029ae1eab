/*
 * Raises a single event for a boss's shot at a living target; without one the start does nothing.
 * The shot leaves from the unit's own position, so no fire point is needed.
 */
using Kelvory.Game.Battle.Hits;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Fires a boss's area shot, without an animation. None of the present plans uses it.</summary>
public sealed class BE_action_boss_Long : FighterTask
{
    protected override void OnStart()
    {
        if (myData.attackTarget is not { isDead: false } target)
            return;
        var attack = myData.Attack;
        // The critical roll is made before the event is built, so that the damage and the critical
        // flag it carries come from the same roll.
        var (damage, isCritical) = Rules.CheckCirHappen(myData.isEnemy, myData.GetAtk());
        EventManager.instance.Raise(new Event_battle_show_boss_long
        {
            fireByEnemy = myData.isEnemy,
            dam = damage,
            isCir = isCritical,
            bs_speed = attack.BulletFlySpeed,
            bs_range = attack.Range,
            bs_limit = attack.Limit,
            bs_hitBack = attack.HitBack,
            bs_model_size = myData.size,
            start_pos = Object.Position,
            target_transform = target.fighter,
            hitData = target,
        });
    }
}
