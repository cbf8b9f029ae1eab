namespace Kelvory.Engine.Input;

/// <summary>
/// A component that handles pointer events. Each event goes to the object that was hit, or to its nearest ancestor that
/// handles this kind: a button takes presses and clicks, and leaves drags to the list in which it lies.
/// </summary>
public interface IPointerHandler
{
    PointerEventKind Handles { get; }

    /// <summary>Called with one kind at a time, and only with those of <see cref="Handles"/>.</summary>
    void OnPointer(PointerEventKind kind, PointerEvent e);
}
