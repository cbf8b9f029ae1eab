using System.ComponentModel;
using Kelvory.Game.Battle.Tower;
using Kelvory.Game.BattleModes.Arena;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.BattleModes.Challenges;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.BattleModes;

/// <summary>Debug entries of the battle modes. They also open the modes that no button of the game leads to.</summary>
public sealed class BattleModeDebugEntries : IDebugEntries
{
    [Description("Arena: end the league and draw a new one")]
    public void Cheat_reset_arena() => GameApp.GetSystem<ArenaSystem>().debug_clearArenaData();

    [Description("Open the tower")]
    public void OpenTower() => GameApp.SendCommand(new Command_tower_openView());

    [Description("Open the second challenge dungeon")]
    public void OpenSecondChallenge()
    {
        GameApp.GetSystem<ChallegeSystem>().InitSaveData(ChallegeSystem.ChallegeType.Type2);
        UIManager.It.Open<ChallegeContent>()?.SetData(ChallegeSystem.ChallegeType.Type2);
    }

    /// <summary>The table has no strongholds, so this one is made up.</summary>
    [Description("Show a stronghold in the first chapter")]
    public void ShowStronghold() => Battle_map_select.Enter(1)?.strongholds.Show(
    [
        new Map_WorldBuffData
        {
            NameKey = "大陆2",
            Icon = "castle",
            Coordinates = "580,860",
            UnlockCondition = 4,
            Power = 2000,
            BuffType = TableManager.It.table.EffectData[0].Key,
            BuffValue = .05f,
        },
    ]);
}
