using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Cloud;

/// <summary>
/// Records that the player's state has changed; the next save writes it. What must not wait for that, such as something
/// paid for, goes through <see cref="CloudSave.SaveAndUpload"/>.
/// </summary>
public sealed class Command_save : Command
{
    public const string saveKey = SaveModel.Key;

    protected override void OnExecute() => GameApp.GetModel<SaveModel>().RequestSave();
}
