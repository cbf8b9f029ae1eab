/*
 * Fires a ranged unit's shot in the boat show: the start gathers the shot's values, and a wait
 * that the tree does not watch raises them as an event if the target still lives.
 */
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Hits;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>A shot in the boat show. The task is done at once; the shot leaves a moment later.</summary>
public sealed class BE_action_Long_attack_idleplay : FighterTask
{
    private const float AimSeconds = .2f;

    protected override void OnStart()
    {
        if (myData.attackTarget is not { isDead: false } target)
            return;
        Unit.Play(FighterMotions.Attack, loop: false);
        if (Unit.RequireFirePoint() is not { } start)
            return;
        var attack = myData.Attack;
        // Damage, start point and target are fixed here, before the wait, so later changes to the
        // shooter do not alter the shot. The start is given in the space of the parent, which must
        // therefore exist.
        Shoot(new Event_battle_show_long_attack_idleplay
        {
            fireByEnemy = myData.isEnemy,
            bulletId = attack.BulletID,
            dam = myData.atk,
            bs_speed = attack.BulletFlySpeed * BattleModel.s_pix_per_m,
            bs_range = attack.Range,
            bs_limit = attack.Limit,
            bs_hitBack = attack.HitBack,
            start_pos = Object.Parent!.ToLocal(start),
            target_transform = target.fighter,
            hitData = target,
        }).Forget();
    }

    private async Task Shoot(Event_battle_show_long_attack_idleplay shot)
    {
        await Wait.Seconds(AimSeconds, life: Object.Use);
        // The target was alive when the aim began but may have fallen during it; the shot is then
        // dropped, not redirected.
        if (!shot.hitData.isDead)
            EventManager.instance.Raise(shot);
    }
}
