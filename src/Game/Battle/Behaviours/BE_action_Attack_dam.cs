using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Hits;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Deals the blow of a melee attack. Fails if the target has died meanwhile.</summary>
public sealed class BE_action_Attack_dam : FighterTask
{
    protected override Outcome OnTick() => NormalHit.Raise(myData) ? Outcome.Success : Outcome.Failure;
}
