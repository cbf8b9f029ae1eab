using Kelvory.Engine.Physics;

namespace Kelvory.Game.Battle.Field;

/// <summary>Makes a fight come out alike at every frame rate and battle speed.</summary>
internal static class FightPace
{
    /// <summary>Units decide at least so often in a second of battle time.</summary>
    private const float StepsPerSecond = 60;

    /// <summary>Splits long frames, and lets bodies push each other as much faster as they walk.</summary>
    public static void Keep(float speed) =>
        (Loop.LongestStep, Simulation.Speed) = (1 / (StepsPerSecond * speed), speed);

    public static void Release() => (Loop.LongestStep, Simulation.Speed) = (float.PositiveInfinity, 1);
}
