using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Tutorial;

/// <summary>Ends the tutorial's current step, if there is one.</summary>
public sealed class Command_guide_click_end : Command
{
    protected override void OnExecute() => GameApp.GetSystem<GuideSystem>().EndCurrentGuide();
}
