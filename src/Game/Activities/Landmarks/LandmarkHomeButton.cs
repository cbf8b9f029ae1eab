using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Activities.Landmarks;

/// <summary>Opens the landmark.</summary>
public sealed class LandmarkHomeButton() : HomeButton(E_unlock.时代地标)
{
    public override Button Button => Home.btnLandmark;

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "地标开启条件";
}
