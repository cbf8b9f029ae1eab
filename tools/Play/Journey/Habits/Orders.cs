/*
 * Takes an order through its states: accept an offer, wait while it is being filled, collect the
 * reward. CurrentState decides both whether the habit is due and what Follow does. While an order
 * is being filled the habit rests, and acts again only to report one that takes too long, measured
 * from acceptedAt.
 */
using Kelvory.Game.BaseMap.Orders.Panels;
using Kelvory.Game.Rewards.Features;
using Kelvory.Play.Journey.Hands;
using static Kelvory.Game.BaseMap.Orders.IndentCore;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Collects the order that is back, and accepts the best offer that asks for no advert.</summary>
internal sealed class Orders : Habit
{
    /// <summary>Full barracks and a short walk fill any order in a fraction of this time.</summary>
    private const double LongestLoading = 15 * 60;

    /// <summary>
    /// Starts at zero, so an order that was already running at the start is timed from the clock's
    /// zero.
    /// </summary>
    private double acceptedAt;

    protected override double Pause => 0;

    protected override bool IsDue => IsOpen(E_unlock.引导_订单) && CurrentState() switch
    {
        IndentState.CanReceive or IndentState.Finished => true,
        IndentState.Property => Hand.Time.Seconds > acceptedAt + LongestLoading,
        _ => false,
    };

    protected override void Follow()
    {
        if (CurrentState() == IndentState.Property)
        {
            // Restarting the clock before the throw keeps the same order from being reported again
            // for another 900 seconds.
            acceptedAt = Hand.Time.Seconds;
            throw new StuckException("the order is never filled: " + string.Join(", ", Current.requires
                .Select(one => $"{one.completeNum}/{one.require_num} {one.require_product_type} {one.require_level}")));
        }

        var window = Hand.Open<IndentCenterContent>(Home.Object.GetBelow<IndentMiniContent>()!.selfBtn);
        var buttons = window.indentContent.btns;
        if (CurrentState() == IndentState.Finished)
        {
            Hand.Click(IsShown(buttons.btnReward) ? buttons.btnReward : buttons.btnReward_big,
                () => CurrentState() != IndentState.Finished);
            return;
        }

        // Index pairs the offers with their places before the filter, so the result still fits the
        // full list: difficulties 2, 5 with an advert, and 4 give index 2. At least one offer must
        // be free of adverts, as MaxBy throws on an empty sequence of tuples.
        int best = Data.indents.Index().Where(offer => !offer.Item.useAd).MaxBy(offer => offer.Item.diff).Index;
        if (window.stateContent.currentIndex != best)
            Hand.Click(window.stateContent.currentHeads[best], () => window.stateContent.currentIndex == best);
        Hand.Click(buttons.btnReceive, () => CurrentState() != IndentState.CanReceive);
        acceptedAt = Hand.Time.Seconds;
    }
}
