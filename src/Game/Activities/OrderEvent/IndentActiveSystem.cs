namespace Kelvory.Game.Activities.OrderEvent;

/// <summary>The timed contest for points from orders.</summary>
public sealed class IndentActiveSystem : GameSystem;
