using Kelvory.Game.Battle;

namespace Kelvory.Game.BaseMap.Orders.Voyage;

/// <summary>Takes the chest off the ship.</summary>
public sealed class Command_show_get_box : Command
{
    protected override void OnExecute() => BattleIdlePlay.It?.BoxGet();
}
