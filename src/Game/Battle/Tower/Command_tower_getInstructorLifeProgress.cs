using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Tower;

/// <summary>The share of life that a hero has left in the tower; 1 during a battle of another kind.</summary>
public sealed class Command_tower_getInstructorLifeProgress : Command<float>
{
    public int instructorId;

    protected override float OnExecute() =>
        GameApp.GetModel<BattleModel>() is { currentBattleMapData: not null, IsTower: false, Battle.IsOver: false }
            ? 1
            : TowerLife.Get(isEnemy: false, instructorId, TowerLife.Hero);
}
