using Kelvory.Game.Battle.Rules;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Whether the rules call for the unit's skill. A normal attack that has begun is finished first.</summary>
public sealed class SkillIsDue : FighterCondition
{
    // The event may be left over from the wait before the last cast, so the queue is asked as well.
    public override bool Holds => Tree.Remembers(SkillQueue.SkillFire) && !Unit.IsSwinging
        && GameApp.GetSystem<FightSystem>().IsWaitingForSkill(Unit);

    protected override void OnEnd() => Tree.Take(SkillQueue.SkillFire);
}
