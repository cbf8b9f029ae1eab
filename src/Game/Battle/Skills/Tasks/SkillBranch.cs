using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Behaviours;
using static Kelvory.Engine.Behaviour.Tasks;

namespace Kelvory.Game.Battle.Skills.Tasks;

/// <summary>What a hero does when his skill waits to be cast.</summary>
public static class SkillBranch
{
    /// <summary>He walks up before he asks for the lock, because nobody can walk while the time is stopped.</summary>
    public static BehaviourTask Create(bool ranged) => InOrder(
        new BE_action_findTarget(),
        FirstOf(new BE_action_checkSkillNeedMove(), new BE_action_MoveTowards()),
        new BE_action_checkSkillCanAction(),
        ranged ? new BE_action_checkSkill_long() : new BE_action_checkSkill(),
        new BE_action_checkSkill_end(),
        new BE_action_clearTarget());
}
