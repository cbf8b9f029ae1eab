/*
 * Ties the home button to EraProgress: it is offered while a next era can be entered, and its red
 * point appears once the home level and the landmark step both suffice.
 */
using Kelvory.Game.Activities.Eras.Panels;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Activities.Eras;

/// <summary>Shows how near the next era is, and opens its window.</summary>
public sealed class EraHomeButton() : HomeButton(E_unlock.时代变迁预告)
{
    public override Button Button => Home.evolutionUI.btn;

    public override bool HasRedPoint => EraProgress.CanEnterNext;

    protected override bool IsOffered => EraProgress.HasNextEra;

    public override void Draw() => Home.evolutionUI.Refresh();

    protected override void Enter() => UIManager.It.Open<EvolutionLevelContentNew>(UILayer.front);
}
