namespace Kelvory.Engine.Behaviour;

/// <summary>Lets its child begin only when a condition holds, and fails otherwise.</summary>
/// <param name="holds">Asked without entering, so it changes nothing.</param>
/// <param name="enter">Asked to enter; it may use up what it waits for.</param>
internal sealed class Guard(Func<BehaviourTree, bool> holds, Func<BehaviourTree, bool> enter, BehaviourTask child)
    : BehaviourTask(child)
{
    internal override bool Interrupts => holds(Tree);

    protected override Outcome OnTick() =>
        Children[0].IsRunning || enter(Tree) ? Children[0].Tick() : Outcome.Failure;
}
