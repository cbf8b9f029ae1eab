using Kelvory.Game.Persistence.Loading;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Cloud;

/// <summary>Downloads the game and loads the model from it, for <see cref="Command_load"/>.</summary>
public sealed class Command_net_getSaveData : Command
{
    protected override void OnExecute() => Run().Forget();

    private static async Task Run()
    {
        await CloudSave.Download();
        GameApp.GetModel<SaveModel>().Load();
        Command_load.s_loadEnd = true;
    }
}
