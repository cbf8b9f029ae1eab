using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Activities.Eras;

/// <summary>Shows how near the next era is, and opens its window.</summary>
public sealed class EraHomeButton() : HomeButton(E_unlock.时代变迁预告)
{
    public override Button Button => Home.evolutionUI.btn;

    public override bool HasRedPoint => EraProgress.Share >= 1;

    protected override bool IsOffered => EraProgress.HasNextEra;
}
