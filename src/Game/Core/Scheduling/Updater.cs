using System.Collections.Concurrent;
using Kelvory.Engine.Physics;

namespace Kelvory.Game.Core.Scheduling;

/// <summary>
/// Calls code that is not a component in each frame, after the components, and runs small timers, all on scaled time. A
/// listener is first called with 0 when it registers; a pass calls those that were registered when it began. Disposing
/// the handle ends a registration: give it to a <see cref="Life"/>.
/// </summary>
public sealed partial class Updater : SingleTonMono<Updater>
{
    private readonly ConcurrentQueue<Action> handedOver = [];
    private Action<float>? onUpdate;
    private Action<float>? onLateUpdate;
    private Action<float>? onFixedUpdate;

    public event Action<bool>? OnPauseUpdate;

    /// <summary>While set, no listener is called and no timer moves.</summary>
    public bool Pause
    {
        get;
        set
        {
            field = value;
            OnPauseUpdate?.Invoke(value);
        }
    }

    public static IDisposable Add(Action<float> action) => It.AddUpdate(action);

    public static void Remove(Action<float> action) => It.RemoveListener(action);

    public IDisposable AddUpdate(Action<float> action)
    {
        action(0);
        onUpdate += action;
        return new CallbackHandle(() => RemoveListener(action));
    }

    public IDisposable AddLateUpdate(Action<float> action)
    {
        action(0);
        onLateUpdate += action;
        return new CallbackHandle(() => onLateUpdate = Without(onLateUpdate, action));
    }

    /// <summary>Calls the action at every physics step, with the length of a step.</summary>
    public IDisposable AddFixedUpdate(Action<float> action)
    {
        action(0);
        onFixedUpdate += action;
        return new CallbackHandle(() => onFixedUpdate = Without(onFixedUpdate, action));
    }

    public void RemoveListener(Action<float> action) => onUpdate = Without(onUpdate, action);

    /// <summary>Runs the action at the end of a later pass. The only call that any thread may make.</summary>
    public void ToMainThread(Action action) => handedOver.Enqueue(action);

    protected override void OnCreate()
    {
        Loop.Updated += RunUpdate;
        Loop.LateUpdated += RunLateUpdate;
        Simulation.Stepped += RunFixedUpdate;
    }

    protected override void OnDestroy()
    {
        Loop.Updated -= RunUpdate;
        Loop.LateUpdated -= RunLateUpdate;
        Simulation.Stepped -= RunFixedUpdate;
    }

    private static Action<float>? Without(Action<float>? listeners, Action<float> action) =>
        (Action<float>?)Delegate.RemoveAll(listeners, action);

    private void RunUpdate()
    {
        if (Pause)
            return;
        Failures.Raise(onUpdate, Clocks.FrameTime);
        for (int left = handedOver.Count; left > 0 && handedOver.TryDequeue(out var action); left--)
            Failures.Catch(action);
    }

    private void RunLateUpdate()
    {
        if (!Pause)
            Failures.Raise(onLateUpdate, Clocks.FrameTime);
    }

    private void RunFixedUpdate()
    {
        if (!Pause)
            Failures.Raise(onFixedUpdate, Simulation.StepSeconds);
    }
}
