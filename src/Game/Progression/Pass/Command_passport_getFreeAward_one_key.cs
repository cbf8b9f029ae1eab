using Kelvory.Game.Progression.Pass.Windows;

namespace Kelvory.Game.Progression.Pass;

/// <summary>Claims every free reward of the battle pass up to the level reached.</summary>
public sealed class Command_passport_getFreeAward_one_key : Command
{
    protected override void OnExecute() => BattlePass.ClaimAll(Passport_line.flag_free);
}
