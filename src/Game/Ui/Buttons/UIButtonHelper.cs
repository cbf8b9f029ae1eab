using Kelvory.Engine.Input;

namespace Kelvory.Game.Ui.Buttons;

/// <summary>Wires the pointer to buttons and scroll views.</summary>
public static class UIButtonHelper
{
    /// <summary>
    /// Adds the press animation to a button. A window does this for all its buttons when it is created.
    /// </summary>
    public static void AddClickAnim(Button button) => button.Object.GetOrAdd<ButtonEventTrigger>();

    /// <summary>Forwards drags and the wheel to a scroll view, for a relay that also handles them itself.</summary>
    public static PointerRelay AddEventNotifyScrollRect(PointerRelay trigger, ScrollView view)
    {
        ReadOnlySpan<PointerEventKind> kinds =
        [
            PointerEventKind.DragBegin, PointerEventKind.Drag, PointerEventKind.DragEnd, PointerEventKind.DragReady,
            PointerEventKind.Scroll,
        ];
        foreach (var kind in kinds)
            trigger.On(kind, e => view.OnPointer(kind, e));
        return trigger;
    }

    /// <summary>Adds an action that repeats while the button is held.</summary>
    public static PointerRelay AddButtonContiueClick(SceneObject target, Action? down, Action? up, Action? exit) =>
        target.GetOrAdd<PointerRelay>()
            .On(PointerEventKind.Down, _ => down?.Invoke())
            .On(PointerEventKind.Up, _ => up?.Invoke())
            .On(PointerEventKind.Exit, _ => exit?.Invoke());
}
