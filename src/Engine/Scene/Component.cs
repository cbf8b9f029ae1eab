using Kelvory.Engine.Time;

namespace Kelvory.Engine.Scene;

/// <summary>
/// What an object does. Its steps run on the main thread: <see cref="OnCreate"/> once, when the object is first active
/// in the tree, parents first; <see cref="OnStart"/> once, before its first frame; <see cref="OnEnable"/> and
/// <see cref="OnDisable"/> at each change; <see cref="OnDestroy"/> only if it was created.
/// </summary>
/// <remarks>
/// A copy of an object takes over the public fields and properties of its components and the private fields marked
/// <see cref="KeptAttribute"/>; other private state starts again.
/// </remarks>
public abstract class Component : IPlaced
{
    [Kept] private bool enabled = true;

    /// <summary>The object that carries this. Set before any step runs.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public Life Life => Object.Life;

    public Life Use => Object.Use;

    public bool IsDestroyed { get; private set; }

    /// <summary>Switches this component alone; its state stays.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (Object != null!)
                Refresh();
        }
    }

    /// <summary>True while this component runs: enabled, and its object active in the tree.</summary>
    public bool IsRunning { get; private set; }

    internal bool IsCreated { get; private set; }

    internal bool IsStarted { get; set; }

    protected internal virtual void OnCreate()
    {
    }

    protected internal virtual void OnEnable()
    {
    }

    protected internal virtual void OnStart()
    {
    }

    /// <summary>Once a frame while running.</summary>
    protected internal virtual void OnUpdate()
    {
    }

    /// <summary>Once a frame while running, after all waits and tweens have moved what they move.</summary>
    protected internal virtual void OnLateUpdate()
    {
    }

    protected internal virtual void OnDisable()
    {
    }

    protected internal virtual void OnDestroy()
    {
    }

    public override string ToString() => $"{Object?.Path}:{GetType().Name}";

    /// <summary>Starts or stops the component to match its object's activity and its own Enabled flag.</summary>
    internal void Refresh()
    {
        if (!IsCreated && !IsDestroyed && Object.IsActiveInTree)
        {
            IsCreated = true;
            Step(OnCreate);
        }

        // Checked only now: OnCreate may have hidden, disabled or destroyed the component or its object.
        bool run = enabled && !IsDestroyed && Object.IsActiveInTree;
        if (run == IsRunning)
            return;
        IsRunning = run;
        if (run)
        {
            Stage.Steps.Add(this);
            Step(OnEnable);
        }
        else
        {
            Step(OnDisable);
        }
    }

    internal void End()
    {
        if (IsDestroyed)
            return;
        if (IsRunning)
        {
            IsRunning = false;
            Step(OnDisable);
        }

        IsDestroyed = true;
        if (IsCreated)
            Step(OnDestroy);
    }

    private void Step(Action step)
    {
        try
        {
            step();
        }
        catch (Exception failure)
        {
            Failures.Report(failure, this);
        }
    }
}
