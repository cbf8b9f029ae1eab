using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Tower;

/// <summary>The life with which a unit starts: what is stored for it in a tower battle, else its full life.</summary>
public sealed class Command_tower_checkRecoverLife : Command<int>
{
    public int instructorId;
    public int index;
    public int maxlife;
    public bool isEnemy;

    protected override int OnExecute() => GameApp.GetModel<BattleModel>().IsTower
        ? (int)((double)TowerLife.Get(isEnemy, instructorId, index) * maxlife)
        : maxlife;
}
