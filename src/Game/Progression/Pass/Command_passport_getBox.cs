using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Progression.Pass;

/// <summary>Counts one box of the battle pass as opened.</summary>
public sealed class Command_passport_getBox : Command
{
    protected override void OnExecute() => GameApp.GetModel<SaveModel>().passport_box_getNum++;
}
