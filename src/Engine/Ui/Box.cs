using System.Numerics;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Engine.Ui;

/// <summary>
/// The rectangle of an object in the user interface. Anchors are shares of the parent's rectangle, (0, 0) lower left;
/// the distance between them grows with the parent, <see cref="SizeDelta"/> comes on top of it.
/// </summary>
public sealed class Box : Component
{
    [Kept] private Vector2 anchorMin = new(.5f);
    [Kept] private Vector2 anchorMax = new(.5f);
    [Kept] private Vector2 pivot = new(.5f);
    [Kept] private Vector2 sizeDelta = new(100);
    [Kept] private Vector2 anchoredPosition;
    private Vector2 size;
    private Vector2 anchorPoint;

    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Reshape(ref anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Reshape(ref anchorMax, value);
    }

    /// <summary>The point of the rectangle that is its place, about which it turns and grows.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Reshape(ref pivot, value);
    }

    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set => Reshape(ref sizeDelta, value);
    }

    /// <summary>From the point between the anchors to the pivot.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set => Set(ref anchoredPosition, value);
    }

    /// <summary>The real size. Setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get
        {
            Object.Resolve();
            return size;
        }

        set => SizeDelta = value - (anchorMax - anchorMin) * ParentSize;
    }

    /// <summary>Lower left corner, seen from the pivot.</summary>
    public Vector2 Min => -pivot * Size;

    /// <summary>Upper right corner, seen from the pivot.</summary>
    public Vector2 Max => (Vector2.One - pivot) * Size;

    private Vector2 ParentSize => Object.Parent?.Box?.Size ?? Vector2.Zero;

    /// <summary>Works out the size and gives the position of the pivot, seen from the parent's pivot.</summary>
    internal Vector2 Resolve(Box? parent)
    {
        var (low, outer) = parent == null ? (Vector2.Zero, Vector2.Zero) : (-parent.pivot * parent.size, parent.size);
        size = (anchorMax - anchorMin) * outer + sizeDelta;
        anchorPoint = low + (anchorMin + (anchorMax - anchorMin) * pivot) * outer;
        return anchorPoint + anchoredPosition;
    }

    /// <summary>Puts the pivot at a position seen from the parent's pivot.</summary>
    internal void MoveTo(Vector2 local)
    {
        Object.Resolve();
        AnchoredPosition = local - anchorPoint;
    }

    private void Reshape(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        Set(ref field, value);
        if (IsRunning)
            Layouts.Resized(Object);
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        if (Object != null!)
            Object.MarkPlaceStale();
    }
}
