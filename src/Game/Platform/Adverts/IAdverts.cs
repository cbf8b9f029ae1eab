namespace Kelvory.Game.Platform.Adverts;

/// <summary>Shows an advert that the player watches for a reward. One is loaded at a time.</summary>
public interface IAdverts
{
    /// <summary>Raised on the main thread, inside a call or any time after it.</summary>
    event Action<AdvertEvent>? Happened;

    void Init(string appId, string appKey);

    void Load(string placement, IReadOnlyDictionary<string, string> extras);

    bool IsReady(string placement);

    /// <summary>Ends with <see cref="AdvertEvent.Closed"/> or <see cref="AdvertEvent.PlayFailed"/>.</summary>
    void Show(string placement);
}
