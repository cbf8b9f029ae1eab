using Kelvory.Game.Battle.Behaviours;
using Kelvory.Game.Battle.Fighters;

namespace Kelvory.Game.Battle.Skills.Tasks;

/// <summary>Starts the cast of a unit's skill, and with it the next charge. It does not wait for the cast.</summary>
public abstract class StartCastTask : FighterTask
{
    protected abstract Task _onSkillRun(Fighter_control caster, BattleSkillScriptObject skill);

    protected override void OnStart()
    {
        // A tap on the hero's head has shown the icon already.
        if (!myData.isEnemy && !myData.hand_use_skill)
        {
            EventManager.instance.Raise(
                new BattleView.Event_battle_show_skill_fire_icon { skillId = myData.skillId, pos = Object.Position });
        }

        (myData.hand_use_skill, myData.skillTime, myData.skillTotalTime) = (false, 0, myData.skillCdTime);
        if (Rules.GetSkillById(myData.skillId) is { } skill)
        {
            myData.skillStatus = Fighter_data.E_skillStatus.running;
            _onSkillRun(Unit, skill).Forget();
        }
        else
        {
            Rules.ReleaseShootTime(Unit);
        }
    }
}
