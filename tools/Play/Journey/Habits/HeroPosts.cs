using Kelvory.Game.Areas.Panels;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Managers.Windows;
using Kelvory.Game.Rewards.Features;
using Kelvory.Play.Journey.Hands;
using static Kelvory.Game.Managers.InstructorUtil;

namespace Kelvory.Play.Journey.Habits;

/// <summary>Puts the hero with the highest bonus of each line in charge of its richest camp, and so on down.</summary>
internal sealed class HeroPosts : Habit
{
    private bool hasRearranged;

    protected override double Pause => 20;

    /// <summary>Free camps are filled at once; all posts are thought over once a visit.</summary>
    protected override bool IsDue => IsOpen(E_unlock.训练营_分配经理) && (TryGetCanPlan(out _, out _) || !hasRearranged);

    public override void BeginVisit()
    {
        base.BeginVisit();
        hasRearranged = false;
    }

    protected override void Follow()
    {
        if (TryGetCanPlan(out int free, out _))
        {
            var plan = Hand.Open<InstructorPlanContent>(Hand.Open<MachineAreaContent>(free).instructorContent);
            plan.canSelects.TryGetItem(0, out var first);
            Hand.Click(first!.Get<InstructorPlanItem>()!.btnFunc, () => AreaHasPlan(free, out _));
            return;
        }

        hasRearranged = true;
        foreach (var line in Lines)
        {
            var camps = TrainingUtil.GetUnlockedTraining(line)
                .OrderByDescending(camp => TrainingUtil.GetMachineIncome_PerMin(Base, camp, calc_boost: false));
            var heroes = AllUnlocked(line).OrderByDescending(hero => GetEffectValue(Base, hero, AreaEffect));
            foreach (var (camp, hero) in camps.Zip(heroes).ToList())
            {
                if (!AreaHasPlan(camp, out int present) || present != hero)
                    Assign(hero, camp);
            }
        }
    }
}
