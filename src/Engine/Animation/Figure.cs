using Kelvory.Engine.Animation.Skeletons;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;

namespace Kelvory.Engine.Animation;

/// <summary>
/// Cut-outs on a skeleton, on the map or in a canvas, with the ground between its feet at the object's position. It
/// plays one animation at a time, from the start each time it is shown. A frame only moves its time on and raises its
/// events; the pose is worked out when it is drawn.
/// </summary>
public sealed partial class Figure : Drawable
{
    private readonly Playhead playhead;
    [Kept] private string animation = "";
    private Motion? motion;

    public Figure() => playhead = new(cue => Failures.Raise(Cued, cue), () => Failures.Raise(Completed, animation));

    /// <summary>The animation passed a keyed event of this name.</summary>
    public event Action<string>? Cued;

    /// <summary>The animation of this name was set to play.</summary>
    public event Action<string>? Began;

    /// <summary>The animation of this name reached its end; a looping one raises this after each loop.</summary>
    public event Action<string>? Completed;

    /// <summary>The animation of this name was replaced or stopped.</summary>
    public event Action<string>? Ended;

    /// <summary>The animation that plays or holds its last pose; empty for the default pose.</summary>
    public string Animation
    {
        get => animation;
        set
        {
            // A template sets properties in any order, so nothing is resolved before the figure needs it.
            if (!wasEverDressed)
                animation = value;
            else if (value.Length == 0)
                Stop();
            else
                Play(value, Loops);
        }
    }

    /// <summary>Whether <see cref="Animation"/> repeats; read when it starts.</summary>
    public bool Loops { get; set; } = true;

    /// <summary>How fast it plays; 0 pauses.</summary>
    public float Speed { get; set; } = 1;

    public Clock Clock { get; set; }

    /// <summary>The duration of the blend from one animation into the next.</summary>
    public float FadeSeconds { get; set; } = .12f;

    /// <summary>Seconds into the animation.</summary>
    public float Time => playhead.Time;

    /// <summary>False without an animation, and after the end of one that does not loop.</summary>
    public bool IsPlaying => playhead.IsMoving;

    public bool HasAnimation(string name) => FindMotion(name) != null;

    /// <summary>Length and cues of an animation; null if the figure has no such one.</summary>
    public Motion? FindMotion(string name) => Dress()?.Motions.GetValueOrDefault(name);

    /// <summary>
    /// Plays an animation from its start; requesting the loop that is already playing does nothing. A missing
    /// animation is logged and returns false, and the current one continues.
    /// </summary>
    public bool Play(string name, bool loop = true)
    {
        if (Require(name) is not { } next)
            return false;
        if (loop && Loops && name == animation && IsPlaying)
            return true;
        string before = animation;
        bool fades = Data!.Height != null && Speed > 0 && playhead.Age > 0;
        fading = fades && motion != null ? (motion, Time) : null;
        (animation, Loops) = (name, loop);
        Begin(next);
        if (before.Length > 0)
            Failures.Raise(Ended, before);
        Failures.Raise(Began, name);
        return true;
    }

    /// <summary>Stops the animation: the figure returns to its default pose.</summary>
    public void Stop()
    {
        string before = animation;
        (animation, fading) = ("", null);
        Begin(null);
        if (before.Length > 0)
            Failures.Raise(Ended, before);
    }

    /// <summary>
    /// Advances the animation by this many seconds, at its speed and with its events, in addition to its clock.
    /// </summary>
    public void Advance(float seconds)
    {
        if (!isDressed)
            Dress();
        playhead.Advance(seconds * Math.Max(0, Speed));
    }

    protected internal override void OnEnable()
    {
        fading = null;
        Begin(motion);
    }

    protected internal override void OnUpdate() => Advance(Clocks.FrameTimeOf(Clock));

    private void Begin(Motion? next)
    {
        motion = next;
        playhead.Start(next?.Length ?? 0, next?.Cues ?? [], Loops);
        if (next == null)
            playhead.Stop();
    }

    private Motion? Require(string name)
    {
        var found = FindMotion(name);
        if (found == null && Data != null)
            Missing.Report($"The figure \"{skeleton}\" has no animation \"{name}\".");
        return found;
    }
}
