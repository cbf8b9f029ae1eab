/*
 * Chooses the way out of an unfinished battle by its type. A campaign battle returns to the map of
 * the last chapter, while the others exit to the factory.
 */
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.BattleModes.Campaign;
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
                Battle_map_select.Enter(Battle_map_select.LastChapter);
                break;
            case E_battleMapType.arena_fight:
                // Leaving an arena fight early is reported as a defeat, through the same call as a
                // fight that was lost.
                GameApp.GetSystem<ArenaSystem>().Fight_back(isWin: false);
                GameControl.It.ExitBattle_enterFactory(hasResult: true);
                break;
            // Takes in challenges and the tower, which are told of no result, and also a null
            // type.
            default:
                GameControl.It.ExitBattle_enterFactory();
                break;
        }
    }
}
