using Kelvory.Game.Config;
using Kelvory.Game.Shell;

namespace Kelvory.Game.Home.Profile;

/// <summary>The number that the login service has given the player.</summary>
public static class PlayerNumber
{
    /// <summary>0 without a login.</summary>
    public static long Value => Stage.Find<Startup>()?.userID ?? 0;

    /// <summary>The number for a label, or that there is none.</summary>
    public static string Shown => Value > 0
        ? LanguageConfig.Get("用户ID") + LanguageConfig.Connect() + Value
        : LanguageConfig.Get("离线用户无ID");
}
