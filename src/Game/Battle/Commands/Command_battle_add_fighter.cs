using Kelvory.Game.Battle.Fighters;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Battle.Commands;

/// <summary>Makes a unit known to the rules, so that it can be a target.</summary>
public sealed class Command_battle_add_fighter : Command
{
    public required Fighter_data data;

    protected override void OnExecute() => GameApp.GetSystem<FightSystem>().AddFighter(data);
}
