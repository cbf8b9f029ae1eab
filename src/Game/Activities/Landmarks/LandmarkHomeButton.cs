using Kelvory.Game.Activities.Landmarks.Panels;
using Kelvory.Game.Areas;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Landmarks;

/// <summary>Opens the landmark.</summary>
public sealed class LandmarkHomeButton() : HomeButton(E_unlock.时代地标)
{
    public override Button Button => Home.btnLandmark;

    public override bool HasRedPoint => LandmarkRedPoint();

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "地标开启条件";

    protected override void Enter() => LandmarkContent.OpenOrFound();

    private static bool LandmarkRedPoint() =>
        !SaveMgr.It.mainFactory.RankDatas[ProductLine.MachineAreaID.时代地标].rank_upgrading
        && GameApp.GetSystem<LandmarkSystem>().HasRedpoint();
}
