namespace Kelvory.Game.Persistence.Cloud;

/// <summary>Saves the game and sends it to the backend, without waiting for the answer.</summary>
public sealed class Command_net_setSaveData : Command
{
    protected override void OnExecute() => CloudSave.SaveAndUpload().Forget();
}
