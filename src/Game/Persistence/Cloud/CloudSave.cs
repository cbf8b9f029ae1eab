using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Cloud;

/// <summary>
/// Mirrors the save document to the backend. At the start the two copies are compared and the one that is newer is
/// played; only a run that has seen the backend's copy may overwrite it.
/// </summary>
public static partial class CloudSave
{
    /// <summary>After this many failed downloads the player is told, and retries become less frequent.</summary>
    public const int PatientTries = 3;

    private const int LongestPause = 10;

    private static TaskCompletionSource? playLocally;

    static CloudSave() => Loop.Restarted += Clear;

    /// <summary>While true, this run's document is not loaded yet and no cell may be read.</summary>
    public static bool IsDownloading => playLocally != null;

    /// <summary>Whether <see cref="PlayLocally"/> has a game to offer.</summary>
    public static bool HasLocalCopy { get; private set; }

    private static DocumentStore Store => SaveDataBase.SaveHandler.Store;

    /// <summary>Loads this run's document. It retries until the backend gives a valid answer.</summary>
    /// <param name="onStalled">Called once when that takes long: time to offer the local copy.</param>
    public static async Task Download(Action? onStalled = null)
    {
        playLocally = new TaskCompletionSource();
        var chosen = playLocally.Task;
        for (int failures = 1; !await TryDownload(chosen) && !chosen.IsCompleted; failures++)
        {
            if (failures == PatientTries)
                Failures.Raise(onStalled);
            double next = Clocks.RealNow + Math.Clamp(failures - PatientTries + 1, 1, LongestPause);
            await Wait.Until(() => chosen.IsCompleted || Clocks.RealNow >= next);
            if (chosen.IsCompleted)
                break;
        }

        playLocally = null;
    }

    /// <summary>Ends the download and keeps this machine's copy. Nothing is uploaded in this run.</summary>
    public static void PlayLocally()
    {
        if (HasLocalCopy)
            playLocally?.TrySetResult();
    }

    private static async Task<bool> TryDownload(Task cancelled)
    {
        try
        {
            HasLocalCopy = Store.HasFile || Store.Document.Has(SaveModel.Key);
            if (SaveMgr.IsOfNewerVersion(Store.Document))
                return true;
            if (Settings.GetBool("save.localOnly"))
            {
                Log.Info("注意，是本地存档模式");
                return true;
            }

            string uid = SDK_Channel.It.uid;
            var request = HttpHelper.Get(
                $"{Endpoints.OfBackend(Endpoints.GetGameData)}?channel_uid={Uri.EscapeDataString(uid)}");
            if (await Task.WhenAny(request, cancelled) == cancelled)
                return false;
            var reply = await request;
            if (!reply.IsSuccess)
            {
                Log.Warning($"读取存档失败:{reply}");
                return false;
            }

            new CopyChoice(Fingerprint.Of(uid)).Make(reply);
            if (!SaveMgr.IsOfNewerVersion(Store.Document))
                s_saveUid = uid;
            return true;
        }
        catch (Exception fault)
        {
            // A file that cannot be opened just now is no reason to begin a new game.
            Log.Warning($"读取存档失败:{fault}");
            return false;
        }
    }

    private static void Clear()
    {
        playLocally = null;
        HasLocalCopy = uploadWanted = false;
        s_saveUid = null;
        uploading = Task.CompletedTask;
    }
}
