namespace Kelvory.Game.Persistence.Soundness;

/// <summary>What the start tells the player about the saved game. A damaged copy is always kept as a file.</summary>
public enum Recovery
{
    /// <summary>Nothing was wrong.</summary>
    None,

    /// <summary>This machine's copy was damaged, and the newest valid one is played.</summary>
    Backup,

    /// <summary>The backend's copy was damaged or contradicted this machine's, which is played.</summary>
    LocalCopy,

    /// <summary>No copy was valid, and all that could be read is played.</summary>
    Mended,

    /// <summary>Nothing could be read, and a new game begins.</summary>
    Lost,
}
