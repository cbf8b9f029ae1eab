using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Asks for the battle of a stronghold. Strongholds have no enemies yet, so the start refuses it.</summary>
public sealed class Command_battle_enterCaseBattle : Command
{
    public required Map_WorldBuffData map;

    protected override void OnExecute()
    {
        Log.Info("据点没有配经理技能啊啊啊啊");
        var data = new Battle_map_data
        {
            type = Battle_map_data.E_battleMapType.judian,
            id = map.ID,
            levelDes = LanguageConfig.Get(map.NameKey),
            bgId = map.Picture,
            power = map.Power,
            enemySkillLevel = 1,
            atkRate = map.ATKRate,
            hpRate = map.HPRate,
        };
        GameApp.SendCommand(new Command_battle_start { data = data });
    }
}
