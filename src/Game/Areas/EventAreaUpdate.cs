namespace Kelvory.Game.Areas;

/// <summary>An area has been built or improved. Its saved records already say so.</summary>
public sealed class EventAreaUpdate : BaseEvent
{
    public int id;
    public UpdateAreaType type;

    /// <summary>Whether the area reached a rank, its first included.</summary>
    public bool IsNewRank => type is UpdateAreaType.unlock or UpdateAreaType.upgradeRank;
}
