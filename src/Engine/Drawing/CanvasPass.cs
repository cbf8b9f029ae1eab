/*
 * Walks the object tree of a canvas depth first and paints it back to front, carrying the opacity
 * gathered so far down as a number. For each object the group settles the opacity, then its own
 * drawables are painted, then its children follow, through the mask if one is running. The
 * painter's view and visible area are shared state that lenses and masks change for a subtree and
 * put back afterwards.
 */
using Kelvory.Engine.Drawing.Batching;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Drawing;

/// <summary>
/// Draws a canvas: parents before children, siblings in their order, faded by groups and cut by masks.
/// </summary>
internal static class CanvasPass
{
    /// <summary>
    /// The walk begins at the canvas itself, so the fading of groups above it has to be fetched
    /// here.
    /// </summary>
    public static void Draw(Canvas canvas, Painter painter) =>
        Draw(canvas.Object, painter, CanvasGroup.AlphaOf(canvas.Object.Parent));

    public static void Draw(SceneObject one, Painter painter, float alpha)
    {
        var group = one.Get<CanvasGroup>() is { IsRunning: true } running ? running : null;
        alpha *= group?.Alpha ?? 1;
        if (alpha <= 0)
            return;
        // Overlapping parts would show through each other if each were faded. The layer takes the
        // whole opacity instead, so the parts get 1: with .5 inherited and .5 here, the layer
        // fades by .25.
        if (group is { FadesAsOne: true } && alpha < 1)
        {
            painter.Batches.BeginFade(alpha);
            DrawParts(one, painter, 1);
            painter.Batches.Restore();
        }
        else
        {
            DrawParts(one, painter, alpha);
        }
    }

    private static void DrawParts(SceneObject one, Painter painter, float alpha)
    {
        var mask = one.Get<Mask>() is { IsRunning: true } running ? running : null;
        for (int i = 0; i < one.Components.Count && mask is not { ShowGraphic: false }; i++)
        {
            if (one.Components[i] is Drawable { IsRunning: true } drawable && painter.Sees(drawable))
                painter.Paint(drawable, alpha);
        }

        if (mask == null)
            DrawChildren(one, painter, alpha);
        else
            DrawMasked(mask, painter, alpha);
    }

    private static void DrawChildren(SceneObject one, Painter painter, float alpha)
    {
        if (one.Children.Count == 0)
            return;
        var view = painter.WorldToPixels;
        var lens = one.Get<Lens>() is { IsRunning: true } running ? running : null;
        for (int i = 0; i < one.Children.Count; i++)
        {
            // Starts from the saved view for each child, so that the lens transforms of siblings
            // don't pile up.
            if (lens != null)
                painter.WorldToPixels = lens.TransformOf(one.Children[i]) * view;
            if (Canvases.IsDrawnWithParent(one.Children[i]))
                Draw(one.Children[i], painter, alpha);
        }

        painter.WorldToPixels = view;
    }

    private static void DrawMasked(Mask mask, Painter painter, float alpha)
    {
        var one = mask.Object;
        var shape = mask.Shaped ? one.Get<Graphic>() : null;
        var seen = painter.Seen;
        var place = painter.ToPixels(one);
        // An inverse mask leaves its outside visible, so the area for culling can't shrink to the
        // mask.
        if (!mask.Inverse)
            painter.Seen = seen.Within(mask.Area.Transformed(place));
        if (!painter.Seen.IsEmpty)
        {
            painter.Batches.Save();
            if (shape == null || !mask.Inverse)
                painter.Batches.Clip(mask.Area, place, mask.Inverse, mask.Radius);
            if (shape != null)
                painter.Batches.BeginLayer();
            DrawChildren(one, painter, alpha);
            if (shape != null)
                Stamp(shape, painter, mask.Inverse);
            painter.Batches.Restore();
        }

        painter.Seen = seen;
    }

    /// <summary>
    /// Ends the layer of a shaped mask, keeping or erasing what the shape covers.
    /// </summary>
    private static void Stamp(Graphic shape, Painter painter, bool inverse)
    {
        // The first restore applies the shape to the children's layer, the second puts that layer
        // on the canvas. The caller's save is still open then.
        painter.Batches.BeginLayer(inverse ? Paints.Erase : Paints.Keep);
        painter.Paint(shape, 1);
        painter.Batches.Restore();
        painter.Batches.Restore();
    }
}
