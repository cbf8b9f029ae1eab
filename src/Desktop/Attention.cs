namespace Kelvory.Desktop;

/// <summary>How much of the player's attention the window has. The less, the less the game costs.</summary>
public enum Attention
{
    /// <summary>It has the focus, or the pointer is over it.</summary>
    Watched,

    /// <summary>It can be seen behind or beside other windows.</summary>
    Background,

    /// <summary>It is minimised or covered.</summary>
    Unseen,
}
