namespace Kelvory.Game.Home;

/// <summary>The home screen.</summary>
public sealed class HomeContent
{
    /// <summary>The time of the seven-day event is over.</summary>
    public sealed class Event_task7day_end : BaseEvent;
}
