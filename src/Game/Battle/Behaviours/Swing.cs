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

    /// <summary>A tree needs up to so many frames to come round to the next swing.</summary>
    private const float FramesOfSlack = 2.01f;

    private double startTime;

    /// <summary>When this swing should have begun; after its blow, when the next one should.</summary>
    private double dueTime;

    protected override void OnStart()
    {
        if (!myData.HasOpponent)
            return;
        (Unit.IsSwinging, startTime) = (true, Clocks.Now);
        // Frames that were lost are made up for, so that the rate of attacks does not depend on the frame rate.
        if (Math.Abs(startTime - dueTime) > FramesOfSlack * Clocks.FrameTime)
            dueTime = startTime;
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
        if (myData.isHero ? !Unit.HasStruck : Clocks.Now - startTime < soldierSeconds / speed - 1e-6)
            return Outcome.Running;
        dueTime += myData.atkCD / (speed * (1 + myData.buff_add_speed));
        Tree.Variable<float>(Cooldown).Value = (float)(dueTime - Clocks.Now);
        OnBlow();
        return Outcome.Success;
    }

    protected override void OnEnd() => Unit.IsSwinging = false;

    protected virtual void OnBlow()
    {
    }
}
