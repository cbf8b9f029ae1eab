/*
 * Wanted picks an offer and Hurried an area whose wait can be cut short; IsDue and Follow both
 * read them afresh, so nothing is remembered between turns. A hurried area goes before a purchase.
 * Both Buy and Hurry use the window and its buttons the first time, and call the rules directly
 * afterwards, which IsFirstTime decides.
 */
using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Progression.Tasks;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui.Buttons;
using Kelvory.Play.Journey.Hands;
using static Kelvory.Play.Playing.Buyer;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Buys the base's cheapest step, or one that a task asks for, and ends waits with time cards.</summary>
internal sealed class Building : Habit
{
    /// <summary>For what a task asks, the player saves up to so many times the price of the cheapest step.</summary>
    private const int TaskFactor = 3;

    /// <summary>
    /// Without a pause, every call of WantsTurn looks again, so a step is bought as soon as the
    /// coins suffice.
    /// </summary>
    protected override double Pause => 0;

    protected override bool IsDue => Wanted?.Price <= Base.Coin.Value || Hurried != 0;

    /// <summary>
    /// Dividing the price only changes the ranking. If the cheapest step costs 100, one asked for
    /// at 290 counts as about 97 and wins, while at 310 it counts as about 103 and loses. IsDue
    /// compares the full price, so the player saves for the 290 and leaves the cheaper step alone.
    /// </summary>
    private static Offer? Wanted => Offers().MinBy(offer => offer.Price / (IsAskedFor(offer) ? TaskFactor : 1));

    /// <summary>An area under construction whose remaining time the cards cover.</summary>
    private static int Hurried => !IsOpen(E_unlock.跳过券和广告跳过) ? 0 : Base.RankDatas.Value.Keys.FirstOrDefault(area =>
        TrainingUtil.GetRemainingTime(Base, area) is > 60 and var left
        && TrainingUtil.GetTimeCardPrice(left) <= Held(Const.TimeCardID));

    protected override void Follow()
    {
        // Hurried is 0 when no area qualifies.
        if (Hurried is > 0 and var area)
            Hurry(area);
        else
            Buy(Wanted!);
    }

    /// <summary>
    /// A task that can already be claimed asks for nothing more. Tasks to build or rank up an area
    /// accept any step there, the others only the kind that they count.
    /// </summary>
    private static bool IsAskedFor(Offer offer) => ShownTasks.Any(task => task.TargetParameter == offer.Area
        && !GameApp.GetSystem<TaskSystem>().CanClaim(task) && (E_taskTemplate)task.TargetType switch
        {
            E_taskTemplate.CampIncome or E_taskTemplate.OfficeIncome => offer.Kind == Step.Income,
            E_taskTemplate.CampSpeed or E_taskTemplate.OfficeCrowd => offer.Kind == Step.Speed,
            E_taskTemplate.CampSlots => offer.Kind == Step.Slot,
            E_taskTemplate.BuildArea or E_taskTemplate.AreaRank => true,
            _ => false,
        });

    /// <summary>
    /// The last arm takes whatever the arms above leave, income above all, so a new kind of step
    /// needs its own arm before it.
    /// </summary>
    private static FuncButton ButtonFor(Offer offer, RankedAreaContent panel) => (offer.Kind, panel) switch
    {
        (Step.Unlock, MachineAreaContent camp) => camp.unlockContent.btnUpgrade,
        (Step.Speed, MachineAreaContent camp) => camp.speedContent.btnFuncUpgrade,
        (Step.Slot, MachineAreaContent camp) => camp.slotContent.btnFuncUpgrade,
        (Step.Speed, AreaRecruitContent office) => office.capacityContent.btnFuncUpgrade,
        (Step.Rank, _) => panel.rankContent.btnUpgrade,
        _ => panel.incomeContent.btnFuncUpgrade,
    };

    /// <summary>
    /// The deed names kind, area and era, so each new era has the same purchases made by hand once
    /// more. The click has succeeded when the offer is no longer among the offers.
    /// </summary>
    private void Buy(Offer offer)
    {
        if (IsFirstTime($"{offer.Kind} of {offer.Area} in era {Standing.Era}"))
            Hand.Click(ButtonFor(offer, Hand.Open<RankedAreaContent>(offer.Area)), () => !Offers().Contains(offer));
        else
            offer.Buy();
    }

    /// <summary>
    /// The deed names no area, so one use by hand counts for all areas.
    /// </summary>
    private void Hurry(int area)
    {
        if (!IsFirstTime("use time cards"))
        {
            TrainingUtil.JumpRankBuildTimeByTimeCard(Base, area);
            return;
        }

        var countdown = Hand.Open<RankedAreaContent>(area).rankContent.progressContent;
        // Done when this area no longer qualifies, for example because a minute or less remains.
        Hand.Click(countdown.btnTimeCardJump, () => Hurried != area);
    }
}
