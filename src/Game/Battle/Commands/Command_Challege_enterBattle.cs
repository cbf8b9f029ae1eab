/*
 * Translates a challenge level into Battle_map_data and sends it to Command_battle_start. The row
 * itself travels along in tempChallegeData, because Command_battle_reOpenBattle needs it to enter
 * the same level again.
 */
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shell;
using static Kelvory.Game.Battle.Battle_map_data;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Enters the battle of a level of a challenge dungeon.</summary>
public sealed class Command_Challege_enterBattle : Command
{
    public required Active_ChallegeLevel map;

    /// <summary>Which dungeon: 1 or 2.</summary>
    public int challegeType;

    /// <summary>
    /// Only 1 selects challege_1; any other number, the default 0 included, selects challege_2.
    /// Both rates are fixed at 1 here, whereas a campaign stage takes them from its row.
    /// </summary>
    protected override void OnExecute() => GameApp.SendCommand(new Command_battle_start
    {
        data = new Battle_map_data
        {
            type = challegeType == 1 ? E_battleMapType.challege_1 : E_battleMapType.challege_2,
            id = map.Lv,
            levelDes = LanguageConfig.Format("关卡", map.Lv),
            bgId = map.UIPreview,
            power = map.Power,
            buzhen = GameApp.GetSystem<FightSystem>().translateBuzhen(map.Enemys, map.EnemySkillLevel),
            enemySkillLevel = map.EnemySkillLevel,
            atkRate = 1,
            hpRate = 1,
            enemyCir = map.EnemyCir,
            tempChallegeData = map,
        },
    });
}
