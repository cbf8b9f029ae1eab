using Kelvory.Engine.Input;

namespace Kelvory.Engine.Ui.Controls;

/// <summary>Something to click: on its own picture or on any below it.</summary>
public class Button : Control
{
    public event Action? Clicked;

    // It takes presses so that none of them reaches a button around it.
    public override PointerEventKind Handles =>
        PointerEventKind.Press | PointerEventKind.Click | PointerEventKind.Submit;

    /// <summary>Raises the click event, whether or not the player could click.</summary>
    public void Click() => Failures.Raise(Clicked);

    /// <summary>Replaces all listeners by this one, or by none.</summary>
    public void SetListener(Action? listener) => Clicked = listener;

    public override void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        if (kind is PointerEventKind.Click or PointerEventKind.Submit && IsUsable)
            Click();
    }
}
