namespace Kelvory.Game.Progression.SevenDays.Windows;

/// <summary>One task of the seven-day event.</summary>
public sealed class Task7DayList
{
    /// <summary>The state of the seven-day tasks has changed.</summary>
    public sealed class Event_listTaskFinish : BaseEvent;
}
