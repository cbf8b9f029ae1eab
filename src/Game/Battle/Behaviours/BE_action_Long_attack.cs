/*
 * Turns the blow of a ranged swing into an event on the bus: it settles the target, starts at the
 * fire point and passes on bullet, speed and damage, without hurting anyone itself.
 */
using Kelvory.Game.Battle.Hits;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Takes aim, then shoots. If the target dies meanwhile, the shot goes to the nearest.</summary>
public sealed class BE_action_Long_attack() : Swing(soldierSeconds: .8f)
{
    protected override void OnBlow()
    {
        if (!myData.HasOpponent)
            myData.attackTarget = Rules.GetAttackTarget(myData);
        Unit.FaceToTarget();
        if (myData.attackTarget is not { } target || Unit.RequireFirePoint() is not { } start)
            return;
        var attack = myData.Attack;
        // The speed is converted from metres to canvas units, so a BulletFlySpeed of 8 goes out as
        // 8 * 50 = 400.
        EventManager.instance.Raise(new Event_battle_show_long_attack
        {
            bulletId = attack.BulletID,
            dam = myData.GetAtk(),
            bs_speed = attack.BulletFlySpeed * BattleModel.s_pix_per_m,
            skillId = attack.ID,
            modelScale = Object.WorldScale.Y,
            start_pos = start,
            target_transform = target.fighter,
            myData = myData,
        });
    }
}
