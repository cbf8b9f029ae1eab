using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Animation;

/// <summary>
/// A small state machine steered by named flags. In each update it is in the first of its states whose flag is set,
/// else in the one without a flag; each time it is shown it enters its state again.
/// </summary>
public sealed class Animator : Component
{
    private readonly Playhead playhead;
    private readonly List<string> flags = [];
    private AnimatorState? current;
    private bool mustChoose;

    public Animator() => playhead = new(cue => Failures.Raise(Cued, cue), static () => { });

    /// <summary>It entered the state of this name.</summary>
    public event Action<string>? Entered;

    /// <summary>Its state passed a cue of this name.</summary>
    public event Action<string>? Cued;

    public List<AnimatorState> States { get; set; } = [];

    /// <summary>The figure that plays the states' animations at the animator's speed, if there is one.</summary>
    public Figure? Figure { get; set; }

    /// <summary>How fast it plays; 0 pauses.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>The name of its state; empty before its first update.</summary>
    public string State => current?.Name ?? "";

    public bool GetFlag(string name) => flags.Contains(name);

    public void SetFlag(string name, bool value)
    {
        if (GetFlag(name) == value)
            return;
        if (value)
            flags.Add(name);
        else
            flags.Remove(name);
        mustChoose = true;
    }

    protected internal override void OnEnable() => (current, mustChoose) = (null, true);

    protected internal override void OnUpdate()
    {
        if (mustChoose && Choose() is { } state && state != current)
            Enter(state);
        else
            playhead.Advance(Clocks.FrameTime * Math.Max(0, Speed));
        Figure?.Speed = Speed;
    }

    private AnimatorState? Choose()
    {
        mustChoose = false;
        AnimatorState? usual = null;
        foreach (var state in States)
        {
            if (state.When.Length == 0)
                usual ??= state;
            else if (GetFlag(state.When))
                return state;
        }

        return usual;
    }

    private void Enter(AnimatorState state)
    {
        current = state;
        foreach (var other in States)
            other.Shows?.Active = other.Shows == state.Shows;
        if (state.Animation.Length > 0)
            Figure?.Play(state.Animation, state.Loops);
        float length = state.Length > 0 ? state.Length : Figure?.FindMotion(state.Animation)?.Length ?? 0;
        playhead.Start(length, state.Cues, state.Loops);
        Failures.Raise(Entered, state.Name);
    }
}
