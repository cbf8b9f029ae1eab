using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Cloud;

/// <summary>Uploads now. If the account has changed since the start, it ends the game instead.</summary>
public sealed class Command_save_forceSaveToNet : Command
{
    protected override void OnExecute()
    {
        if (CloudSave.HasAccountChanged)
            Application.Quit();
        else
            GameApp.SendCommand(new Command_net_setSaveData());
    }
}
