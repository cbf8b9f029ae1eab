/*
 * Two debugging actions for battles: one overwrites BattleView's static enemy string with the map
 * of the first stage entry, the other toggles a grid in the effect layer.
 */
using System.ComponentModel;
using Kelvory.Game.Battle.Skills.Shows;
using Kelvory.Game.Config;
using Kelvory.Game.Shell.Debugging;

namespace Kelvory.Game.Battle;

/// <summary>Aids for those who work on battles.</summary>
public sealed class BattleDebugEntries : IDebugEntries
{
    [Description("Every battle has the enemies of stage 1")]
    public void Cheat_battle_lockTo_level1() => BattleView.debug_enemyStr = TableManager.It.table.MapStageData[0].Map;

    [Description("Shows or hides a grid of metres on the battlefield")]
    public void debug_draw_lines()
    {
        var layer = UIManager.It.GetBattleLayerRoot(UIManager.BattleLayer.effect);
        // The pattern matches a list of exactly one grid; with none found, a new one is added.
        if (layer.AllBelow<Skill_draw_lines>() is [var grid])
            grid.Object.Destroy();
        else
            new SceneObject("grid", layer) { Position = BattleModel.FieldCentre }.Add<Skill_draw_lines>();
    }
}
