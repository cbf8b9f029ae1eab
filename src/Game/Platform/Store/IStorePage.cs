namespace Kelvory.Game.Platform.Store;

/// <summary>The store page on which the player can rate the game.</summary>
public interface IStorePage
{
    void Open(string appId);
}
