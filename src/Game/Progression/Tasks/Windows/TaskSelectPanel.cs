namespace Kelvory.Game.Progression.Tasks.Windows;

/// <summary>The window of the tasks.</summary>
public sealed class TaskSelectPanel
{
    /// <summary>The player is being taken to the target of a task, so the task windows close.</summary>
    public sealed class Event_hideContent : BaseEvent;
}
