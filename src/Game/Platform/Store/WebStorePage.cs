using Kelvory.Engine.Storage;

namespace Kelvory.Game.Platform.Store;

/// <summary>Opens the browser at the setting "store.address", followed by the game's id.</summary>
public sealed class WebStorePage : IStorePage
{
    public void Open(string appId)
    {
        if (Uri.TryCreate(Settings.Get("store.address") + Uri.EscapeDataString(appId), UriKind.Absolute, out var page))
            Application.OpenAddress(page);
        else
            Log.Error("The setting \"store.address\" is no address.");
    }
}
