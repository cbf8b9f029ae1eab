using System.Numerics;
using Kelvory.Engine.Drawing.Batching;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Time;
using SkiaSharp;

namespace Kelvory.Engine.Drawing;

/// <summary>
/// What a <see cref="Drawable"/> draws with. All places are in the coordinates of the drawable's object; everything
/// becomes quads, and neighbours from one atlas page reach the surface in one call.
/// </summary>
public sealed partial class Painter
{
    // The flowing light: seconds from one pass to the next, the share of them that it is under way, its strength.
    private const float FlowPeriod = 2.2f;
    private const float FlowUnderWay = .45f;
    private const float FlowStrength = .6f;

    private readonly Scissors scissors = new();
    private Matrix3x2 screenToPixels;
    private Matrix3x2 worldToPixels;
    private Matrix3x2 toPixels;

    internal Painter()
    {
    }

    /// <summary>Multiplies every colour drawn. Starts as the drawable's colour, faded by the groups above it.</summary>
    public Color Tint { get; set; }

    /// <summary>Starts as the drawable's look; it may draw some of its parts in another.</summary>
    public Look Look { get; set; }

    internal Batches Batches { get; } = new();

    /// <summary>The pixels that can still be seen through all masks.</summary>
    internal Rect Seen { get; set; }

    /// <summary>Pixels for one unit of the picture.</summary>
    internal float PixelsPerUnit => screenToPixels.M11;

    /// <summary>Turns the places of the drawable at hand into pixels, y down.</summary>
    internal Matrix3x2 LocalToPixels => toPixels;

    /// <summary>Turns the world of what is drawn next, map or user interface, into positions on the screen.</summary>
    internal Matrix3x2 View
    {
        set => worldToPixels = value * screenToPixels;
    }

    /// <summary>The view together with the screen's scale. A lens changes it for a while, and puts it back.</summary>
    internal ref Matrix3x2 WorldToPixels => ref worldToPixels;

    /// <summary>Until <see cref="Uncut"/>, draws only what lies on the side of a line that it faces.</summary>
    /// <param name="through">A position on the line.</param>
    /// <param name="facing">At right angles to the line, towards the side that stays.</param>
    public void Cut(Vector2 through, Vector2 facing) => scissors.Push(through, facing);

    /// <summary>Takes back the last cut.</summary>
    public void Uncut() => scissors.Pop();

    /// <summary>Starts a picture in which this part of the screen fills the canvas.</summary>
    internal void Begin(SKCanvas canvas, Rect area)
    {
        var pixels = canvas.DeviceClipBounds;
        Seen = new Rect(pixels.Left, pixels.Top, pixels.Width, pixels.Height);
        screenToPixels = Matrix3x2.CreateTranslation(-area.Min)
            * Matrix3x2.CreateScale(pixels.Width / area.Size.X, -pixels.Height / area.Size.Y)
            * Matrix3x2.CreateTranslation(pixels.Left, pixels.Bottom);
        View = Matrix3x2.Identity;
        Batches.Begin(canvas);
    }

    internal void End(SKCanvas canvas) => Batches.Submit(canvas);

    internal Matrix3x2 ToPixels(SceneObject one) => one.World * worldToPixels;

    /// <summary>False if drawing it would change nothing.</summary>
    internal bool Sees(Drawable drawable)
    {
        try
        {
            return drawable.Color.A > 0
                && (drawable.Bounds is not { } bounds || bounds.Transformed(ToPixels(drawable.Object)).Overlaps(Seen));
        }
        catch (Exception failure)
        {
            Failures.Report(failure, drawable);
            return false;
        }
    }

    internal void Paint(Drawable drawable, float alpha)
    {
        toPixels = ToPixels(drawable.Object);
        if (toPixels.GetDeterminant() == 0)
            return;
        try
        {
            Paint(drawable, drawable.Color.Faded(alpha), drawable.Look);
            if (drawable is { Look: Look.Flow, Bounds: { } bounds })
                Shine(drawable, bounds, drawable.Color.A * alpha);
        }
        catch (Exception failure)
        {
            scissors.Clear();
            Failures.Report(failure, drawable);
        }
    }

    private void Paint(Drawable drawable, Color tint, Look look)
    {
        (Tint, Look) = (tint, look);
        drawable.Draw(this);
    }

    /// <summary>
    /// Draws the drawable's shape once more in white, cut to a slanted band that is brightest in its middle.
    /// </summary>
    private void Shine(Drawable drawable, Rect bounds, float alpha)
    {
        float progress = (float)(Clocks.RealNow / FlowPeriod % 1) / FlowUnderWay;
        if (progress >= 1)
            return;
        var way = Vector2.Normalize(new Vector2(2, -1));
        float length = Vector2.Dot(bounds.Size, Vector2.Abs(way));
        float halfWidth = length * .16f;
        var middle = bounds.Center + way * (progress - .5f) * (length + 2 * halfWidth);
        for (int side = -1; side <= 1; side += 2)
        {
            scissors.Push(middle, way * side);
            scissors.Push(middle + way * side * halfWidth, -way * side, fadeOver: halfWidth);
            Paint(drawable, Color.White.Faded(alpha * FlowStrength), Look.Silhouette);
            scissors.Pop();
            scissors.Pop();
        }
    }
}
