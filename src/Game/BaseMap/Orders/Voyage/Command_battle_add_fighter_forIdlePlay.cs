using Kelvory.Game.Battle;
using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Shell;

namespace Kelvory.Game.BaseMap.Orders.Voyage;

/// <summary>Registers a new unit of the boat show as a target for the others, and removes the fallen.</summary>
public sealed class Command_battle_add_fighter_forIdlePlay : Command
{
    public required Fighter_data data;

    protected override void OnExecute()
    {
        var rules = GameApp.GetSystem<FightSystem>();
        rules.fighters_forIdlePlay.RemoveAll(static unit => unit.isDead);
        rules.AddIdlePlayFighter(data);
    }
}
