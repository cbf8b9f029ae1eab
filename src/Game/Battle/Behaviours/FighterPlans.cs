using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills.Tasks;
using Kelvory.Game.Config;
using static Kelvory.Engine.Behaviour.Tasks;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>The behaviour trees of all fighters: "jinzhan" is melee, "yuancheng" ranged, "small" a soldier.</summary>
public static class FighterPlans
{
    /// <summary>The row of BattleAttackData for a blow that hits one target.</summary>
    public const int PlainMelee = 1010;

    private const float SecondsBetweenShowShots = 1.2f;

    public static BehaviourPlan fight_jinzhan { get; } = new(() => Hero(ranged: false));

    public static BehaviourPlan fight_yuancheng { get; } = new(() => Hero(ranged: true));

    public static BehaviourPlan fight_jinzhan_small { get; } = new(() => Soldier(ranged: false));

    public static BehaviourPlan fight_yuancheng_small { get; } = new(() => Soldier(ranged: true));

    public static BehaviourPlan _jinzhan_idleplay { get; } = new(() => InOrder(
        new BE_action_findTarget_idleplay(), new BE_action_MoveTowards(), Attack(ranged: false)));

    public static BehaviourPlan _yuancheng_idleplay { get; } = new(() => InOrder(
        new BE_action_findTarget_idleplay(), new BE_action_MoveTowards(), new BE_action_Long_attack_idleplay(),
        Pause(SecondsBetweenShowShots)));

    /// <summary>The plan for a unit in a battle or in the boat show; null if its attack is of no known type.</summary>
    public static BehaviourPlan? For(Fighter_data unit)
    {
        if (!TableManager.It.table.BattleAttackDataByID.ContainsKey(unit.attackId))
        {
            Log.Error($"【错误】{unit.monsterId}出现了技能表中不存在的战斗技能{unit.attackId}，强制设为近战");
            unit.attackId = PlainMelee;
        }

        if (unit.isIdle)
            return unit.IsRanged ? _yuancheng_idleplay : _jinzhan_idleplay;
        if (unit.IsRanged)
            return unit.isHero ? fight_yuancheng : fight_yuancheng_small;
        if (unit.Attack.Type == Fighter_data.MeleeAttack)
            return unit.isHero ? fight_jinzhan : fight_jinzhan_small;
        Log.Error($"有经理没有设置行为  {unit.attackId}");
        return null;
    }

    private static BehaviourTask Hero(bool ranged) =>
        FirstOf(Rest(), Stunned(), When(new SkillIsDue(), SkillBranch.Create(ranged)), Fight(ranged));

    private static BehaviourTask Soldier(bool ranged) => FirstOf(Rest(), Stunned(), Fight(ranged));

    private static BehaviourTask Rest() => When(new BE_conditional_battle_end(), new BE_action_Attack_end());

    private static BehaviourTask Stunned() => When(new BE_conditional_beFaint(), new BE_action_wait_faint_end());

    private static BehaviourTask Fight(bool ranged) =>
        InOrder(new BE_action_findTarget(), new BE_action_MoveTowards(), Attack(ranged));

    // A blow that finds its target dead still costs its interval.
    private static BehaviourTask Attack(bool ranged) => ranged
        ? InOrder(new BE_action_Long_attack(), Pause(Swing.Cooldown))
        : InOrder(
            new BE_action_Attack(),
            FirstOf(new BE_action_Attack_dam(), new BE_action_Attack_end()),
            Pause(Swing.Cooldown));
}
