namespace Kelvory.Game.Ui.Panels;

/// <summary>
/// Handles the back key itself: the logic of a window that does not close by its exit buttons, or something that floats
/// over the windows, such as a tooltip.
/// </summary>
public interface IBackHandler
{
    /// <summary>False leaves the key to the exit buttons, or to the window below.</summary>
    bool OnBack();
}
