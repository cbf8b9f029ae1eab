/*
 * Gathers what is visible on the map into one list, sorts it and paints it from back to front.
 * Canvases on the map are entries of their own, handed to the canvas pass when their turn comes. A
 * sorting group is likewise a single entry; its members are collected when it is reached, and
 * drawn by recursion on the end of the same list.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Drawing;

/// <summary>
/// Draws the visible objects of the map, sorted by order, then from top to bottom, then by tree order.
/// </summary>
internal sealed class MapPass
{
    // A stack: the members of a sorting group are pushed, sorted, drawn and popped.
    private readonly List<Entry> entries = [];

    public void Draw(Painter painter)
    {
        if (Camera.Main is not { } camera || camera.Viewport == Rect.Whole)
        {
            DrawMap(painter);
            return;
        }

        // The camera's area is in screen units, so the clip needs the plain screen view; DrawMap
        // then sets the camera's.
        painter.View = Matrix3x2.Identity;
        painter.Batches.Save();
        painter.Batches.Clip(camera.ScreenArea, painter.WorldToPixels, outside: false);
        DrawMap(painter);
        painter.Batches.Restore();
    }

    private void DrawMap(Painter painter)
    {
        painter.View = Camera.MapToScreen;
        foreach (var root in Stage.RootList)
            Collect(root, painter, null);
        foreach (var canvas in Canvases.InDrawingOrder())
        {
            if (canvas.Root.OnMap)
                Add(canvas, canvas.Order, null);
        }

        DrawFrom(0, painter);
    }

    private void Collect(SceneObject one, Painter painter, SortingGroup? group)
    {
        if (!one.IsActiveInTree || one.Get<Canvas>() != null)
            return;
        // When a group's own members are collected it is passed in as the group. Without the
        // comparison it would add itself again and recurse without end.
        if (one.Get<SortingGroup>() is { IsRunning: true } own && own != group)
        {
            Add(own, own.Order, group);
            return;
        }

        for (int i = 0; i < one.Components.Count; i++)
        {
            if (one.Components[i] is Drawable { IsRunning: true } drawable && painter.Sees(drawable))
                Add(drawable, drawable.Order, group);
        }

        for (int i = 0; i < one.Children.Count; i++)
            Collect(one.Children[i], painter, group);
    }

    /// <summary>
    /// A higher Y gives a lower key and is drawn earlier: 5 becomes -5, before -2 for 2. Within a
    /// group the key is 0, which leaves equal orders to the tree. The count at adding breaks ties,
    /// as the sort isn't stable.
    /// </summary>
    private void Add(Component thing, int order, SortingGroup? group) =>
        entries.Add(new Entry(order, group == null ? -thing.Object.Position.Y : 0, entries.Count, thing));

    private void DrawFrom(int first, Painter painter)
    {
        // Fixed before drawing, because groups push their members behind it. With five entries, a
        // group of three fills 5 to 7, and the inner call removes them before the loop goes on.
        int end = entries.Count;
        CollectionsMarshal.AsSpan(entries)[first..].Sort();
        for (int i = first; i < end; i++)
        {
            switch (entries[i].Thing)
            {
                case Drawable drawable:
                    painter.Paint(drawable, 1);
                    break;
                case Canvas canvas:
                    CanvasPass.Draw(canvas, painter);
                    break;
                case SortingGroup group:
                    Collect(group.Object, painter, group);
                    DrawFrom(end, painter);
                    break;
            }
        }

        entries.RemoveRange(first, end - first);
    }

    private readonly record struct Entry(int Order, float Nearness, int Place, Component Thing) : IComparable<Entry>
    {
        public int CompareTo(Entry other) =>
            Order != other.Order ? Order.CompareTo(other.Order)
            : Nearness != other.Nearness ? Nearness.CompareTo(other.Nearness)
            : Place.CompareTo(other.Place);
    }
}
