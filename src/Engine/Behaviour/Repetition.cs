namespace Kelvory.Engine.Behaviour;

/// <summary>Runs its child again and again, beginning at most once a frame.</summary>
internal sealed class Repetition(BehaviourTask child) : BehaviourTask(child)
{
    protected override Outcome OnTick()
    {
        Children[0].Tick();
        return Outcome.Running;
    }
}
