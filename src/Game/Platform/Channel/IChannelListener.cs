namespace Kelvory.Game.Platform.Channel;

/// <summary>Receives the answers of a channel, on the main thread, inside the call or any time after it.</summary>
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

    // The answers to a channel's further operations. The game starts none of those.
    void onSucceed(string message);

    void onFailed(string message);

    void onCallbackSuccess(string message);

    void onCallbackFaild(string message);
}
