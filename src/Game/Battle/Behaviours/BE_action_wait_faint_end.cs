using Kelvory.Engine.Behaviour;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Waits until the unit is no longer stunned.</summary>
public sealed class BE_action_wait_faint_end : FighterTask
{
    protected override Outcome OnTick() => myData.inFaint ? Outcome.Running : Outcome.Success;
}
