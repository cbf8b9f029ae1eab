using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Pass;

/// <summary>Gives the player the gold pass of the running season.</summary>
public sealed class Command_passport_buy : Command
{
    protected override void OnExecute() => GameApp.GetModel<SaveModel>().passport_buy_gold = true;
}
