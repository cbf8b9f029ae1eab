using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;

namespace Kelvory.Game.Activities.Lists;

/// <summary>Opens the list of timed events.</summary>
public sealed class TimedActivitiesHomeButton() : HomeButton(E_unlock.限时活动)
{
    public override Button Button => Home.btnLimitActive;
}
