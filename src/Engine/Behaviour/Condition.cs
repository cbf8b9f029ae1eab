namespace Kelvory.Engine.Behaviour;

/// <summary>A task that only asks: it succeeds if something holds, and fails otherwise.</summary>
public abstract class Condition : BehaviourTask
{
    /// <summary>May be read at any time, so it changes nothing.</summary>
    public abstract bool Holds { get; }

    protected sealed override Outcome OnTick() => Holds ? Outcome.Success : Outcome.Failure;
}
