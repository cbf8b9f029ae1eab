using Kelvory.Game.Areas;
using Kelvory.Game.Battle;

namespace Kelvory.Game.BaseMap.Orders.Voyage;

/// <summary>Gives a delivered soldier his seat on the ship.</summary>
public sealed class Command_soldier_onBoat : Command
{
    public SoldierType soldierType;

    protected override void OnExecute() => BattleIdlePlay.It?.SetPersonOnBoat(soldierType);
}
