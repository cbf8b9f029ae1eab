using System.Runtime.CompilerServices;
using Kelvory.Game.Battle;
using Kelvory.Game.Persistence.Records;

namespace Kelvory.Game.Shell.Analytics;

/// <summary>
/// Analytics: the one place where the game reports what the player has done. Each event is built as a table of strings
/// and then dropped: nothing is sent or stored. The keys are those that an analytics service would use.
/// </summary>
public static partial class SDKManager
{
    private const string Zero = "0";
    private const float SecondsBetweenTestFailures = 60;

    /// <summary>The player is never identified.</summary>
    private const long userID = 0;

    static SDKManager() => Loop.Restarted += static () => Formed = null;

    /// <summary>The hook for an analytics service: it receives the name of the operation and its table.</summary>
    public static event Action<string, IReadOnlyDictionary<string, string>>? Formed;

    private static FactoryData Home => SaveMgr.It.mainFactory;

    private static int Level => Home.FactoryLevel.Value;

    private static int EraIndex => Home.EvolutionLv.Value - 1;

    private static int Power => GameApp.GetSystem<FightSystem>().GetAllOnlinePower();

    /// <summary>Fails now and then once a minute, to try out whatever collects error reports.</summary>
    public static IDisposable ReportTestFailures() => Updater.It.ExcuteLoop_Ticks(
        static _ => Failures.Catch(static () => throw new InvalidOperationException("test exception please ignore")),
        SecondsBetweenTestFailures, Updater.UpdateType.PerSecond);

    private static (string, object)[] CreateParams_HU() => [("H", Zero), ("U", userID)];

    private static (string, object)[] CreateParams_HUL() => [.. CreateParams_HU(), ("L", Level)];

    private static (string, object)[] CreateParams_HVUL() => [.. CreateParams_HUL(), ("V", Zero)];

    private static void Form((string Key, object Value)[] values, [CallerMemberName] string operation = "")
    {
        var table = values.ToDictionary(one => one.Key, one => FormattableString.Invariant($"{one.Value}"));
        Formed?.Invoke(operation, table);
    }
}
