namespace Kelvory.Game.Shell;

/// <summary>
/// The base is about to be torn down for another era. It is sent on the event bus and through the root.
/// </summary>
public sealed class Event_EvolutionLevel_change_start : BaseEvent;
