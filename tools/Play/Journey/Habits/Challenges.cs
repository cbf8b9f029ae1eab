/*
 * Each turn spends a ticket in one of two ways, which CanFight chooses: a fight for the next level
 * or a sweep. A fight that leaves the number of cleared levels unchanged counts as a setback, and
 * this turns later turns to sweeps until it is over or a new visit begins.
 */
using Kelvory.Game.Activities.Lists;
using Kelvory.Game.Battle;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Play.Journey.Hands;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Spends the challenge's tickets on the next level, or after a defeat on sweeps of the last one.</summary>
internal sealed class Challenges : Habit
{
    private const ChallegeSystem.ChallegeType Kind = ChallegeSystem.ChallegeType.Type1;

    private readonly Setback setback = new();

    protected override double Pause => 60;

    /// <summary>
    /// A sweep needs a cleared level, so without one the habit is due only if it can fight.
    /// </summary>
    protected override bool IsDue =>
        IsOpen(E_unlock.活动) && Rules.HasRedPoint(Kind) && (CanFight || Rules.Cleared(Kind) > 0);

    private static ChallegeSystem Rules => GameApp.GetSystem<ChallegeSystem>();

    /// <summary>
    /// False too when no level follows the last cleared one, or the home level is too low for it.
    /// </summary>
    private bool CanFight =>
        setback.IsOver && Rules.GetCfg(Kind, Rules.Cleared(Kind) + 1) is { } level && Rules.MeetsHomeLevel(level);

    public override void BeginVisit()
    {
        base.BeginVisit();
        setback.Forget();
    }

    protected override void Follow()
    {
        // Read before anything is spent, to compare with afterwards.
        var (cleared, tickets) = (Rules.Cleared(Kind), Rules.Tickets(Kind));
        var window = Hand.Open<ChallegeContent>(Hand.Open<ActiveListContent>(Home.btnActive).challegeItem1);
        if (!CanFight)
        {
            Hand.Click(window.btnSaodang, () => Rules.Tickets(Kind) < tickets);
            return;
        }

        Fighting.Fight(Hand.Open<BattleView>(window.btnChallege), Hand);
        Hand.GoHome();
        if (Rules.Cleared(Kind) == cleared)
            setback.Suffer();
    }
}
