namespace Kelvory.Game.Managers;

/// <summary>A hero has reached another level or rank.</summary>
public sealed class EventInstructorUpdate : BaseEvent
{
    public int Id;
}
