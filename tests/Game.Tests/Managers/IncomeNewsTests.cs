/*
 * Plays a fixed list of actions on one prepared game and checks that what OnIncomeChange announces
 * for an action is exactly the step from the income before it to a fresh calculation after it. The
 * actions share their state, so the order counts: an action starts from the assignments and levels
 * its predecessors left, and the expected directions hold only in this order. The setup provides
 * the items and chips beforehand and stops just short of the landmark level that raises all
 * income.
 */
using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.Areas;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Statues;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Tests.Managers;

/// <summary>The player is told once how an action has changed the income, whatever steps it took.</summary>
public class IncomeNewsTests : HeroTest
{
    private const int Course = 31;
    private const int Strong = 1;
    private const int Weak = 14;

    /// <summary>The landmark's levels before the step that raises all income.</summary>
    private const int LandmarkLevels = 17;

    private static InstructorBlessSystem Statue => GameApp.GetSystem<InstructorBlessSystem>();

    private static LandmarkSystem Landmark => GameApp.GetSystem<LandmarkSystem>();

    [Fact]
    public void Each_action_announces_one_true_change_of_the_income()
    {
        Grow(Dummies, 1);
        Grow(Course, 1);
        Own(Strong, Weak);
        Base.ManagerDatas[Strong] = new(0, 19);
        foreach (int item in (int[])[Const.ManagerCoinID, Const.ManagerRankCoinID, Const.BlessID2, Const.MineID])
            Items.AppendByID(item, 10_000);
        GiveChips(Strong, 1000);
        Base.EvolutionLv.Value = 3;
        while (Landmark.GetTotalLevel() < LandmarkLevels)
            BuyLandmarkLevel();
        // Brings current_income level with the setup, since the first action reads its starting
        // income from there.
        IncomeUtil.ForceRefresh();
        List<(double Now, double Before)> news = [];
        IncomeUtil.OnIncomeChange += (now, before) => news.Add((now, before));

        (string Name, Action Act, int Direction)[] actions =
        [
            ("assigned", () => InstructorUtil.Assign(Strong, Dummies), 1),
            ("level", () => InstructorUtil.Upgrade(Base, Strong), 1),
            ("rank", () => InstructorUtil.UpgradeRank(Base, Strong), 1),
            ("replaced by a weaker one", () => InstructorUtil.Assign(Weak, Dummies), -1),
            ("replaced by a stronger one", () => InstructorUtil.Assign(Strong, Dummies), 1),
            ("second camp", () => InstructorUtil.Assign(Weak, Course), 1),
            ("moved to the other's camp", () => InstructorUtil.Assign(Strong, Course), 0),
            ("same camp", () => InstructorUtil.Assign(Strong, Course), 0),
            ("taken off", () => InstructorUtil.CanclePlanByInstructorID(Strong), -1),
            ("blessing", () => Statue.Upgrade(InstructorBlessSystem.BlessType.factory, 1000), 1),
            ("landmark's step", BuyLandmarkLevel, 1),
            ("landmark's next level", BuyLandmarkLevel, 0),
        ];
        foreach (var (name, act, direction) in actions)
        {
            news.Clear();
            double before = IncomeUtil.current_income;
            act();
            double now = IncomeUtil.Calc(Base, calc_boost: true);
            // Direction 0 leaves the sign open; the announcement must still match the calculation.
            if (direction != 0)
                Assert.Equal((name, direction), (name, Math.Sign(now - before)));
            // An unchanged income must stay silent and a changed one must be told in a single
            // entry: an action that announced 100->80 and then 80->120 would fail against the
            // expected 100->120.
            string change = now == before ? "" : $"{before:0}->{now:0}";
            Assert.Equal((name, change), (name, string.Join(" ", news.Select(one => $"{one.Before:0}->{one.Now:0}"))));
        }
    }

    /// <summary>
    /// Select is lazy, so the soldier types are tried in turn until one upgrade succeeds. If none
    /// does, the assertion fails, which also keeps the setup loop from running forever.
    /// </summary>
    private static void BuyLandmarkLevel() =>
        Assert.Contains(LandmarkSystem.UpgradeReward.Seccess, Enum.GetValues<SoldierType>().Select(Landmark.Upgrade));
}
