namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>The page of the daily tasks.</summary>
public sealed class TaskDailyPanel
{
    /// <summary>The activity points of the day or the week have changed.</summary>
    public sealed class Event_progress_change : BaseEvent;

    /// <summary>A daily task has been claimed.</summary>
    public sealed class Event_finishAnyTask : BaseEvent;
}
