using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Tower;

/// <summary>In a tower battle, lets every unit store its life.</summary>
public sealed class Command_tower_recordLife : Command
{
    protected override void OnExecute()
    {
        if (GameApp.GetModel<BattleModel>().IsTower)
            GameApp.SendEvent<Fighter_control.Event_tower_recordLife>();
    }
}
