namespace Kelvory.Game.Shell;

/// <summary>The player's account with the channel through which the game is distributed.</summary>
public sealed class SDK_Channel : SingleTonMono<SDK_Channel>
{
    /// <summary>Who the player is to the backend; empty until the login. The saved game belongs to this id.</summary>
    public string uid { get; set; } = "";

    /// <summary>Proves <see cref="uid"/> to the services. It never goes into a log.</summary>
    public string token { get; set; } = "";
}
