using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Input;

/// <summary>Delivers pointer events, for the pointer itself and for code that acts in its place.</summary>
public static class PointerEvents
{
    /// <summary>The object itself or the nearest one above it that handles the kind.</summary>
    public static SceneObject? FindHandler(SceneObject? one, PointerEventKind kind)
    {
        for (; one != null; one = one.Parent)
        {
            for (int i = 0; i < one.Components.Count; i++)
            {
                if (Handles(one.Components[i], kind))
                    return one;
            }
        }

        return null;
    }

    /// <summary>Gives the event to every handler on this very object.</summary>
    public static void Send(SceneObject? one, PointerEventKind kind, PointerEvent e)
    {
        if (one is not { IsActiveInTree: true })
            return;
        for (int i = 0; i < one.Components.Count; i++)
        {
            // Not asked whether it still runs: a click that hides its button still makes its sound.
            if (one.Components[i] is not ({ Enabled: true, IsDestroyed: false } and IPointerHandler handler)
                || (handler.Handles & kind) == 0)
                continue;
            try
            {
                handler.OnPointer(kind, e);
            }
            catch (Exception failure)
            {
                Failures.Report(failure, handler);
            }
        }
    }

    /// <summary>Clicks an object, or the nearest one above it that takes clicks, whatever lies over it.</summary>
    public static void Click(SceneObject one)
    {
        var place = one.Box?.WorldCenter() ?? Pointer.Position;
        Send(FindHandler(one, PointerEventKind.Click), PointerEventKind.Click,
            new PointerEvent(one, place) { PressPosition = place, ClickCount = 1 });
    }

    private static bool Handles(Component component, PointerEventKind kind) =>
        component is { IsRunning: true } and IPointerHandler handler && (handler.Handles & kind) != 0;
}
