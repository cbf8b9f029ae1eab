namespace Kelvory.Game.Ui.Status;

/// <summary>Hides the add buttons of the status bar, or shows those again that have an action.</summary>
public sealed class Event_HideStatusBarAddButton : BaseEvent
{
    public bool isHide;
}
