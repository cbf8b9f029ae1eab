using Kelvory.Game.Progression.Hints;
using Kelvory.Game.Progression.Tasks.Windows;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tasks.Tracking;

/// <summary>Starts a hint of the pointing finger, and closes the task windows so that it can be followed.</summary>
public sealed class Command_task_openCircle : Command
{
    public WeakGuideSystem.E_weakGuideType type;
    public int instructorId;

    protected override void OnExecute()
    {
        GameApp.GetSystem<WeakGuideSystem>().SetGuideCircle(type, instructorId);
        EventManager.instance.Raise(new TaskSelectPanel.Event_hideContent());
    }
}
