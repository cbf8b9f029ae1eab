using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;
using Kelvory.Engine.Ui.Layout;
using Kelvory.Game.BaseMap;
using Kelvory.Game.Home;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Play.Journey.Hands;

/// <summary>What the player sees: which windows are open, and what lies under the pointer.</summary>
internal static class Screens
{
    /// <summary>The window in front of all others; null on the home screen.</summary>
    public static UIPanel? Front => Open.Where(panel => !panel.IsConstView).MaxBy(DepthOf);

    public static HomeContent Home => UIManager.It.lobbyContent.Module;

    /// <summary>No window is coming or going, and nothing holds back the pointer.</summary>
    public static bool IsStill =>
        UIManager.It is { IsAnyClosing: false, GlobalMask.Active: false } && GameControl.S_updateEvolutionEnd
        && Open.All(panel => panel.State == UIPanel.PanelState.Opened);

    public static bool IsHome =>
        Front == null && IsStill && !Finger.IsTeaching && Home.Object.Active && !MapParam.s_pause_person_action;

    public static string Names => string.Join(", ", Open.Select(panel => $"{panel} ({panel.State})"));

    private static IEnumerable<UIPanel> Open => UIPanelStack.It.StackPanels.Where(panel => panel.Exists());

    /// <summary>The logic of that window, if it is open.</summary>
    public static T? Find<T>()
        where T : class =>
        Open.Where(panel => panel.State == UIPanel.PanelState.Opened).Select(panel => panel.Object.Get<T>())
            .FirstOrDefault(logic => logic != null);

    public static (bool IsShown, int Layer, int Index) DepthOf(UIPanel panel) =>
        (panel.Object.Active, panel.Object.Parent!.SiblingIndex, panel.Object.SiblingIndex);

    /// <summary>The middle of an object of a window or of the map, on the screen.</summary>
    public static Vector2 PositionOf(SceneObject one) => Vector2.Transform(
        one.Box?.WorldCenter() ?? one.Position, one.GetAbove<Canvas>()?.WorldToScreen ?? Camera.MapToScreen);

    /// <summary>Whether a click at this position would arrive at the object, or at a part of it.</summary>
    public static bool Hits(Vector2 position, SceneObject target)
    {
        bool isOnScreen = position == Vector2.Clamp(position, Vector2.Zero, Screen.Size);
        for (var one = isOnScreen ? Ray.Topmost(position) : null; one != null; one = one.Parent)
        {
            if (one == target)
                return true;
        }

        return false;
    }
}
