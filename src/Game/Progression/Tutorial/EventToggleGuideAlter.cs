namespace Kelvory.Game.Progression.Tutorial;

/// <summary>Reserved for switching the tutorial's alert; nothing raises it.</summary>
public sealed class EventToggleGuideAlter : BaseEvent;
