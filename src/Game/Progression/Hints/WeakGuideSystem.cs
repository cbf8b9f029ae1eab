namespace Kelvory.Game.Progression.Hints;

/// <summary>Points a finger at the next thing to do, without blocking anything.</summary>
public sealed class WeakGuideSystem : GameSystem;
