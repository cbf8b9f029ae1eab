using Kelvory.Game.Persistence.Cells;

namespace Kelvory.Game.Persistence.Cloud;

/// <summary>For developers: throws the game away, so that the next start is a first one.</summary>
public sealed class Command_net_clearSaveData : Command
{
    static Command_net_clearSaveData() => Loop.Restarted += static () => s_happen = false;

    /// <summary>From here on nothing of this run is stored or uploaded.</summary>
    public static bool s_happen { get; private set; }

    protected override void OnExecute()
    {
        s_happen = true;
        // This machine's copy must be deleted too: as the newer one, it would be played again.
        SaveDataBase.SaveHandler.Store.Delete();
        SaveDataBase.SaveHandler.LeaveDisk();
        CloudSave.ClearCopy().Forget();
    }
}
