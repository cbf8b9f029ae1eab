namespace Kelvory.Game.Progression.Tasks;

/// <summary>Where a daily or seven-day task stands. Lists are sorted in this order.</summary>
public enum E_taskState
{
    Claimable,
    Open,
    Claimed,
}
