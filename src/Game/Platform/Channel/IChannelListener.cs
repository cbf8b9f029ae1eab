namespace Kelvory.Game.Platform.Channel;

/// <summary>Hears the answers of a channel, on the main thread, inside the call or any time after it.</summary>
public interface IChannelListener
{
    void onPrivaceAgree();

    void onPrivaceRefuse();

    void onInitSuccess();

    void onInitFailed(string message);

    void onLoginSuccess(ChannelUser user);

    void onLoginFailed(string message);

    void onSwitchAccountSuccess(ChannelUser user);

    void onLogoutSuccess();

    void onExitSuccess();
}
