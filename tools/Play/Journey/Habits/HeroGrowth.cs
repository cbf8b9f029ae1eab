/*
 * Improves the heroes in a fixed order: call a new one, buy a rank, complete a rank with universal
 * chips, and only then buy levels. The four id properties search the game's data and give 0 when
 * there is nobody, which drives both IsDue and the choice in Follow. The first three steps handle
 * one hero and return, while Train goes on until no level is worth buying or affordable. Calls,
 * ranks and the first level go through the hero's card, which OpenCard finds in the list.
 */
using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Game.Battle.Formation;
using Kelvory.Game.Config;
using Kelvory.Game.Managers;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Play.Journey.Hands;
using static Kelvory.Game.Managers.InstructorUtil;
using static Kelvory.Game.Progression.Tasks.Command_task_addValue;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Calls heroes whose chips are complete, and buys ranks and levels, above all for those who fight.</summary>
internal sealed class HeroGrowth : Habit
{
    /// <summary>A hero who does not fight gets a level only when it is so many times cheaper.</summary>
    private const int BenchFactor = 8;

    protected override double Pause => 20;

    protected override bool IsDue => IsOpen(E_unlock.经理按钮)
        && (Callable != 0 || Promotable != 0 || Exchangeable != 0 || Trainee != 0);

    /// <summary>The strongest, and the best of a higher class, who will take a place among them.</summary>
    private static List<int> Team
    {
        get
        {
            // With three open slots and qualities 3, 2, 3, 2, 4 in sorted order, the lowest of the
            // team is 2, so the fifth hero joins as a fourth member. Without heroes the minimum is
            // never asked for, as there is no candidate to test.
            var owned = Sort(AllUnlocked());
            var team = owned.Take(FormationSlots.OpenCount).ToList();
            return [.. team, .. owned.Except(team).Where(id => QualityOf(id) > team.Min(QualityOf)).Take(1)];
        }
    }

    private static int Callable => All().Find(id => !IsOwned(id) && HasRedpoint(id));

    /// <summary>
    /// The team stands in front of the full list, so its members win; their second appearance there
    /// does no harm.
    /// </summary>
    private static int Promotable => Team.Concat(AllUnlocked()).FirstOrDefault(CanAffordRank);

    /// <summary>A fighter whose next rank the universal chips complete.</summary>
    private static int Exchangeable => Team.Find(id => ChipsMissing(id) is > 0 and var missing
        && Held(InstructorItems.UniversalChipOf(id)) >= missing);

    /// <summary>Whose level is next; 0 while the coins for it are being saved.</summary>
    private static int Trainee
    {
        get
        {
            var team = Team;
            // Heroes whom a task on show wants at a higher level than they have.
            var asked = ShownTasks.Where(task => task.TargetType == (int)E_taskTemplate.ManagerLevel
                && GetLevel(task.TargetParameter) < task.TargetValue).Select(task => task.TargetParameter).ToList();
            // The weight is 0 for a hero a task asks for, 1 for the team and 8 for the rest. A
            // bench level at 100 coins counts as 800 and loses to a team level at 700. The cast to
            // long keeps large prices from overflowing when multiplied.
            int next = AllUnlocked().Where(id => CanUpgrade(Base, id, out _) == CanUpgradeResult.Seccess)
                .OrderBy(id => (long)PriceOf(id) * (asked.Contains(id) ? 0 : team.Contains(id) ? 1 : BenchFactor))
                .FirstOrDefault();
            // Only the first choice is held against the purse. If it is too dear, no cheaper hero
            // is taken instead, or the coins would never add up.
            return next != 0 && PriceOf(next) <= Held(Const.ManagerCoinID) ? next : 0;
        }
    }

    protected override void Follow()
    {
        if (Callable is > 0 and var called)
            Hand.Click(OpenCard(called).upgradeBtn, () => IsOwned(called));
        else if (Promotable is > 0 and var promoted)
            Promote(promoted);
        else if (Exchangeable is > 0 and var completed)
            Exchange(completed);
        else
            Train();
    }

    private static int QualityOf(int hero) => InstructorRows.Base(hero).Quality;

    /// <summary>
    /// Only the price is wanted, so the verdict of the check is dropped.
    /// </summary>
    private static int PriceOf(int hero)
    {
        CanUpgrade(Base, hero, out int coins);
        return coins;
    }

    /// <summary>
    /// Gives 0 when no rank can be had, and a negative number when chips are left over: 40 needed
    /// and 55 held make -15. Callers therefore compare with zero instead of testing for equality.
    /// </summary>
    private static int ChipsMissing(int hero) =>
        CanUpgradeRank(Base, hero, out int chips, out _) ? chips - GetChipCount(hero) : 0;

    private InstructorDetailContent OpenCard(int hero)
    {
        var list = Hand.Open<InstrtuctorContent>(Home.btnInstructor);
        int index = list.instructorIds.IndexOf(hero);
        SceneObject? card = null;
        // While the card cannot be had, ScrollOn turns the wheel by one step and returns false, so
        // the wait goes on and tries again.
        Hand.Until(() => list.itemContent.TryGetItem(index, out card) || ScrollOn(), "the list lacks a hero");
        return Hand.Open<InstructorDetailContent>(card!);

        bool ScrollOn()
        {
            Pointer.Move(Screen.Size / 2);
            // A hero before the first card on show needs a scroll towards the start, any other one
            // towards the end.
            Pointer.Scroll(new Vector2(0, index < list.itemContent.CurrentShowBeginIndex ? 1 : -1));
            return false;
        }
    }

    private void Promote(int hero)
    {
        int rank = Base.ManagerDatas[hero].rank;
        var card = OpenCard(hero);
        Hand.Click(card.btnRank);
        Hand.Click(card.instructorUpgradeRankContent.btnUpgrade, () => Base.ManagerDatas[hero].rank > rank);
    }

    private void Exchange(int hero)
    {
        var card = OpenCard(hero);
        Hand.Click(card.btnRank);
        var exchange = Hand.Open<Popup_InstructorChipExchange>(card.instructorUpgradeRankContent.btnExchangeChip);
        // The slider moves one step per click, and waiting for the count keeps a click from being
        // lost. With 3 chips missing and the slider at 1, two clicks follow. Exchangeable has
        // checked that enough universal chips are held.
        while (exchange.countSlider.current < ChipsMissing(hero))
        {
            int count = exchange.countSlider.current;
            Hand.Click(exchange.countSlider.btnAdd, () => exchange.countSlider.current > count);
        }

        Hand.Click(exchange.btnFunc, () => ChipsMissing(hero) <= 0);
    }

    /// <summary>Buys one level in the window and the others by the rules, counted as the window counts them.</summary>
    private void Train()
    {
        // Hero and level are noted before the purchase, because Trainee is worked out anew on each
        // read and may name somebody else once coins are spent.
        int hero = Trainee, level = GetLevel(hero);
        Hand.Click(OpenCard(hero).upgradeBtn, () => GetLevel(hero) > level);
        // Each level changes prices and coins, so the next hero is chosen afresh; the loop ends at
        // 0 or when an upgrade is refused.
        while (Trainee is > 0 and var next && Upgrade(Base, next))
            GameApp.SendCommand(new Command_task_addValue { type = E_countType.updateInstructorTimes, value = 1 });
    }
}
