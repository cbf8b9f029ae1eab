namespace Kelvory.Game.Core.Scheduling;

/// <summary>Throttles work that is requested in every frame.</summary>
public sealed class LowFrame(int needFrame)
{
    private int callsToSkip;

    /// <summary>True at the first call, and then once in every given number of calls.</summary>
    public bool CanUpdate()
    {
        if (callsToSkip-- > 0)
            return false;
        callsToSkip = needFrame - 1;
        return true;
    }
}
