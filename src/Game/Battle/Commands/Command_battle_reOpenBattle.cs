/*
 * Repeats a battle from the row kept in its map data, by sending the command that first entered
 * it. With neither row, or no battle data, nothing happens.
 */
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Enters the last campaign stage or challenge level again. Other battles cannot be repeated.</summary>
public sealed class Command_battle_reOpenBattle : Command
{
    protected override void OnExecute()
    {
        switch (GameApp.GetModel<BattleModel>().currentBattleMapData)
        {
            case { tempMapStageData: { } stage }:
                GameApp.SendCommand(new Command_battle_enterBattle { map = stage });
                break;
            case { tempChallegeData: { } level, type: var type }:
                // Reverses the mapping in Command_Challege_enterBattle, so the two must change
                // together.
                int dungeon = type == E_battleMapType.challege_1 ? 1 : 2;
                GameApp.SendCommand(new Command_Challege_enterBattle { map = level, challegeType = dungeon });
                break;
        }
    }
}
