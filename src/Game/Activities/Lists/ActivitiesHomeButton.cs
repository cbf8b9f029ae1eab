/*
 * Leads from the home screen to ActiveListContent, and gathers the red points of both challenge
 * types and exploration on one button.
 */
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Managers.Exploration;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Lists;

/// <summary>Opens the list of challenge, exploration and arena.</summary>
public sealed class ActivitiesHomeButton() : HomeButton(E_unlock.活动)
{
    public override Button Button => Home.btnActive;

    /// <summary>
    /// The first true answer settles it, and the later ones are not asked. The arena's row adds
    /// nothing here.
    /// </summary>
    public override bool HasRedPoint =>
        Challenges.HasRedPoint(ChallegeSystem.ChallegeType.Type1)
        || Challenges.HasRedPoint(ChallegeSystem.ChallegeType.Type2)
        || GameApp.GetSystem<ExplorationSystem>().HasRedpoint();

    protected override bool WaitsInBar => true;

    protected override string ClosedTip => "活动开启条件";

    private static ChallegeSystem Challenges => GameApp.GetSystem<ChallegeSystem>();

    protected override void Enter() => UIManager.It.Open<ActiveListContent>();
}
