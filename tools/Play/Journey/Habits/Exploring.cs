/*
 * Runs the expeditions on the exploration map: teams that are back are collected first, then new
 * ones leave while a place is free and some point is a certain win. Both loops read the system's
 * data afresh on each pass, so they wait until a click has changed it; otherwise the same team or
 * point would come up again. Among sure points a boss goes before the rest, and quality decides
 * between equals. Enter and SureTarget are open to other code.
 */
using Kelvory.Game.Activities.Lists;
using Kelvory.Game.Managers.Exploration;
using Kelvory.Game.Managers.Exploration.Windows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Play.Journey.Hands;
using static Kelvory.Game.Managers.Exploration.ExplorationSystem;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Collects from the teams that are back, and sends free ones to the best point that is a sure win.</summary>
internal sealed class Exploring : Habit
{
    protected override double Pause => 30;

    /// <summary>
    /// Until the map has been seen once, the habit is due even with nothing to collect or send.
    /// </summary>
    protected override bool IsDue => IsOpen(E_unlock.探险) && IsOpen(E_unlock.活动)
        && (!Windows.HasSeen<ExplorationContent>() || Returned != null || Target != null);

    private static ExplorationSystem Camp => GameApp.GetSystem<ExplorationSystem>();

    private static Working? Returned => Camp.GetData().workings.Find(team => team.isMailed);

    /// <summary>
    /// The count is checked first, so no drafts are worked out while all places are taken.
    /// </summary>
    private static Point? Target => Camp.HasWorkingCount() < Camp.MaxWorkingCount() ? SureTarget : null;

    /// <summary>The best point that the energy and the heroes at home are enough for.</summary>
    public static Point? SureTarget => Camp.GetData().points
        .Where(point => !Camp.HasWorking(point.id, out _) && point.Row().CostEnargy <= Camp.Enargy && IsSure(point))
        .MaxBy(point => (point.Kind() == ExTy.Boss, point.Row().Quality));

    public static ExplorationContent Enter(Hand hand) =>
        hand.Open<ExplorationContent>(hand.Open<ActiveListContent>(Home.btnActive).explorationItem.btnFunc);

    /// <summary>Goes from the map to the plan of a team for this point, fills it and departs.</summary>
    public static void Send(Point point, ExplorationContent map, Hand hand)
    {
        var plan = hand.Open<ExplorationPointPlanContent>(OpenPoint(point.id, map, hand).btnFunc);
        hand.Click(plan.btnOnekey);
        hand.Click(plan.btnFunc);
    }

    protected override void Follow()
    {
        var map = Enter(Hand);
        while (Returned is { } team)
            Hand.Click(OpenPoint(team.targetId, map, Hand).btnFunc, () => !Camp.GetData().workings.Contains(team));
        while (Target is { } point)
        {
            Send(point, map, Hand);
            // Send returns after its last click, before the departure is confirmed.
            Hand.Until(() => Camp.HasWorking(point.id, out _), "the team does not leave");
        }
    }

    private static ExplorationPointDetailContent OpenPoint(int id, ExplorationContent map, Hand hand)
    {
        // The detail or plan of the point before may still cover the map, and the items must be
        // free to click.
        hand.CloseInFrontOf(map.Panel);
        if (map.levelContent.Object.Active)
            hand.Click(map.levelContent.btnClose);
        return hand.Open<ExplorationPointDetailContent>(map.pointItems.Shown.First(item => item.data!.id == id));
    }

    /// <summary>
    /// Fills a draft only to learn the odds; nothing is sent. A full team at 99 percent is refused.
    /// </summary>
    private static bool IsSure(Point point)
    {
        var draft = new TeamDraft(point);
        draft.FillUp();
        return draft is { IsComplete: true, WinPercent: 100 };
    }
}
