/*
 * Ties a home button to the order event: the event's system decides both whether the button is
 * offered and whether it has a red point, and a click opens LimitActiveListContent.
 */
using Kelvory.Game.Activities.OrderEvent;
using Kelvory.Game.Home.Buttons;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Activities.Lists;

/// <summary>Opens the list of timed events, while one runs.</summary>
public sealed class TimedActivitiesHomeButton() : HomeButton(E_unlock.限时活动)
{
    public override Button Button => Home.btnLimitActive;

    public override bool HasRedPoint => OrderEvent.HasRedpoint();

    protected override bool IsOffered => OrderEvent.IsOpen;

    private static IndentActiveSystem OrderEvent => GameApp.GetSystem<IndentActiveSystem>();

    protected override void Enter() => UIManager.It.Open<LimitActiveListContent>();
}
