namespace Kelvory.Game.Progression.Tutorial;

/// <summary>The tutorial that leads a new player.</summary>
public sealed class GuideSystem : GameSystem;
