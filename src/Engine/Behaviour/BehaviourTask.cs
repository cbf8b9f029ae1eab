using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Behaviour;

/// <summary>
/// A node of a behaviour tree. Each host has tasks of its own, and their fields keep their values from run to run.
/// </summary>
public abstract class BehaviourTask(params BehaviourTask[] children)
{
    /// <summary>The host, with its variables and events. Set before any step runs.</summary>
    public BehaviourTree Tree { get; private set; } = null!;

    public SceneObject Object => Tree.Object;

    /// <summary>True from its start until it succeeds, fails or is aborted.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>Whether it wants to interrupt a later branch.</summary>
    internal virtual bool Interrupts => false;

    private protected BehaviourTask[] Children => children;

    /// <summary>Once, before the tree first runs: the place to look up components and variables.</summary>
    protected virtual void OnCreate()
    {
    }

    /// <summary>Each time it is entered, just before the first tick.</summary>
    protected virtual void OnStart()
    {
    }

    protected virtual Outcome OnTick() => Outcome.Success;

    /// <summary>Called after each run, also an aborted one.</summary>
    protected virtual void OnEnd()
    {
    }

    internal void Join(BehaviourTree tree)
    {
        Tree = tree;
        OnCreate();
        foreach (var child in children)
            child.Join(tree);
    }

    internal Outcome Tick()
    {
        if (!IsRunning)
        {
            IsRunning = true;
            OnStart();
            // A step may stop the whole tree, for example by sending its object back to a pool.
            if (!IsRunning)
                return Outcome.Failure;
        }

        var outcome = OnTick();
        if (!IsRunning)
            return Outcome.Failure;
        if (outcome != Outcome.Running)
            End();
        return outcome;
    }

    internal void End()
    {
        if (!IsRunning)
            return;
        IsRunning = false;
        foreach (var child in children)
            child.End();
        OnEnd();
    }
}
