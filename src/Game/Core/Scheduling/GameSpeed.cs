namespace Kelvory.Game.Core.Scheduling;

/// <summary>
/// The one owner of the time scale. It derives the scale from pause, time stop, tutorial and debug speed.
/// </summary>
public static class GameSpeed
{
    /// <summary>The scale during a skill's time stop. It is not 0, which means a pause.</summary>
    public const float FrozenScale = .00001f;

    private static (bool Paused, bool Frozen, bool Hurried, float Factor) state = (false, false, false, 1);

    static GameSpeed() => Loop.Restarted += static () => state = (false, false, false, 1);

    /// <summary>The player has paused a battle.</summary>
    public static bool Paused { get => state.Paused; set => Apply(state with { Paused = value }); }

    /// <summary>A skill has stopped time.</summary>
    public static bool Frozen { get => state.Frozen; set => Apply(state with { Frozen = value }); }

    /// <summary>The tutorial runs the game at double speed.</summary>
    public static bool Hurried { get => state.Hurried; set => Apply(state with { Hurried = value }); }

    /// <summary>The scale when nothing pauses or freezes the game. Only the debug options change it.</summary>
    public static float Factor { get => state.Factor; set => Apply(state with { Factor = value }); }

    private static void Apply((bool Paused, bool Frozen, bool Hurried, float Factor) next)
    {
        state = next;
        Clocks.Scale = Paused ? 0 : Frozen ? FrozenScale : Hurried ? 2 * Factor : Factor;
    }
}
