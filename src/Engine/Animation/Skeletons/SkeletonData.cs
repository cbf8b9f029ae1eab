using System.Numerics;

namespace Kelvory.Engine.Animation.Skeletons;

/// <summary>All that figures of one name share. Lengths are pixels from the ground between the feet, y up.</summary>
public sealed class SkeletonData
{
    internal SkeletonData()
    {
    }

    public required string Name { get; init; }

    /// <summary>The scale at which it is shown.</summary>
    public required float Size { get; init; }

    /// <summary>Places for what the game adds, such as "top" over the head; before <see cref="Size"/>.</summary>
    public required IReadOnlyDictionary<string, Vector2> Points { get; init; }

    /// <summary>A new figure wears the first.</summary>
    public required IReadOnlyList<Skin> Skins { get; init; }

    /// <summary>The index of each bone's parent, which precedes it; -1 for a root.</summary>
    internal int[] Parents { get; init; } = [];

    /// <summary>From back to front.</summary>
    internal Slot[] Slots { get; init; } = [];

    /// <summary>How tall a body is; null for an effect, whose loose pieces may be anywhere.</summary>
    internal float? Height { get; init; }

    public Skin? FindSkin(string name)
    {
        for (int i = 0; i < Skins.Count; i++)
        {
            if (Skins[i].Name == name)
                return Skins[i];
        }

        return null;
    }

    /// <summary>The slot's number; -1 if there is no such slot.</summary>
    internal int FindSlot(string name)
    {
        int slot = Slots.Length - 1;
        while (slot >= 0 && Slots[slot].Name != name)
            slot--;
        return slot;
    }

    internal readonly record struct Slot(string Name, int Bone, Vector2 Offset);
}
