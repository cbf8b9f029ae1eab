namespace Kelvory.Game.Ui.Status;

/// <summary>Puts a text on a counter of the status bar.</summary>
public sealed class Event_StatusBarShow : BaseEvent
{
    public string key = "";
    public string endStr = "";
    public Sprite? icon;
}
