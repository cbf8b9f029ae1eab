using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Controls;

/// <summary>
/// Base of the controls. A control that is not usable still blocks the pointer, but does nothing.
/// </summary>
public abstract class Control : Component, IPointerHandler
{
    public bool Interactable { get; set; } = true;

    /// <summary>The picture that stands for the control: what a press moves.</summary>
    public Graphic? TargetGraphic { get; set; }

    /// <summary>Enabled and interactable, and in no group that is not.</summary>
    public bool IsUsable => Enabled && Interactable && CanvasGroup.IsInteractable(Object);

    public abstract PointerEventKind Handles { get; }

    public abstract void OnPointer(PointerEventKind kind, PointerEvent e);
}
