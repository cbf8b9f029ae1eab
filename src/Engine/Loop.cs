using Kelvory.Engine.Input;
using Kelvory.Engine.Physics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using Kelvory.Engine.Tween;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine;

/// <summary>
/// The frame loop, driven by the window, a test or a simulation. Everything runs in it, on one thread.
/// </summary>
public static class Loop
{
    /// <summary>A frame may be longer by this share of <see cref="LongestStep"/>: real frames vary a little.</summary>
    private const float Leeway = .25f;

    private static MainThread thread = new();

    /// <summary>After the update steps of all components.</summary>
    public static event Action? Updated;

    /// <summary>After the late steps of all components.</summary>
    public static event Action? LateUpdated;

    /// <summary>
    /// After <see cref="Reset"/>. Whoever keeps static state listens from a static constructor and clears it here, so
    /// that one process can play many games.
    /// </summary>
    public static event Action? Restarted;

    /// <summary>
    /// A frame of more real seconds than this runs as several equal frames. It is for rules whose result would depend
    /// on the frame rate; there is no limit unless one is set.
    /// </summary>
    public static float LongestStep { get; set; } = float.PositiveInfinity;

    /// <summary>Runs one frame up to its drawing.</summary>
    /// <param name="seconds">Real time since the last frame.</param>
    public static void Step(float seconds)
    {
        SynchronizationContext.SetSynchronizationContext(thread);
        seconds = Math.Min(seconds, Clocks.LongestFrame);
        int parts = Math.Max(1, (int)MathF.Ceiling(seconds / LongestStep - Leeway));
        for (int part = 0; part < parts; part++)
            RunFrame(seconds / parts);
    }

    /// <summary>Empties the scene and starts all clocks again, as in a fresh process.</summary>
    public static void Reset()
    {
        Stage.Reset();
        Life.Reset();
        // What ended with the game may have asked for an object that is made on demand.
        Stage.Reset();
        Wait.Reset();
        Clocks.Reset();
        LongestStep = float.PositiveInfinity;
        Updated = LateUpdated = null;
        thread = new MainThread();
        SynchronizationContext.SetSynchronizationContext(thread);
        Restarted?.Invoke();
    }

    private static void RunFrame(float seconds)
    {
        Clocks.Advance(seconds);
        Keyboard.Step();
        Pointer.Step();
        Simulation.RunDue();
        Stage.Steps.Start();
        Stage.Steps.Update();
        Failures.Raise(Updated);
        Tweens.Step();
        thread.RunPosted();
        Wait.RunDue();
        Stage.Steps.LateUpdate();
        Failures.Raise(LateUpdated);
        Layouts.Step();
        Stage.DestroyDoomed();
        // What was destroyed must not leave a gap for one frame.
        Layouts.Step();
        Stage.Steps.Sweep();
    }
}
