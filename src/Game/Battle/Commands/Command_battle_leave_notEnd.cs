using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Takes the player back from a battle that he has left before its end.</summary>
public sealed class Command_battle_leave_notEnd : Command
{
    protected override void OnExecute()
    {
        var model = GameApp.GetModel<BattleModel>();
        switch (model.currentBattleMapData?.type)
        {
            case E_battleMapType.guanqia:
                model.autoNext = false;
                GameControl.It.ExitBattle_enterFactory();
                break;
            default:
                GameControl.It.ExitBattle_enterFactory();
                break;
        }
    }
}
