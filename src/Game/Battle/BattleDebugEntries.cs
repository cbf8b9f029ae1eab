using System.ComponentModel;
using Kelvory.Game.Config;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.Battle;

/// <summary>Makes battles easy, to get through them quickly.</summary>
public sealed class BattleDebugEntries : IDebugEntries
{
    [Description("Every battle has the enemies of stage 1")]
    public void Cheat_battle_lockTo_level1() => BattleView.debug_enemyStr = TableManager.It.table.MapStageData[0].Map;
}
