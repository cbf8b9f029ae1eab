using Kelvory.Engine.Time;

namespace Kelvory.Engine.Behaviour;

/// <summary>Lets scaled time pass. Only frames in which the tree is ticked count.</summary>
internal sealed class Waiting(Func<BehaviourTree, float> seconds) : BehaviourTask
{
    private double left;

    // The time of the frame in which it starts has passed before it, and does not count.
    protected override void OnStart() => left = (double)seconds(Tree) + Clocks.FrameTime;

    protected override Outcome OnTick()
    {
        left -= Clocks.FrameTime;
        return left > 1e-6 ? Outcome.Running : Outcome.Success;
    }
}
