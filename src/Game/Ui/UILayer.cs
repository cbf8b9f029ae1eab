namespace Kelvory.Game.Ui;

/// <summary>Where a window lies, from the back to the front.</summary>
public enum UILayer
{
    back,

    /// <summary>Ordinary windows.</summary>
    middle,

    /// <summary>Message boxes and details over a window.</summary>
    front,

    /// <summary>Toasts and flying icons.</summary>
    top,
}
