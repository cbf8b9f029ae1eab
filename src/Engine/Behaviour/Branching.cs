namespace Kelvory.Engine.Behaviour;

/// <summary>Ticks its children in order, within one frame, as long as they return the same outcome.</summary>
/// <param name="goOn">The outcome that moves on to the next child; also its own after the last.</param>
internal sealed class Branching(Outcome goOn, BehaviourTask[] children) : BehaviourTask(children)
{
    private int current;

    protected override void OnStart() => current = 0;

    protected override Outcome OnTick()
    {
        var children = Children;
        if (goOn == Outcome.Failure)
            YieldToEarlier(children);
        while (current < children.Length)
        {
            // The last child may have paused or stopped the tree.
            if (!IsRunning || !Tree.IsRunning)
                return Outcome.Running;
            var outcome = children[current].Tick();
            if (outcome != goOn)
                return outcome;
            current++;
        }

        return goOn;
    }

    private void YieldToEarlier(BehaviourTask[] children)
    {
        for (int i = 0; i < current; i++)
        {
            if (!children[i].Interrupts)
                continue;
            children[current].End();
            current = i;
        }
    }
}
