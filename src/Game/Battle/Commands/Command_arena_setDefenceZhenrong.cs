/*
 * Sends a battle with only a type and a background. Command_battle_start accepts missing enemies
 * for this type alone, so the type must stay set.
 */
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Opens the formation stage for the player's arena defence.</summary>
public sealed class Command_arena_setDefenceZhenrong : Command
{
    protected override void OnExecute() => GameApp.SendCommand(new Command_battle_start
    {
        data = new Battle_map_data
        {
            type = Battle_map_data.E_battleMapType.arena_setDefenceZhenrong,
            bgId = Battle_map_data.ArenaBackground,
        },
    });
}
