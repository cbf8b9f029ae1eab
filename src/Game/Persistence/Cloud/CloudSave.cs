using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Cloud;

/// <summary>
/// Mirrors the save document to the backend. At the start the two copies are compared and the one that is further on is
/// played; only a run that has seen the backend's copy may overwrite it.
/// </summary>
public static partial class CloudSave
{
    /// <summary>After so many failed downloads the player is told, and the tries grow rarer.</summary>
    public const int PatientTries = 3;

    private const int LongestPause = 10;

    /// <summary>A text up to this length holds no game.</summary>
    private const int LongestEmptyText = 30;

    private static TaskCompletionSource? playLocally;

    static CloudSave() => Loop.Restarted += Clear;

    /// <summary>While true, this run's document is not in place yet and no cell may be made.</summary>
    public static bool IsDownloading => playLocally != null;

    /// <summary>Whether <see cref="PlayLocally"/> has a game to offer.</summary>
    public static bool HasLocalCopy { get; private set; }

    private static DocumentStore Store => SaveDataBase.SaveHandler.Store;

    /// <summary>Puts this run's document in place. It tries until the backend has answered soundly.</summary>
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
            HasLocalCopy = Store.HasFile;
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

            var remote = ReadCopy(reply);
            if (remote != null && SaveMgr.IsOfNewerVersion(remote))
            {
                // In memory only, for the start to refuse: both copies stay as they are.
                SaveDataBase.SaveHandler.LeaveDisk();
                Store.Replace(remote);
                return true;
            }

            Reconcile(remote, Fingerprint.Of(uid));
            s_saveUid = uid;
            return true;
        }
        catch (Exception fault)
        {
            // Whatever was wrong with the copy, it is no reason to begin a new game.
            Log.Warning($"读取存档失败:{fault.Message}");
            return false;
        }
    }

    /// <returns>None when the backend has no game of this player.</returns>
    private static Document? ReadCopy(Reply reply)
    {
        string copy = reply["data", "game_data"].ToString();
        string text = CloudCopy.Unpack(copy);
        var document = text.Length > LongestEmptyText ? Document.Parse(text) : null;
        // Only a copy whose whole model can be read may replace this machine's.
        if (document != null && document.Has(SaveModel.Key) && !SaveMgr.IsOfNewerVersion(document))
            document.Load<SaveModel>(SaveModel.Key);
        Log.Info($"读取存档成功:{copy.Length}/解压{text.Length}");
        return document;
    }

    private static void Reconcile(Document? remote, string account)
    {
        var local = Store.Document;
        var (ours, theirs) = (SaveStamp.Of(local), remote == null ? default : SaveStamp.Of(remote));
        bool holdsGame = local.Has(SaveModel.Key);
        bool isOwn = ours.Owner == account || ours.Owner == "";
        bool isOneGame = ours.Owner == account && ours.Writer == theirs.Writer && ours.Revision > 0;

        // The copy that loses is kept as a file unless it is just an earlier state of the one that wins.
        if (holdsGame && isOwn && (remote == null || ours.Revision > theirs.Revision))
        {
            if (remote != null && !isOneGame)
                Store.SetAside(remote, "replaced");
        }
        else
        {
            if (holdsGame && !isOneGame)
                Store.SetAside(local, "replaced");
            Store.Replace(remote ?? new Document());
        }

        Store.Document.Save(SaveStamp.Key, SaveStamp.Of(Store.Document) with { Owner = account });
        SaveDataBase.SaveHandler.StoreFile();
    }

    private static void Clear()
    {
        playLocally = null;
        HasLocalCopy = uploadWanted = false;
        s_saveUid = null;
        uploading = Task.CompletedTask;
    }
}
