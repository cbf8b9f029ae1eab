using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Animation;

/// <summary>
/// One state of an <see cref="Animator"/>: its condition, what it shows, and the cues that it raises.
/// </summary>
[Record]
public sealed class AnimatorState
{
    public string Name { get; set; } = "";

    /// <summary>The flag that asks for this state; empty for the state that holds when no flag is set.</summary>
    public string When { get; set; } = "";

    /// <summary>What the animator's figure plays; empty leaves the figure alone.</summary>
    public string Animation { get; set; } = "";

    /// <summary>An object that is shown in this state and hidden in the others.</summary>
    public SceneObject? Shows { get; set; }

    public bool Loops { get; set; } = true;

    /// <summary>Seconds of one loop; 0 takes the length of the animation.</summary>
    public float Length { get; set; }

    /// <summary>In the order of their times.</summary>
    public List<Cue> Cues { get; set; } = [];
}
