using Kelvory.Game.Battle;

namespace Kelvory.Game.BaseMap.Commands;

/// <summary>Ends the fight that the order's boat shows.</summary>
public sealed class Command_show_clearAll : Command
{
    protected override void OnExecute() => EventManager.instance.Raise(new BattleIdlePlay.Event_battle_end_all_die());
}
