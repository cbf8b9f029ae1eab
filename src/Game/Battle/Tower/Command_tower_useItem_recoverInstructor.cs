using Kelvory.Game.BattleModes.Tower;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Tower;

/// <summary>Heals the hero who is selected in the tower's list, and his soldiers.</summary>
public sealed class Command_tower_useItem_recoverInstructor : Command
{
    protected override void OnExecute()
    {
        int selected = GameApp.GetModel<BattleModel>().tower_select_heroId;
        if (selected == -1)
            Log.Info("先选择一个经理");
        else
            TowerLife.Restore(selected);
        GameApp.SendEvent<PB_tower_hero.Event_flushSelectHero>();
    }
}
