namespace Kelvory.Game.BattleModes.Arena;

/// <summary>The weekly league against rivals.</summary>
public sealed class ArenaSystem : GameSystem;
