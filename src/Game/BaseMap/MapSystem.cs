namespace Kelvory.Game.BaseMap;

/// <summary>The people who walk the base map.</summary>
public sealed class MapSystem : GameSystem;
