using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Records;
using Kelvory.Game.Platform;
using Kelvory.Game.Platform.Channel;

namespace Kelvory.Game.Shell;

/// <summary>The player's account with the channel through which the game is distributed.</summary>
public sealed class SDK_Channel : SingleTonMono<SDK_Channel>
{
    /// <summary>The preference that is 1 once the player has accepted the terms of privacy.</summary>
    public const string Consent = "agreeWithPrivate";

    private const string None = "无";

    /// <summary>True from the first successful login on.</summary>
    public bool loginEnd { get; internal set; }

    /// <summary>Who the player is to the backend; empty until the login. The saved game belongs to this id.</summary>
    public string uid { get; set; } = "";

    /// <summary>Proves <see cref="uid"/> to the services. It never goes into a log.</summary>
    public string token { get; set; } = "";

    private static IChannel Channel
    {
        get
        {
            Services.Channel.Listener ??= new SDK_Channel_listener(Services.Channel);
            return Services.Channel;
        }
    }

    /// <summary>Begins the login; a new player is asked for consent first.</summary>
    public void CheckNeedShowPrivate()
    {
        if (Preferences.GetInt(Consent) != 0)
            Channel.Init();
        else
            Channel.ShowPrivacy();
    }

    /// <summary>Channels require a character. The game has none, so all its values but its age are fixed.</summary>
    public void UploadInfo() => Channel.CreateRole(new Dictionary<string, string>
    {
        ["serverName"] = None,
        ["serverID"] = "1",
        ["gameRoleName"] = "原始人",
        ["gameRoleID"] = "1",
        ["gameRoleBalance"] = "0",
        ["vipLevel"] = "1",
        ["gameRoleLevel"] = "1",
        ["partyName"] = None,
        ["roleCreateTime"] = $"{GameApp.GetModel<SaveModel>().createRoleTimestamp}",
        ["profession"] = None,
        ["gameRoleGender"] = "男",
        ["gameRolePower"] = "38",
        ["partyId"] = "1",
        ["professionId"] = "11",
        ["partyRoleId"] = "1",
        ["partyRoleName"] = None,
        ["friendlist"] = None,
    });

    public void SetUserID(string id) => uid = id;

    public void ExitGame() => Channel.Exit();
}
