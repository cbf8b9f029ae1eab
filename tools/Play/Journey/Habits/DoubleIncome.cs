/*
 * Opens the double-income window from the home screen, has one advert watched there per visit and
 * empties the chest when the rules call it ready. The flag that holds back a second advert is
 * cleared in BeginVisit, so that call must come before the visit's first check.
 */
using Kelvory.Game.Activities.DoubleIncome;
using Kelvory.Game.Rewards.Features;
using Kelvory.Play.Journey.Hands;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Spends the visit's one advert on double income, and opens the chest that such adverts fill.</summary>
internal sealed class DoubleIncome : Habit
{
    private bool hasWatched;

    protected override bool IsDue => IsOpen(E_unlock.双倍收益) && (!hasWatched || DoubleIncomeRules.IsChestReady);

    public override void BeginVisit()
    {
        base.BeginVisit();
        hasWatched = false;
    }

    protected override void Follow()
    {
        var window = Hand.Open<ADIncomex2>(Home.btnAdDoubleIncome);
        if (!hasWatched)
        {
            // A later end time than this one is the sign that the advert has paid out.
            long end = Save.ADIncomex2EndTime;
            Hand.Click(window.ad_getBtn, () => Save.ADIncomex2EndTime > end);
            hasWatched = true;
        }

        if (DoubleIncomeRules.IsChestReady)
            Hand.Click(window.getBoxBtn, () => !DoubleIncomeRules.IsChestReady);
    }
}
