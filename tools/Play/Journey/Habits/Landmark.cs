/*
 * Handles the landmark in two stages: one Follow founds it and stops, and a later one opens the
 * upgrade window. There it buys levels while the lowest line can be upgraded, and stops when that
 * line cannot, even if another could.
 */
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Activities.Landmarks.Panels;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Play.Journey.Hands;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Founds the landmark, and puts all ore into its lowest line.</summary>
internal sealed class Landmark : Habit
{
    protected override bool IsDue => IsOpen(E_unlock.时代地标) && (!IsFounded || Rules.CanUpgrade(NextLine));

    private static LandmarkSystem Rules => GameApp.GetSystem<LandmarkSystem>();

    private static bool IsFounded => Base.RankOf(AreaLandmarkUnlockContent.AreaID) > 0;

    /// <summary>
    /// Equal levels go to the line that comes first: levels 3, 2, 2 give the second. It must be
    /// read again after each purchase.
    /// </summary>
    private static SoldierType NextLine => Lines.MinBy(line => Rules.GetLevel(line).Level);

    protected override void Follow()
    {
        if (!IsFounded)
        {
            Hand.Click(Hand.Open<AreaLandmarkUnlockContent>(Home.btnLandmark).btnUnlock, () => IsFounded);
            return;
        }

        var window = Hand.Open<LandmarkContent>(Home.btnLandmark);
        while (Rules.CanUpgrade(NextLine))
        {
            int total = Rules.GetTotalLevel();
            var row = window.upgradeUis.Find(one => one.st == NextLine)!;
            // A rise of the total proves the purchase whichever line it was for.
            Hand.Click(row.btnUpgrade, () => Rules.GetTotalLevel() > total);
            Hand.Time.Idle(.5);
        }
    }
}
