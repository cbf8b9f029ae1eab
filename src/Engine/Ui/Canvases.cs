using System.Numerics;
using System.Runtime.InteropServices;
using Kelvory.Engine.Scene;

namespace Kelvory.Engine.Ui;

/// <summary>
/// The one order of the user interface: drawing goes through it from back to front, the pointer the other way.
/// </summary>
public static class Canvases
{
    private static readonly List<Canvas> Running = [];
    private static readonly List<Rank> Ranks = [];
    private static readonly List<Canvas> Sorted = [];

    /// <summary>
    /// The shown canvases that have an order of their own, from back to front: those on the map, then those on the
    /// screen. Valid until the next call.
    /// </summary>
    public static ReadOnlySpan<Canvas> InDrawingOrder()
    {
        foreach (var canvas in Running)
        {
            if (canvas.Above == null || (canvas.OverrideOrder && IsShown(canvas)))
                Ranks.Add(new Rank(canvas, canvas.Root.OnMap));
        }

        CollectionsMarshal.AsSpan(Ranks).Sort();
        Sorted.Clear();
        foreach (var rank in Ranks)
            Sorted.Add(rank.Canvas);
        Ranks.Clear();
        return CollectionsMarshal.AsSpan(Sorted);
    }

    /// <summary>
    /// Adds the graphics that take the pointer at a position on the screen to a list, the topmost first.
    /// </summary>
    public static void Hit(Vector2 onScreen, List<Graphic> hits)
    {
        var canvases = InDrawingOrder();
        for (int i = canvases.Length - 1; i >= 0; i--)
        {
            if (CanvasGroup.BlocksPointerAt(canvases[i].Object))
                Hit(canvases[i].Object, canvases[i].ToWorld(onScreen), hits);
        }
    }

    /// <summary>False for what is hidden, and for a canvas that has its own place in the order.</summary>
    internal static bool IsDrawnWithParent(SceneObject one) =>
        one.Active && one.Get<Canvas>() is null or { Enabled: true, OverrideOrder: false };

    internal static void Add(Canvas canvas) => Running.Add(canvas);

    internal static void Remove(Canvas canvas) => Running.Remove(canvas);

    private static bool IsShown(Canvas? canvas) => canvas == null || (canvas.Enabled && IsShown(canvas.Above));

    private static void Hit(SceneObject one, Vector2 place, List<Graphic> hits)
    {
        if (one.Get<Canvas>() is { TakesPointer: false }
            || one.Get<CanvasGroup>() is { IsRunning: true, BlocksPointer: false }
            || !Matrix3x2.Invert(one.World, out var back))
            return;
        var local = Vector2.Transform(place, back);
        var mask = one.Get<Mask>() is { IsRunning: true } running ? running : null;
        if (mask == null || mask.Area.Contains(local) != mask.Inverse)
        {
            for (int i = one.Children.Count - 1; i >= 0; i--)
            {
                if (IsDrawnWithParent(one.Children[i]))
                    Hit(one.Children[i], place, hits);
            }
        }

        for (int i = one.Components.Count - 1; i >= 0; i--)
        {
            if (one.Components[i] is Graphic { IsRunning: true, TakesPointer: true } graphic
                && graphic.Area.Contains(local))
                hits.Add(graphic);
        }
    }

    /// <summary>Below 0 if the first comes earlier in a walk through the scene.</summary>
    private static int CompareInTree(SceneObject a, SceneObject b)
    {
        int deeper = Depth(a) - Depth(b);
        for (int i = 0; i < deeper; i++)
            a = a.Parent!;
        for (int i = 0; i > deeper; i--)
            b = b.Parent!;
        if (a == b)
            return deeper;
        while (a.Parent != b.Parent)
            (a, b) = (a.Parent!, b.Parent!);
        return a.SiblingIndex - b.SiblingIndex;

        static int Depth(SceneObject one) => one.Parent == null ? 0 : Depth(one.Parent) + 1;
    }

    private readonly record struct Rank(Canvas Canvas, bool OnMap) : IComparable<Rank>
    {
        private float Nearness => OnMap ? -Canvas.Object.Position.Y : 0;

        public int CompareTo(Rank other) =>
            OnMap != other.OnMap ? other.OnMap.CompareTo(OnMap)
            : Canvas.Order != other.Canvas.Order ? Canvas.Order.CompareTo(other.Canvas.Order)
            : Nearness != other.Nearness ? Nearness.CompareTo(other.Nearness)
            : CompareInTree(Canvas.Object, other.Canvas.Object);
    }
}
