/*
 * Packs a tower floor's row into a Battle_map_data of type tower and hands it to
 * Command_battle_start, with the row itself attached as tempTowerData.
 */
using Kelvory.Game.Battle.Commands;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Tower;

/// <summary>Enters the battle of a tower floor.</summary>
public sealed class Command_tower_enterBattle : Command
{
    /// <summary>
    /// The sender must set this when creating the command, since OnExecute reads it without a check
    /// for null.
    /// </summary>
    public required TowerData map;

    protected override void OnExecute() => GameApp.SendCommand(new Command_battle_start
    {
        data = new Battle_map_data
        {
            type = Battle_map_data.E_battleMapType.tower,
            id = map.Lv,
            levelDes = "TOWER",
            bgId = map.UIPreview,
            power = map.Power,
            buzhen = GameApp.GetSystem<FightSystem>().translateBuzhen(map.Enemys, map.EnemySkillLevel),
            enemySkillLevel = map.EnemySkillLevel,
            atkRate = 1,
            hpRate = 1,
            enemyCir = map.EnemyCir,
            tempTowerData = map,
        },
    });
}
