namespace Kelvory.Game.Progression.Tasks;

/// <summary>The page of the daily tasks.</summary>
public sealed class TaskDailyPanel
{
    /// <summary>The activity points of the day or the week have changed.</summary>
    public sealed class Event_progress_change : BaseEvent;
}
