namespace Kelvory.Game.Managers.Exploration;

/// <summary>Where a team is at one second of the game clock.</summary>
public readonly record struct March(ExplorationSystem.Working Team, long Now)
{
    private const int SecondsPerTimeCard = 60;

    public enum Phase
    {
        Out,
        AtPoint,
        Returning,
        Home,
    }

    public long Elapsed => Now - Team.startTime;

    /// <summary>The elapsed time after which the result is decided.</summary>
    public long TurnsAfter => Team.onceTime + ExplorationSystem.battleTime;

    /// <summary>The elapsed time after which the team is at home.</summary>
    public long ArrivesAfter => TurnsAfter + Team.onceTime;

    public Phase Stage => Team.isMailed ? Phase.Home
        : Team.isBack ? Phase.Returning
        : Elapsed < Team.onceTime ? Phase.Out
        : Phase.AtPoint;

    public bool IsWalking => Stage is Phase.Out or Phase.Returning;

    /// <summary>What is left of the present walk.</summary>
    public long SecondsLeft => Stage switch
    {
        Phase.Out => Team.onceTime - Elapsed,
        Phase.Returning => Math.Max(0, ArrivesAfter - Elapsed),
        _ => 0,
    };

    /// <summary>How much of the present walk is done, from 0 to 1.</summary>
    public float Progress => 1 - (float)SecondsLeft / Math.Max(1, Team.onceTime);

    /// <summary>The time cards that end the present walk: one for each minute begun.</summary>
    public int SkipPrice => (int)((SecondsLeft + SecondsPerTimeCard - 1) / SecondsPerTimeCard);
}
