using Kelvory.Game.Config;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Rules;

/// <summary>How often each side's hits are critical in the present battle, and how much harder they are then.</summary>
internal sealed class CriticalHits
{
    private const float UsualFactor = 2;

    private float _selfCir;
    private float _enemyCir;
    private float _cirDam = UsualFactor;

    /// <summary>The player's chance comes from the statue, the enemy's from the battle.</summary>
    public void Prepare(Battle_map_data battle)
    {
        float factor = Const.GetFloatFromParamater("暴击伤害倍率");
        _cirDam = factor > 0 ? factor : UsualFactor;
        GameApp.GetSystem<InstructorBlessSystem>().GetPropertyAppend(out _, out _, out _selfCir);
        _enemyCir = battle.enemyCir;
        Log.Info($"双方爆率 {_selfCir}    {_enemyCir}");
    }

    /// <summary>Rolls for a critical hit by an attacker of that side. Healing is never critical.</summary>
    public (int Damage, bool IsCritical) Roll(bool isEnemy, int damage) =>
        damage >= 0 && Chance.Value <= (isEnemy ? _enemyCir : _selfCir)
            ? ((int)(_cirDam * damage), true)
            : (damage, false);
}
