namespace Kelvory.Game.Core.Scheduling;

/// <summary>Thins out work that is asked for in every frame.</summary>
public sealed class LowFrame(int needFrame)
{
    private int callsToSkip;

    /// <summary>True at the first call, and from then on once in so many.</summary>
    public bool CanUpdate()
    {
        if (callsToSkip-- > 0)
            return false;
        callsToSkip = needFrame - 1;
        return true;
    }
}
