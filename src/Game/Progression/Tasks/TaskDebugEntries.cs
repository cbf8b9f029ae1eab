/*
 * Offers two shortcuts to the debug console, which act through commands and a UI handle and keep
 * no state here.
 */
using System.ComponentModel;
using Kelvory.Game.Home;
using Kelvory.Game.Progression.Pass;
using Kelvory.Game.Progression.Tasks.Tracking;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.Progression.Tasks;

/// <summary>The entries of the tasks and the pass in the debug console.</summary>
public sealed class TaskDebugEntries : IDebugEntries
{
    private const int FirstCamp = 21;

    [Description("Circle the first camp's income button")]
    public void ShowTrackCircle()
    {
        // Runs the camp's open handle before the circle is requested, because the button to be
        // circled belongs to that camp.
        GameApp.GetUtility<UIUtility>().GetNameOpenHandleStruct(FirstCamp).openHandle();
        GameApp.SendCommand(new Command_task_showTrackCircle { trackType = 1 });
    }

    [Description("Get 500 pass experience")]
    public void GrantPassExperience() => GameApp.SendCommand(new Command_passport_buyExp { exp = 500 });
}
