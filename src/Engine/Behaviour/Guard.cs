namespace Kelvory.Engine.Behaviour;

/// <summary>Lets its child begin only when a condition holds, and fails otherwise.</summary>
/// <param name="holds">A test without side effects.</param>
/// <param name="enter">Called to enter; it may consume the event that it waits for.</param>
internal sealed class Guard(Func<BehaviourTree, bool> holds, Func<BehaviourTree, bool> enter, BehaviourTask child)
    : BehaviourTask(child)
{
    internal override bool Interrupts => holds(Tree);

    protected override Outcome OnTick() =>
        Children[0].IsRunning || enter(Tree) ? Children[0].Tick() : Outcome.Failure;
}
