using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui.Layout;

/// <summary>Anchoring and measuring of rectangles.</summary>
public static class Boxes
{
    public static Vector2 With(this Vector2 vector, Axis axis, float value) =>
        axis == Axis.Horizontal ? vector with { X = value } : vector with { Y = value };

    public static bool Stretches(this Box box, Axis axis) => box.AnchorMin[(int)axis] != box.AnchorMax[(int)axis];

    /// <summary>Sets the real size along one axis and leaves the other exactly as it is.</summary>
    public static void SetSize(this Box box, Axis axis, float size)
    {
        float stretched = (box.AnchorMax - box.AnchorMin)[(int)axis] * (box.Object.Parent?.Box?.Size[(int)axis] ?? 0);
        box.SizeDelta = box.SizeDelta.With(axis, size - stretched);
    }

    /// <summary>Makes the box cover its parent.</summary>
    public static Box Stretch(this Box box)
    {
        (box.AnchorMin, box.AnchorMax, box.Pivot) = (Vector2.Zero, Vector2.One, new Vector2(.5f));
        box.SizeDelta = box.AnchoredPosition = Vector2.Zero;
        return box;
    }

    /// <summary>Pins the box inside its parent along one axis: 0 left or bottom, 0.5 middle, 1 right or top.</summary>
    public static void Pin(this Box box, Axis axis, float share)
    {
        box.AnchorMin = box.AnchorMin.With(axis, share);
        box.AnchorMax = box.AnchorMax.With(axis, share);
        box.Pivot = box.Pivot.With(axis, share);
        box.AnchoredPosition = box.AnchoredPosition.With(axis, 0);
    }

    /// <summary>The middle of the rectangle in the scene, wherever its pivot is.</summary>
    public static Vector2 WorldCenter(this Box box) => box.Object.ToWorld((box.Min + box.Max) / 2);

    /// <summary>The upright rectangle around the box, seen from another object or else in the scene.</summary>
    public static Rect Bounds(this Box box, SceneObject? seenFrom = null)
    {
        var seen = box.Object.World;
        if (seenFrom != null)
            seen *= Matrix3x2.Invert(seenFrom.World, out var back) ? back : default;
        return new Rect(box.Min, box.Max).Transformed(seen);
    }

    /// <summary>As <see cref="Bounds"/>, around the box and all active ones below it.</summary>
    public static Rect TreeBounds(this Box box, SceneObject? seenFrom = null)
    {
        var all = box.Bounds(seenFrom);
        for (int i = 0; i < box.Object.Children.Count; i++)
        {
            if (box.Object.Children[i] is not { Active: true, Box: { } child })
                continue;
            var below = child.TreeBounds(seenFrom);
            all = new Rect(Vector2.Min(all.Min, below.Min), Vector2.Max(all.Max, below.Max));
        }

        return all;
    }
}
