using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Keeps a living opponent as target, or takes the nearest. With none left, the unit rests for good.</summary>
public sealed class BE_action_findTarget : FighterTask
{
    protected override Outcome OnTick()
    {
        if (!myData.HasOpponent)
            myData.attackTarget = Rules.GetAttackTarget(myData);
        if (myData.attackTarget == null)
        {
            Unit.Play(FighterMotions.Idle, loop: true);
            Tree.Stop();
            return Outcome.Failure;
        }

        Unit.FaceToTarget();
        return Outcome.Success;
    }
}
