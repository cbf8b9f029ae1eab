using Kelvory.Game.Progression.Pass.Windows;

namespace Kelvory.Game.Progression.Pass;

/// <summary>Claims every gold reward of the battle pass up to the level reached, if the gold pass is owned.</summary>
public sealed class Command_passport_getGoldAward_one_key : Command
{
    protected override void OnExecute() => BattlePass.ClaimAll(Passport_line.flag_gold);
}
