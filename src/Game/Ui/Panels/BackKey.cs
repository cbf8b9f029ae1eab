using Kelvory.Engine.Input;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Game.Ui.Panels;

/// <summary>
/// Makes the back key close the top window. It can do only what the pointer could: nothing if a window has no exit
/// button, is still opening, or lies under the tutorial.
/// </summary>
public sealed class BackKey : Component
{
    static BackKey() => Loop.Restarted += static () => PressedOnHome = null;

    /// <summary>Raised when the key is pressed while nothing covers the home screen.</summary>
    public static event Action? PressedOnHome;

    protected override void OnUpdate()
    {
        if (Keyboard.WasPressed(Key.Escape))
            GoBack();
    }

    private static bool IsUncovered(UIPanel panel, Vector2 place) =>
        Ray.Topmost(place) is not { Box: not null } hit || hit.GetAbove<UIPanel>() == panel;

    private static (int Layer, int Place) DepthOf(UIPanel panel) =>
        (panel.Object.Parent!.SiblingIndex, panel.Object.SiblingIndex);

    private static bool IsFloating(IBackHandler handler) =>
        handler is Component { IsRunning: true } component && component.Object.GetAbove<UIPanel>() == null;

    private static bool IsBare(UIPanel home) =>
        (Ray.Topmost(Screen.Size / 2)?.GetAbove<UIPanel>() ?? home) == home && !UIManager_template.It.IsAnyClosing;

    private static void Leave(UIPanel panel)
    {
        if (panel.State != UIPanel.PanelState.Opened)
            return;
        if (IsUncovered(panel, Screen.Size / 2) && panel.Object.Get<IBackHandler>()?.OnBack() == true)
            return;
        var exit = Array.Find(panel.ExitBtns, button =>
            button is { IsRunning: true, IsUsable: true } && IsUncovered(panel, button.Object.Box!.WorldCenter()));
        if (exit != null)
            PointerEvents.Click(exit.Object);
    }

    private void GoBack()
    {
        if (UIManager_template.It.GlobalMask is { Active: true }
            || Object.AllBelow<IBackHandler>(hidden: false).Where(IsFloating).Reverse().Any(one => one.OnBack()))
            return;
        var windows = UIPanelStack.It.StackPanels.Where(panel => panel.Exists()).ToList();
        // The newest is not always the one in front: it may lie on a lower layer, or be hidden by another.
        if (windows.Where(panel => !panel.IsConstView).MaxBy(panel => (panel.Object.Active, DepthOf(panel))) is { } top)
            Leave(top);
        else if (windows is [.., var home] && IsBare(home))
            Failures.Raise(PressedOnHome);
    }
}
