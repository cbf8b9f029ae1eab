using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Behaviours;
using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Skills.Tasks;

/// <summary>Holds the tree until the cast lets the caster go.</summary>
public sealed class BE_action_checkSkill_end : FighterTask
{
    protected override Outcome OnTick() =>
        myData.skillStatus == Fighter_data.E_skillStatus.running ? Outcome.Running : Outcome.Success;
}
