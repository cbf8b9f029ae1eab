using Kelvory.Game.Battle;

namespace Kelvory.Game.BaseMap.Orders.Voyage;

/// <summary>Cancels the boat show: the ship lies at the pier again, empty.</summary>
public sealed class Command_show_boat_soonBack : Command
{
    protected override void OnExecute() => BattleIdlePlay.It?.BoatBack();
}
