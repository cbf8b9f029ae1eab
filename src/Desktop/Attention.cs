namespace Kelvory.Desktop;

/// <summary>How much of the player's attention the window has. An unwatched window uses less processor time.</summary>
public enum Attention
{
    /// <summary>It has the focus, or the pointer is over it.</summary>
    Watched,

    /// <summary>It can be seen behind or beside other windows.</summary>
    Background,

    /// <summary>It is minimised or covered.</summary>
    Unseen,
}
