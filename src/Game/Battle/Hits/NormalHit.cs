using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Hits;

/// <summary>The hit of a normal attack, by a blow or by an arrow.</summary>
internal static class NormalHit
{
    /// <summary>Announces a hit, critical by chance, on the attacker's target; false without one.</summary>
    public static bool Raise(Fighter_data attacker)
    {
        if (!attacker.HasOpponent)
            return false;
        var attack = attacker.Attack;
        var (damage, isCritical) = GameApp.GetSystem<FightSystem>().CheckCirHappen(attacker.isEnemy, attacker.GetAtk());
        BattleSounds.Hit(attacker, attacker.attackTarget!);
        EventManager.instance.Raise(new BattleView.Event_battle_target_hit
        {
            is_idle_model = attacker.isIdle,
            fire_by_instructor = attacker.isHero,
            hitData = attacker.attackTarget,
            dam = damage,
            isCir = isCritical,
            range = attack.Range,
            limit = attack.Limit,
            hitBack = attack.HitBack,
            start_pos = attacker.fighter.Position,
        });
        return true;
    }
}
