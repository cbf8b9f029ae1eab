namespace Kelvory.Game.Progression.Tasks.Tracking;

/// <summary>Shows a pulsing circle over a button of the window that is opening.</summary>
public sealed class Command_task_showTrackCircle : Command
{
    /// <summary>The button, as <see cref="task_track_circle.SetPosIndex"/> numbers them.</summary>
    public int trackType;

    protected override void OnExecute() => UIManager.It.Open<task_track_circle>(UILayer.front)?.SetPosIndex(trackType);
}
