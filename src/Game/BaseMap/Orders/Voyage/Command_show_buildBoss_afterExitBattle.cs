using Kelvory.Game.Battle;

namespace Kelvory.Game.BaseMap.Orders.Voyage;

/// <summary>Brings the boat show's boss back for soldiers who find nobody to fight.</summary>
public sealed class Command_show_buildBoss_afterExitBattle : Command
{
    protected override void OnExecute() => BattleIdlePlay.It?.RenewBoss();
}
