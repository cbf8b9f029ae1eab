using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Activities.Lists;

/// <summary>Opens the list of challenge, exploration and arena.</summary>
public sealed class ActivitiesHomeButton() : HomeButton(E_unlock.活动)
{
    public override Button Button => Home.btnActive;

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "活动开启条件";
}
