using Kelvory.Art.Motions;
using Kelvory.Art.Rigging;

namespace Kelvory.Art.Characters;

/// <summary>One dressed figure. Hold names the way it carries its weapon, and with it its animations.</summary>
public record Actor(string Name, string Hold, Part[] Parts)
{
    /// <summary>What covers the back of the head: hair, or the colour of a hood or helmet.</summary>
    public string Nape { get; init; } = "#7a4630";

    /// <summary>Proportions that differ from the skeleton's: short legs, a hunched back.</summary>
    public Dictionary<string, Turn> Build { get; init; } = [];

    public Skeleton Skeleton { get; } = Skeleton.Of(Parts.Select(p => p.Slot));

    public Dictionary<string, Turn> Stance => Holds.Merge(Holds.Stance(Hold), Build);

    public string Picture(bool shadow = true) => Rig.Compose(Parts, Stance, shadow);
}
