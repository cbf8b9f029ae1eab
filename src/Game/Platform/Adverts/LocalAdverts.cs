/*
 * Plays the whole sequence of an advert without an outside service. Loading succeeds at once, and
 * showing uses up what was loaded, then raises the closing events through one shared method,
 * either directly or when the crier's window closes. Handlers may therefore run before Load or
 * Show returns.
 */
namespace Kelvory.Game.Platform.Adverts;

/// <summary>No advertiser: the town crier makes an announcement.</summary>
/// <param name="speaks">If false, an announcement ends immediately, for simulations.</param>
public sealed class LocalAdverts(bool speaks) : IAdverts
{
    private bool isLoaded;

    public event Action<AdvertEvent>? Happened;

    /// <summary>The crier needs no account.</summary>
    public void Init(string appId, string appKey)
    {
    }

    public void Load(string placement, IReadOnlyDictionary<string, string> extras)
    {
        isLoaded = true;
        Happened?.Invoke(AdvertEvent.Loaded);
    }

    public bool IsReady(string placement) => isLoaded;

    public void Show(string placement)
    {
        isLoaded = false;
        Happened?.Invoke(AdvertEvent.Started);
        if (!speaks)
            Finish(heardOut: true);
        else
            UIManager.It.OpenWhenFree<TownCrier>(UILayer.top, (crier, _) => crier.Left = Finish);
    }

    private void Finish(bool heardOut)
    {
        if (heardOut)
        {
            Happened?.Invoke(AdvertEvent.Ended);
            Happened?.Invoke(AdvertEvent.Rewarded);
        }

        // Raised last in both cases, after any reward; leaving early gives Closed alone.
        Happened?.Invoke(AdvertEvent.Closed);
    }
}
