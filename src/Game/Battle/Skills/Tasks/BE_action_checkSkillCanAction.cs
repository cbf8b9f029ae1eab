using Kelvory.Engine.Behaviour;
using Kelvory.Game.Battle.Behaviours;

namespace Kelvory.Game.Battle.Skills.Tasks;

/// <summary>Asks for leave to cast. An enemy has it at once; the player's heroes wait for the skill lock.</summary>
public sealed class BE_action_checkSkillCanAction : FighterTask
{
    protected override Outcome OnTick()
    {
        if (myData.isEnemy)
            return Rules.CheckSkillHappenWithoutLock(Unit) ? Outcome.Success : Outcome.Failure;
        if (!Rules.CheckSkillHappen(Unit))
            return Outcome.Running;
        EventManager.instance.Raise(new BattleView.Event_flushShootTimeMask());
        return Outcome.Success;
    }
}
