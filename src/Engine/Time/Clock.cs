namespace Kelvory.Engine.Time;

/// <summary>Which time a wait, a tween or a timer runs on.</summary>
public enum Clock
{
    /// <summary>Follows the time scale: stands still at 0.</summary>
    Scaled,

    /// <summary>Runs on whatever the time scale is; windows move on it.</summary>
    Real,
}
