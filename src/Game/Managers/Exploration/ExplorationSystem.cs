namespace Kelvory.Game.Managers.Exploration;

/// <summary>The teams of managers that go exploring.</summary>
public sealed class ExplorationSystem : GameSystem;
