using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>
/// A normal attack up to its blow: a hero's lasts until the cue of his animation, a soldier's a fixed time. It leaves
/// the rest of the attack interval in the variable <see cref="Cooldown"/>.
/// </summary>
/// <param name="soldierSeconds">The time of a soldier's swing at speed 1.</param>
public abstract class Swing(float soldierSeconds) : FighterTask
{
    public const string Cooldown = "atkCD";

    private double startTime;

    protected override void OnStart()
    {
        if (!myData.HasOpponent)
            return;
        (Unit.IsSwinging, startTime) = (true, Clocks.Now);
        Unit.FaceToTarget();
        if (myData.isHero)
            Unit.PlayAttack();
        else
            Unit.Play(FighterMotions.Attack, loop: false);
    }

    protected override Outcome OnTick()
    {
        if (!Unit.IsSwinging)
            return Outcome.Failure;
        float speed = BattleModel.s_fight_speed;
        float elapsed = (float)(Clocks.Now - startTime);
        if (myData.isHero ? !Unit.HasStruck : elapsed < soldierSeconds / speed - 1e-6f)
            return Outcome.Running;
        Tree.Variable<float>(Cooldown).Value = myData.atkCD / (speed * (1 + myData.buff_add_speed)) - elapsed;
        OnBlow();
        return Outcome.Success;
    }

    protected override void OnEnd() => Unit.IsSwinging = false;

    protected virtual void OnBlow()
    {
    }
}
