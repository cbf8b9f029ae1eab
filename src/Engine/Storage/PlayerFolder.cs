namespace Kelvory.Engine.Storage;

/// <summary>Where everything lies that belongs to the player: the saved game, preferences and settings.</summary>
public static class PlayerFolder
{
    static PlayerFolder() => Loop.Restarted += () => Files = new MemoryFolder();

    /// <summary>
    /// The host chooses it before the game starts. Until then it lies in memory, so that no test and no tool can touch
    /// a player's files by mistake.
    /// </summary>
    public static IFolder Files { get; set; } = new MemoryFolder();
}
