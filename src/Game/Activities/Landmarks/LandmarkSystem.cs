namespace Kelvory.Game.Activities.Landmarks;

/// <summary>The landmark of the era.</summary>
public sealed class LandmarkSystem : GameSystem;
