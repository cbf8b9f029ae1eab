namespace Kelvory.Game.Shell;

/// <summary>The way from the first frame to the home screen.</summary>
public sealed class Startup : Component
{
    static Startup() => Loop.Restarted += static () => Inited = false;

    /// <summary>True once the game can be played.</summary>
    public static bool Inited { get; set; }
}
