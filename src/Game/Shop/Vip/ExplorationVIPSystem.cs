namespace Kelvory.Game.Shop.Vip;

/// <summary>The subscription that improves exploration.</summary>
public sealed class ExplorationVIPSystem : GameSystem;
