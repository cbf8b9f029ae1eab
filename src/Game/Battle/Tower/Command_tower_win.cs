using Kelvory.Game.BattleModes.Tower;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Tower;

/// <summary>Moves on to the tower's next floor, whose enemies are unhurt.</summary>
public sealed class Command_tower_win : Command
{
    protected override void OnExecute()
    {
        var save = GameApp.GetModel<SaveModel>();
        save.tower_today_level++;
        save.towerLifeDictionary_enemy.Clear();
        save.RequestSave();
        GameApp.SendEvent<TowerView.Event_flushAfterBattle>();
    }
}
