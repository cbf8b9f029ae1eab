namespace Kelvory.Game.Areas.Pipeline;

/// <summary>The record of a waiting line has been changed from outside.</summary>
public sealed class EventStorageUpdate : BaseEvent
{
    public int id;
}
