namespace Kelvory.Game.Managers.Exploration;

/// <summary>A team's chance at a point that must be fought for.</summary>
public static class WinChance
{
    /// <summary>100, 75, 50 or 0.</summary>
    public static int Percent(long power, long needed) =>
        power >= needed ? 100
        : power * 10 > needed * 9 ? 75
        : power * 10 > needed * 8 ? 50
        : 0;

    public static bool Roll(long power, long needed) => Chance.Range(0, 100) < Percent(power, needed);
}
