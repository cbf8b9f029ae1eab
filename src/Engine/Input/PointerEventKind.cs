namespace Kelvory.Engine.Input;

/// <summary>What can happen to an object under the pointer.</summary>
[Flags]
public enum PointerEventKind
{
    None = 0,

    /// <summary>The pointer is now over the object or over something below it. All objects above hear it too.</summary>
    Enter = 1,
    Exit = 2,
    Down = 4,

    /// <summary>Goes to whoever got <see cref="Down"/>: the button came up, or another object took the drag.</summary>
    Up = 8,
    Click = 16,

    /// <summary>Confirmed without the pointer; only ever sent by code.</summary>
    Submit = 32,

    /// <summary>
    /// A press that may become a drag. Like the two around <see cref="Drag"/>, it goes to who handles that.
    /// </summary>
    DragReady = 64,
    DragBegin = 128,
    Drag = 256,
    DragEnd = 512,
    Scroll = 1024,

    Hover = Enter | Exit,
    Press = Down | Up,
    Dragging = DragReady | DragBegin | Drag | DragEnd,
    All = Hover | Press | Click | Submit | Dragging | Scroll,
}
