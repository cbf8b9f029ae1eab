using Kelvory.Game.Battle.Behaviours;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Skills.Tasks;

/// <summary>Succeeds if the skill is cast where the unit stands, and fails if he must walk into range first.</summary>
public sealed class BE_action_checkSkillNeedMove : FighterCondition
{
    public override bool Holds =>
        GameApp.GetSystem<FightSystem>().GetSkillById(Unit.data!.skillId) is { 近战无需距离: true };
}
