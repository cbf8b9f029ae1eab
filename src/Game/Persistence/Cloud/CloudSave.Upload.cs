using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Requests;
using Kelvory.Game.Platform.Backend;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Persistence.Cloud;

public static partial class CloudSave
{
    /// <summary>
    /// The account whose copy this run has downloaded; null before that, and when playing without the backend.
    /// </summary>
    private static string? s_saveUid;

    private static Task uploading = Task.CompletedTask;
    private static bool uploadWanted;

    public static bool MayUpload => s_saveUid == SDK_Channel.It.uid
        && !Command_start_circle_saveToNet.s_needStop
        && !Command_net_clearSaveData.s_happen
        && GameApp.GetModel<SaveModel>().IsKept;

    /// <summary>The player has logged in as somebody else since the start.</summary>
    internal static bool HasAccountChanged => s_saveUid != null && s_saveUid != SDK_Channel.It.uid;

    /// <summary>
    /// Saves the game as it is now, and uploads it if that is allowed. The file is written inside the call; the task
    /// ends when the backend has answered.
    /// </summary>
    public static Task SaveAndUpload()
    {
        GameApp.SendCommand(new Command_save());
        SaveDataBase.SaveHandler.Save();
        // One request at a time: else an older copy could overtake a newer one.
        uploadWanted = true;
        if (uploading.IsCompleted)
            uploading = UploadWhileWanted();
        return uploading;
    }

    /// <summary>Empties the backend's copy, after the upload that may still be under way.</summary>
    internal static async Task ClearCopy()
    {
        await uploading;
        Log.Info("写入存档:0");
        Report(await HttpHelper.Post(
            Endpoints.OfBackend(Endpoints.ClearGameData), ("channel_uid", SDK_Channel.It.uid), ("game_data", "")));
    }

    private static async Task UploadWhileWanted()
    {
        while (uploadWanted && MayUpload)
        {
            uploadWanted = false;
            string text = CloudCopy.ResolveEscapes(Store.Document.ToText());
            string copy = CloudCopy.Pack(text), md5 = CloudCopy.Md5(copy);
            Log.Info($"写入存档:{text.Length}");
            Log.Info($"压缩后的长度:{copy.Length} md5:{md5}");
            Report(await HttpHelper.Post(
                Endpoints.OfBackend(Endpoints.SaveGameData),
                ("channel_uid", SDK_Channel.It.uid), ("game_data", copy), ("md5", md5)));
        }
    }

    private static void Report(Reply reply)
    {
        if (reply.IsSuccess)
            Log.Info($"写入存档成功{reply}");
        else
            Log.Warning($"写入存档失败:{reply}");
    }
}
