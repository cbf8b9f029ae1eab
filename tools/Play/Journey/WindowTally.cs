using Kelvory.Game.Activities.Moles;
using Kelvory.Game.Activities.OrderEvent.Windows;
using Kelvory.Game.BattleModes.Tower;
using Kelvory.Game.Progression.Tasks.Tracking;
using Kelvory.Game.Progression.Tutorial;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Analytics;
using Kelvory.Game.Shell.Debugging;
using Kelvory.Game.Shell.Loading;
using Kelvory.Game.Ui.Modules;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Play.Journey;

/// <summary>Keeps count of the windows that have opened, of all that the game has.</summary>
internal sealed class WindowTally
{
    /// <summary>No play opens these: a debug entry or a test does.</summary>
    private static readonly string[] OutOfReach =
    [
        nameof(DebugConsole), nameof(IndentActiveBeginContent), nameof(LoadingContent), nameof(MoleContent),
        nameof(MolePackageContent), nameof(PlayerAppraiseContent), nameof(TowerView), nameof(UnlockForce),
        nameof(task_track_circle),
    ];

    private readonly HashSet<string> seen = [];

    public string Tally => $"{Reachable.Count(seen.Contains)}/{Reachable.Count}";

    private List<string> Reachable => field ??=
    [
        .. typeof(GameHost).Assembly.GetTypes().Where(IsWindow).Select(type => type.Name).Except(OutOfReach)
            .Order(StringComparer.Ordinal),
    ];

    /// <summary>Subscribes for one run of the game.</summary>
    public void Watch() => UIPanel.OnAnyOpenEnd += panel =>
        seen.UnionWith([panel.GetType().Name, .. panel.handlers.Select(module => module.GetType().Name)]);

    public bool HasSeen<T>() => seen.Contains(typeof(T).Name);

    public void Report(TextWriter output)
    {
        output.WriteLine($"opened by no play: {string.Join(", ", OutOfReach.Except(seen))}");
        output.WriteLine($"never seen: {string.Join(", ", Reachable.Except(seen).DefaultIfEmpty("none"))}");
    }

    /// <summary>The modules of Ui.Modules only add a way to come and go to a window.</summary>
    private static bool IsWindow(Type type) => !type.IsAbstract && type.Namespace != typeof(Panel_QuickAnim).Namespace
        && (type.IsSubclassOf(typeof(UIPanelModule)) || type.IsSubclassOf(typeof(UIPanel)));
}
