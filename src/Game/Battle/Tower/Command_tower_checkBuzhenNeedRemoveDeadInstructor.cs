using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Tower;

/// <summary>Takes the heroes who have fallen in the tower out of its formation.</summary>
public sealed class Command_tower_checkBuzhenNeedRemoveDeadInstructor : Command
{
    protected override void OnExecute()
    {
        var formation = GameApp.GetModel<SaveModel>().tower_battle_drag_pos;
        for (int slot = 0; slot < formation.Count; slot++)
        {
            if (TowerLife.Get(isEnemy: false, formation[slot], TowerLife.Hero) <= 0)
                formation[slot] = FightSystem.EmptySlot;
        }
    }
}
