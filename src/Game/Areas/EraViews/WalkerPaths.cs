using Kelvory.Maps;

namespace Kelvory.Game.Areas.EraViews;

/// <summary>The walkers' paths through the base of an era.</summary>
public sealed class WalkerPaths : Component
{
    /// <summary>By the name of the walker status; in map coordinates.</summary>
    public IReadOnlyDictionary<string, List<WayPoint>> Paths { get; set; } = new Dictionary<string, List<WayPoint>>();
}
