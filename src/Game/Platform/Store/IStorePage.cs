namespace Kelvory.Game.Platform.Store;

/// <summary>Where a player who likes a game can say so.</summary>
public interface IStorePage
{
    void Open(string appId);
}
