/*
 * Supplies StartCastTask with a RangedCast, whose task is not awaited, so the tree moves on at
 * once.
 */
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills.Casting;

namespace Kelvory.Game.Battle.Skills.Tasks;

/// <summary>Starts the cast of a ranged skill.</summary>
public sealed class BE_action_checkSkill_long : StartCastTask
{
    protected override Task _onSkillRun(Fighter_control caster, BattleSkillScriptObject skill) =>
        new RangedCast(caster, skill).Run();
}
