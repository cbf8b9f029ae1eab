using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Managers.Statues;

/// <summary>Opens the statue.</summary>
public sealed class StatueHomeButton() : HomeButton(E_unlock.雕像)
{
    public override Button Button => Home.btnInstructorBless;

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "雕像开启条件";
}
