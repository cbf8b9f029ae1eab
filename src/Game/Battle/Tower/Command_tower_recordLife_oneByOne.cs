using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Tower;

/// <summary>Stores one unit's life, as long as a tower battle has not been left.</summary>
public sealed class Command_tower_recordLife_oneByOne : Command
{
    public int instructorId;
    public int index;
    public float lifeProgress;
    public bool isEnemy;

    protected override void OnExecute()
    {
        if (GameApp.GetModel<BattleModel>() is { IsTower: true, Battle.IsOver: false })
            TowerLife.Set(isEnemy, instructorId, index, lifeProgress);
    }
}
