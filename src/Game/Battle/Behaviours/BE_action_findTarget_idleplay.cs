using Kelvory.Engine.Behaviour;
using Kelvory.Game.BaseMap.Orders.Voyage;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Behaviours;

/// <summary>Finds a target in the boat show. A soldier who finds none asks the show for a new enemy.</summary>
public sealed class BE_action_findTarget_idleplay : FighterTask
{
    protected override Outcome OnTick()
    {
        if (!myData.HasOpponent)
            myData.attackTarget = Rules.GetAttackTarget_forIdlePlay(myData);
        if (myData.attackTarget == null)
        {
            if (!myData.isEnemy)
                GameApp.SendCommand(new Command_show_buildBoss_afterExitBattle());
            return Outcome.Failure;
        }

        Unit.FaceToTarget();
        return Outcome.Success;
    }
}
