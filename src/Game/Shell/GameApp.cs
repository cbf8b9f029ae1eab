using Kelvory.Game.Config.Unlocks;
using Kelvory.Game.Rewards;

namespace Kelvory.Game.Shell;

/// <summary>The game's root: every model, system and utility is reached through it.</summary>
public sealed class GameApp : ArchitectureRoot<GameApp>
{
    static GameApp() => Loop.Restarted += static () => InitOver = false;

    /// <summary>True once the systems have had their late initialisation from the saved game.</summary>
    public static bool InitOver { get; set; }

    protected override void RegisterMembers()
    {
        // Models.

        // Systems. The order counts: they subscribe to each other as they are initialised.
        Register(new UnlockSystem());
        Register(new RewardSystem());

        // Utilities.
    }
}
