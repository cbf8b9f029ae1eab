using Kelvory.Engine.Storage;
using Kelvory.Game.Persistence.Cloud;
using Kelvory.Game.Platform.Channel;
using Kelvory.Game.Shell.Loading;

namespace Kelvory.Game.Shell;

/// <summary>Leads from each answer of the channel to the next step: consent, initialisation, login.</summary>
internal sealed class SDK_Channel_listener(IChannel channel) : IChannelListener
{
    /// <summary>This many logins in a row are tried before the player is asked.</summary>
    private const int QuietTries = 3;

    private int failedLogins;

    public void onPrivaceAgree()
    {
        Log.Info("The player has agreed to the terms.");
        Preferences.SetInt(SDK_Channel.Consent, 1);
        channel.Init();
    }

    public void onPrivaceRefuse()
    {
        Log.Info("The player has refused the terms.");
        channel.Exit();
    }

    public void onInitSuccess()
    {
        Log.Info("The channel is ready.");
        channel.Login();
    }

    public void onInitFailed(string message)
    {
        Log.Warning($"The channel cannot start: {message}");
        TryAgain(channel.Init, ask: true).Forget();
    }

    public void onLoginSuccess(ChannelUser user)
    {
        Log.Info($"Logged in as {user}.");
        var account = SDK_Channel.It;
        (account.uid, account.token, account.loginEnd) = (user.Id, user.Token, true);
    }

    public void onLoginFailed(string message)
    {
        Log.Warning($"The login has failed: {message}");
        TryAgain(channel.Login, ask: ++failedLogins % QuietTries == 0).Forget();
    }

    public void onSwitchAccountSuccess(ChannelUser user)
    {
        // This game must not end up in the other account.
        Command_start_circle_saveToNet.s_needStop = true;
        channel.EndGame();
        Application.Quit();
    }

    public void onLogoutSuccess() => Application.Quit();

    public void onExitSuccess() => channel.EndGame();

    public void onSucceed(string message) => throw Unasked();

    public void onFailed(string message) => throw Unasked();

    public void onCallbackSuccess(string message) => throw Unasked();

    public void onCallbackFaild(string message) => throw Unasked();

    private static NotImplementedException Unasked() => new("The channel answers an operation that was not started.");

    private async Task TryAgain(Action step, bool ask)
    {
        await Wait.Seconds(1, Clock.Real);
        if (ask && !Startup.Inited
            && !await StartDialog.It.Ask("启动_登录标题", "启动_登录正文", "重试", "设置_退出"))
            Application.Quit();
        else
            step();
    }
}
