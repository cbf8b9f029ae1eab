namespace Kelvory.Game.Battle;

/// <summary>The rules of battle.</summary>
public sealed class FightSystem : GameSystem;
