using Kelvory.Engine.Storage;
using Kelvory.Game.Shell.Loading;

namespace Kelvory.Game.Platform.Channel;

/// <summary>A channel without a distributor: the owner of the player's folder is logged in immediately.</summary>
/// <param name="asks">Whether the player is asked for consent; a simulation has nobody to ask.</param>
public sealed class LocalChannel(bool asks) : IChannel
{
    /// <summary>The same on every machine, so that a saved game can be carried to another one.</summary>
    private const string UsualUser = "local";

    public IChannelListener? Listener { get; set; }

    public void ShowPrivacy() => AskForConsent().Forget();

    public void Init() => Listener?.onInitSuccess();

    public void Login() =>
        Listener?.onLoginSuccess(new(Settings.Get("channel.user", UsualUser), Settings.Get("channel.token")));

    /// <summary>Characters are not recorded locally.</summary>
    public void CreateRole(IReadOnlyDictionary<string, string> role)
    {
    }

    public void Exit() => Listener?.onExitSuccess();

    public void EndGame() => Application.Quit();

    private async Task AskForConsent()
    {
        if (!asks || await StartDialog.It.Ask("同意_标题", "同意_正文", "同意_同意", "同意_拒绝"))
            Listener?.onPrivaceAgree();
        else
            Listener?.onPrivaceRefuse();
    }
}
