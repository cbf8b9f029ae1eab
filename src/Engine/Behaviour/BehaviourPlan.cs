namespace Kelvory.Engine.Behaviour;

/// <summary>How to build a tree. One plan serves any number of hosts: each builds its own tasks from it.</summary>
public sealed class BehaviourPlan(Func<BehaviourTask> build)
{
    internal BehaviourTask Build() => build();
}
