/*
 * Ties the stats button of the home screen to its unlock entry and opens the stats window in
 * front.
 */
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Home.Overview;

/// <summary>Opens the overview of the base.</summary>
public sealed class OverviewHomeButton() : HomeButton(E_unlock.家园概览)
{
    public override Button Button => Home.btnStats;

    protected override void Enter() => UIManager.It.Open<FactoryStatsContent>(UILayer.front);
}
