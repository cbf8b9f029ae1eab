namespace Kelvory.Game.Platform.Adverts;

/// <summary>What can happen to an advert.</summary>
public enum AdvertEvent
{
    Loaded,
    LoadFailed,
    Started,

    /// <summary>It has played to its end.</summary>
    Ended,
    PlayFailed,
    Clicked,
    Rewarded,

    /// <summary>It has left the screen, with or without a reward.</summary>
    Closed,
}
