using Kelvory.Engine.Input;
using Kelvory.Engine.Ui.Layout;

namespace Kelvory.Game.Ui.Geometry;

/// <summary>Helpers for immediate layout, and for positions of rectangles within others.</summary>
public static class UIHelper
{
    /// <summary>Lays out what the object takes part in, so that sizes are right before the call returns.</summary>
    public static void SetDirty(IPlaced layout) => Layouts.RebuildNow(layout.Object);

    public static void AddClickFunc(Graphic graphic, Action action) =>
        graphic.Object.GetOrAdd<PointerRelay>().On(PointerEventKind.Click, _ => action());

    /// <summary>The rectangle in screen coordinates.</summary>
    public static Rect Position_Rect(Box box) => new(box.Object.Position + box.Min, box.Object.Position + box.Max);

    /// <inheritdoc cref="ClampInContent(Rect, Rect, out Vector2)"/>
    public static Vector2 ClampInContent(Box child, Box content, out Vector2 offset) =>
        ClampInContent(Position_Rect(child), Position_Rect(content), out offset);

    /// <summary>Where the child's centre must be for it to lie inside the content, and how far that is.</summary>
    public static Vector2 ClampInContent(Rect child, Rect content, out Vector2 offset)
    {
        offset = Vector2.Clamp(content.Min - child.Min, Vector2.Zero, content.Size)
            + Vector2.Clamp(content.Max - child.Max, -content.Size, Vector2.Zero);
        return child.Center + offset;
    }

    /// <summary>The normalised position at which the row of this number, counted from 1, is in view.</summary>
    public static float GetPos(ScrollView view, VerticalGroup group, Box child, int index)
    {
        float place = (group.Spacing + child.Size.Y) * (index - 1) + group.Padding.Top - child.Size.Y / 2;
        float range = group.Object.Box!.Size.Y - view.Viewport.Size.Y;
        return range > 0 ? 1 - Math.Clamp(place / range, 0, 1) : 1;
    }

    /// <inheritdoc cref="GetPos(ScrollView, VerticalGroup, Box, int)"/>
    public static float GetPos(ScrollView view, HorizontalGroup group, Box child, int index)
    {
        float place = (group.Spacing + child.Size.X) * (index - 1) + group.Padding.Left
            + (child.Size.X - view.Viewport.Size.X) / 2;
        float range = group.Object.Box!.Size.X;
        return range > 0 ? Math.Clamp(place / range, 0, 1) : 0;
    }
}
