using Kelvory.Engine.Storage;

namespace Kelvory.Game.Platform.Backend;

/// <summary>The paths of the two services, and the addresses that the settings put before them.</summary>
public static class Endpoints
{
    public const string GetTime = "/game/external/getTime";
    public const string GetGameData = "/game/gameData/getGameData";
    public const string SaveGameData = "/game/gameData/saveGameDataV2";
    public const string ClearGameData = "/game/gameData/saveGameData";
    public const string Compensation = "/game/external/receiveCompensateGift";
    public const string GiftCode = "/game/cdk/useCdk";

    public const string Login = "/game/login";
    public const string GetUserData = "/game/user/getData";
    public const string SaveUserData = "/game/user/saveData";

    private const string ThisMachine = "http://localhost";

    public static string OfBackend(string path) => Settings.Get("backend.address", ThisMachine).TrimEnd('/') + path;

    /// <summary>Without an address of its own, the login service uses the backend's.</summary>
    public static string OfLogin(string path) => Settings.Get("login.address", OfBackend("")).TrimEnd('/') + path;
}
