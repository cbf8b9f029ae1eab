namespace Kelvory.Game.Ui.Status;

/// <summary>A window says which counters it wants at the top of the screen; all others are hidden.</summary>
public sealed class Event_StatusBarLimitShow(params List<string> keys) : BaseEvent
{
    public List<string> keys { get; } = keys;
}
