using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Managers;

/// <summary>Opens the list of heroes.</summary>
public sealed class HeroesHomeButton() : HomeButton(E_unlock.经理按钮)
{
    public override Button Button => Home.btnInstructor;

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "经理开启条件";
}
