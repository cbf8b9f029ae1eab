using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Behaviour;

/// <summary>
/// Runs a tree of tasks, one tick a frame, from <see cref="Start"/> on. Switched off or hidden it pauses and keeps its
/// place; when its object goes back to a pool it stops. Variables outlast every restart.
/// </summary>
public sealed class BehaviourTree : Component
{
    private readonly Dictionary<string, object> variables = [];
    private readonly List<string> events = [];
    [Kept] private BehaviourPlan? plan;
    private BehaviourTask? root;
    private Life? use;
    private int stops;

    /// <summary>Another plan, or none, stops the tree.</summary>
    public BehaviourPlan? Plan
    {
        get => plan;
        set
        {
            if (plan == value)
                return;
            Stop();
            (plan, root) = (value, null);
        }
    }

    /// <summary>Whether the tree begins again in the frame after it has succeeded or failed.</summary>
    public bool RestartWhenComplete { get; set; } = true;

    /// <summary>True between its start and its end, also while it pauses.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>Ticks the tree from the next update on. Does nothing to a busy tree or without a plan.</summary>
    public void Start()
    {
        if (plan == null)
            return;
        if (root == null)
        {
            root = plan.Build();
            root.Join(this);
        }

        IsBusy = true;
        if (use != Use)
            (use = Use).OnEnd(Stop);
    }

    /// <summary>Aborts the running tasks and discards unconsumed events.</summary>
    public void Stop()
    {
        IsBusy = false;
        stops++;
        root?.End();
        events.Clear();
    }

    /// <summary>The variable of this name, made when it is first asked for. A task may keep it.</summary>
    public Variable<T> Variable<T>(string name)
        where T : struct
    {
        if (!variables.TryGetValue(name, out var variable))
            variables[name] = variable = new Variable<T>();
        return variable as Variable<T>
            ?? throw new InvalidOperationException($"The variable \"{name}\" of {this} is no {typeof(T).Name}.");
    }

    /// <summary>The tree remembers the event until it is taken; sent twice meanwhile it counts once.</summary>
    public void Send(string name)
    {
        if (!Remembers(name))
            events.Add(name);
    }

    public bool Remembers(string name) => events.Count > 0 && events.Contains(name);

    /// <summary>Consumes the event; false if it was not sent.</summary>
    public bool Take(string name) => events.Count > 0 && events.Remove(name);

    protected internal override void OnUpdate()
    {
        if (!IsBusy)
            return;
        try
        {
            // A task may have stopped the tree and started it again: that run has not ended.
            int before = stops;
            if (root!.Tick() != Outcome.Running && !RestartWhenComplete && stops == before)
                IsBusy = false;
        }
        catch
        {
            // Otherwise the same task would throw in every frame, and no other task would run.
            root?.End();
            throw;
        }
    }

    protected internal override void OnDestroy() => Stop();
}
