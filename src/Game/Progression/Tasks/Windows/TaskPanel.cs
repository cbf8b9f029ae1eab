namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>The page of the main tasks.</summary>
public sealed class TaskPanel
{
    /// <summary>Other main tasks are on show.</summary>
    public sealed class Event_finish_flushNew : BaseEvent;

    /// <summary>A main task or a milestone has been claimed.</summary>
    public sealed class Event_after_get_box_flush : BaseEvent;
}
