/*
 * Ties the statue's home screen button to its unlock key, shows the red point that
 * InstructorBlessSystem works out for the battle and factory tracks, and opens
 * InstructorBlessContent on entering.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Managers.Statues;

/// <summary>Opens the statue.</summary>
public sealed class StatueHomeButton() : HomeButton(E_unlock.雕像)
{
    public override Button Button => Home.btnInstructorBless;

    public override bool HasRedPoint => GameApp.GetSystem<InstructorBlessSystem>().HasRedPoint();

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "雕像开启条件";

    protected override void Enter() => UIManager.It.Open<InstructorBlessContent>();
}
