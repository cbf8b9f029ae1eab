namespace Kelvory.Game.Managers;

/// <summary>A manager has reached another level or rank.</summary>
public sealed class EventInstructorUpdate : BaseEvent
{
    public int Id;
}
