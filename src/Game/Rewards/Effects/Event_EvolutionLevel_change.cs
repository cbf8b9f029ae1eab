namespace Kelvory.Game.Rewards.Effects;

/// <summary>The base has entered another era.</summary>
public sealed class Event_EvolutionLevel_change : BaseEvent;
