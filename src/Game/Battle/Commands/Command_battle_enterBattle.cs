/*
 * Translates a campaign row into Battle_map_data, with the rules building the level text and the
 * enemy formation, and sends it to Command_battle_start.
 */
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Enters the battle of a campaign stage.</summary>
public sealed class Command_battle_enterBattle : Command
{
    public required MapStageData map;

    protected override void OnExecute()
    {
        var rules = GameApp.GetSystem<FightSystem>();
        // The row is kept in tempMapStageData as well as being copied field by field:
        // Command_battle_reOpenBattle recognises a campaign battle by it and repeats the stage
        // from it.
        var data = new Battle_map_data
        {
            type = Battle_map_data.E_battleMapType.guanqia,
            id = map.ID,
            levelDes = rules.translateLevelDes(map.ID),
            bgId = map.Picture,
            power = map.Power,
            buzhen = rules.translateBuzhen(map.Map, map.EnemySkillLevel),
            enemySkillLevel = map.EnemySkillLevel,
            atkRate = map.ATKRate,
            hpRate = map.HPRate,
            enemyCir = map.EnemyCir,
            tempMapStageData = map,
        };
        GameApp.SendCommand(new Command_battle_start { data = data });
    }
}
