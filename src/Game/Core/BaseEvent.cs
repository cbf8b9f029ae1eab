namespace Kelvory.Game.Core;

/// <summary>Base of everything that is announced through <see cref="EventManager"/>.</summary>
public abstract class BaseEvent;
