using Kelvory.Engine.Input;

namespace Kelvory.Game.Ui.Buttons;

/// <summary>Wires the pointer to buttons and scroll views.</summary>
public static class UIButtonHelper
{
    /// <summary>
    /// Makes the button give way when pressed. A window does this for all that it has when it is made.
    /// </summary>
    public static void AddClickAnim(Button button) => button.Object.GetOrAdd<ButtonEventTrigger>();

    /// <summary>Hands drags and the wheel on to a scroll view, for a relay that takes them for itself too.</summary>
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

    /// <summary>For something that acts as long as it is held.</summary>
    public static PointerRelay AddButtonContiueClick(SceneObject target, Action? down, Action? up, Action? exit) =>
        target.GetOrAdd<PointerRelay>()
            .On(PointerEventKind.Down, _ => down?.Invoke())
            .On(PointerEventKind.Up, _ => up?.Invoke())
            .On(PointerEventKind.Exit, _ => exit?.Invoke());
}
