using Kelvory.Maps;

namespace Kelvory.Game.Areas.EraViews;

/// <summary>The ways that people take through the base of an era.</summary>
public sealed class WalkerPaths : Component
{
    /// <summary>By the name of the walker status; places are on the map.</summary>
    public IReadOnlyDictionary<string, List<WayPoint>> Paths { get; set; } = new Dictionary<string, List<WayPoint>>();
}
