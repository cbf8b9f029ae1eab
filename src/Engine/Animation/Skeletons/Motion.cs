using System.Numerics;

namespace Kelvory.Engine.Animation.Skeletons;

/// <summary>One animation of a skeleton: the tracks of its bones and slots, and its cues.</summary>
public sealed class Motion
{
    private readonly BoneTracks[] bones;
    private readonly SlotTracks[] slots;

    internal Motion(float length, Cue[] cues, BoneTracks[] bones, SlotTracks[] slots) =>
        (Length, Cues, this.bones, this.slots) = (length, cues, bones, slots);

    /// <summary>In seconds.</summary>
    public float Length { get; }

    /// <summary>In the order of their times.</summary>
    public IReadOnlyList<Cue> Cues { get; }

    /// <summary>Translation and rotation are added to the default pose; scale multiplies it.</summary>
    internal BonePose Pose(int bone, BonePose stance, float time)
    {
        var (move, turn, size) = bones[bone];
        return new(stance.Place + (move?.At(time) ?? Vector2.Zero), stance.Turn + (turn?.At(time).X ?? 0),
            stance.Size * (size?.At(time) ?? Vector2.One));
    }

    internal float Opacity(int slot, float time) => slots[slot].Fade?.At(time).X ?? 1;

    /// <summary>Which of its pictures the slot shows; empty for the usual one.</summary>
    internal string Variant(int slot, float time)
    {
        string variant = "";
        foreach (var cue in slots[slot].Variants)
        {
            if (cue.Time <= time + 1e-6f)
                variant = cue.Name;
        }

        return variant;
    }

    internal readonly record struct BoneTracks(Track? Move, Track? Turn, Track? Size);

    internal readonly record struct SlotTracks(Track? Fade, Cue[] Variants);
}
