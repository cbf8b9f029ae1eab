namespace Kelvory.Game.Battle.Fighters;

/// <summary>A battle starts or stops: every unit, projectile, effect and life bar goes back to its pool.</summary>
public sealed class Event_battle_spawnAll : BaseEvent;
