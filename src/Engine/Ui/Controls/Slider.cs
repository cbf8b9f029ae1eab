using System.Numerics;
using Kelvory.Engine.Input;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Ui.Controls;

/// <summary>
/// A value between two ends, to be dragged. One that is not interactable is a bar and ignores the pointer.
/// </summary>
public class Slider : Control
{
    [Kept] private float min;
    [Kept] private float max = 1;
    [Kept] private float value;

    public event Action<float>? Changed;

    public Axis Direction { get; set; }

    public bool WholeNumbers { get; set; }

    /// <summary>Covers as much of its parent as the value says.</summary>
    public Box? Fill { get; set; }

    /// <summary>Travels from one end of its parent to the other.</summary>
    public Box? Handle { get; set; }

    public float Min
    {
        get => min;
        set
        {
            min = value;
            Set(this.value, notify: true);
        }
    }

    public float Max
    {
        get => max;
        set
        {
            max = value;
            Set(this.value, notify: true);
        }
    }

    public float Value
    {
        get => value;
        set => Set(value, notify: true);
    }

    /// <summary>The value as a fraction of the way from <see cref="Min"/> to <see cref="Max"/>.</summary>
    public float Share => max > min ? (value - min) / (max - min) : 0;

    public override PointerEventKind Handles =>
        Interactable ? PointerEventKind.Press | PointerEventKind.Dragging : PointerEventKind.None;

    /// <summary>Sets the value without raising the event.</summary>
    public void SetQuietly(float value) => Set(value, notify: false);

    public override void OnPointer(PointerEventKind kind, PointerEvent e)
    {
        if (kind is not (PointerEventKind.Down or PointerEventKind.Drag) || !IsUsable
            || ((Handle ?? Fill)?.Object.Parent ?? Object).Box is not { } track)
            return;
        var share = (track.Object.ToLocal(e.Position) - track.Min) / track.Size;
        Value = float.Lerp(min, max, share[(int)Direction]);
    }

    protected internal override void OnEnable() => ShowValue();

    private void Set(float wanted, bool notify)
    {
        // 0 / 0 is NaN; such a bar is empty.
        float allowed = float.IsNaN(wanted) ? min : Math.Clamp(wanted, min, Math.Max(min, max));
        if (WholeNumbers)
            allowed = MathF.Round(allowed);
        bool changed = allowed != value;
        value = allowed;
        ShowValue();
        if (changed && notify)
            Failures.Raise(Changed, value);
    }

    private void ShowValue()
    {
        Fill?.AnchorMin = Vector2.Zero;
        Fill?.AnchorMax = Vector2.One.With(Direction, Share);
        Handle?.AnchorMin = Handle.AnchorMin.With(Direction, Share);
        Handle?.AnchorMax = Handle.AnchorMax.With(Direction, Share);
    }
}
