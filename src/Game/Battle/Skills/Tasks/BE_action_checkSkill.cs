using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Battle.Skills.Casting;

namespace Kelvory.Game.Battle.Skills.Tasks;

/// <summary>Starts the cast of a close skill.</summary>
public sealed class BE_action_checkSkill : StartCastTask
{
    protected override Task _onSkillRun(Fighter_control caster, BattleSkillScriptObject skill) =>
        new CloseCast(caster, skill).Run();
}
