namespace Kelvory.Game.Platform.Channel;

/// <summary>The distributor of the game, which owns the player's account. It answers through its listener.</summary>
public interface IChannel
{
    IChannelListener? Listener { get; set; }

    /// <summary>Asks the player to accept the terms of privacy.</summary>
    void ShowPrivacy();

    void Init();

    void Login();

    /// <summary>Tells the channel about the player's character.</summary>
    void CreateRole(IReadOnlyDictionary<string, string> role);

    /// <summary>Requests to quit. A channel may ask the player first.</summary>
    void Exit();

    /// <summary>Ends the program.</summary>
    void EndGame();
}
