using System.Text.Json;
using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Cells;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Persistence.Soundness;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Backend;

namespace Kelvory.Game.Persistence.Requests;

/// <summary>The login and time service: it gives a user id and the time, and keeps a backup copy of the game.</summary>
public static class LoginService
{
    private const string Utf8 = "utf-8";
    private const int ShortestCopy = 11;

    private static DocumentStore Store => SaveDataBase.SaveHandler.Store;

    /// <returns>Null when the login failed.</returns>
    public static async Task<(long UserId, string ServerTime)?> Login()
    {
        var reply = await HttpHelper.Post(Endpoints.OfLogin(Endpoints.Login), ("code", Device.Id));
        if (reply.IsSuccess)
            return (Reply.WholeNumber(reply["data", "userId"]) ?? 0, reply["currenDateTime"].ToString());
        Log.Warning("login failed ,use no network mode");
        return null;
    }

    /// <summary>Fetches the backup copy, on a machine that has no saved game.</summary>
    public static async Task TryLoadFromHttp(long userId)
    {
        if (PlayerFolder.Files.Has(SaveDataBase.SaveHandler.FileName))
        {
            Log.Info("has local save data");
            return;
        }

        Log.Info($"Load network data begin time:{Clocks.RealNow:0.###}");
        var reply = await HttpHelper.Post(Endpoints.OfLogin(Endpoints.GetUserData), ("userId", userId));
        if (reply.IsSuccess && reply["data", "saveData"].ToString() is { Length: >= ShortestCopy } copy)
            Adopt(Base64.Decode(Utf8, copy));
        Log.Info($"Load network data end time:{Clocks.RealNow:0.###}");
    }

    /// <summary>Posts the document as it stands, once the game is worth keeping.</summary>
    public static async Task Save(long userId)
    {
        if (userId == 0 || !CloudSave.MayUpload || SaveMgr.It.mainFactory.FactoryLevel.Value <= 1)
            return;
        string copy = Base64.Encode(Utf8, CloudCopy.ResolveEscapes(Store.Document.ToText()));
        await HttpHelper.Post(Endpoints.OfLogin(Endpoints.SaveUserData), ("userId", userId), ("saveData", copy));
    }

    private static void Adopt(string text)
    {
        try
        {
            var copy = Document.Parse(text);
            if (Store.HasFile || !new SaveCheck(copy).IsSound)
                return;
            Store.Replace(copy);
            Store.Store();
        }
        catch (Exception fault) when (fault is JsonException or IOException)
        {
            Log.Error($"The login service's copy cannot be used: {fault.Message}");
        }
    }
}
