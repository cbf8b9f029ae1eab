namespace Kelvory.Game.Shell;

/// <summary>The factory is about to be torn down for another era. It goes over the bus and through the root.</summary>
public sealed class Event_EvolutionLevel_change_start : BaseEvent;
