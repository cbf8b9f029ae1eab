using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Drawing.Batching;
using SkiaSharp;

namespace Kelvory.Engine.Text.Glyphs;

/// <summary>
/// Glyphs as pixels, each drawn once for the size at which it is shown. A text is then a few quads, whether it stands
/// still or changes in every frame.
/// </summary>
internal static class GlyphAtlas
{
    /// <summary>Larger text is stretched.</summary>
    public const float LargestPixels = 320;

    private const int MostPages = 6;

    private static readonly Dictionary<Cut, Stamp?> Stamps = [];
    private static readonly List<GlyphPage> Pages = [];
    private static readonly SKPaint Paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
    private static int lastPicture;

    /// <summary>The pixels of a glyph; null for one that leaves no mark.</summary>
    public static Stamp? Get(Cut cut)
    {
        // Clearing the atlas drops unused sizes. It is safe only between frames, whose quads refer to the pages.
        if (lastPicture != Batches.Picture && Pages.Count > MostPages)
        {
            Pages.ForEach(static page => page.Dispose());
            Pages.Clear();
            Stamps.Clear();
        }

        lastPicture = Batches.Picture;
        if (!Stamps.TryGetValue(cut, out var stamp))
            Stamps[cut] = stamp = cut.Glyph.Shape.IsEmpty ? null : Make(cut);
        return stamp;
    }

    private static Stamp Make(Cut cut)
    {
        float scale = cut.Pixels / Glyph.Em, reach = cut.Outline * cut.Pixels, drop = reach * 2 / 3;
        var shape = cut.Glyph.Shape.Bounds;
        var box = SKRectI.Ceiling(new SKRect(shape.Left * scale - reach + cut.Shift, shape.Top * scale - reach,
            shape.Right * scale + reach + cut.Shift, shape.Bottom * scale + reach + drop), outwards: true);
        box.Inflate(1, 1);
        var (page, corner) = Reserve(box.Width + 1, box.Height + 1);

        var canvas = page.Canvas;
        canvas.ResetMatrix();
        canvas.Translate(corner.X - box.Left + cut.Shift, corner.Y - box.Top);
        canvas.Scale(scale);
        Paint.Style = reach > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill;
        Paint.StrokeWidth = 2 * reach / scale;
        canvas.DrawPath(cut.Glyph.Shape, Paint);
        if (reach > 0)
        {
            canvas.Translate(0, drop / scale);
            canvas.DrawPath(cut.Glyph.Shape, Paint);
        }

        return new Stamp(page,
            new Rect(new Vector2(corner.X, corner.Y + box.Height), new Vector2(corner.X + box.Width, corner.Y)),
            new Rect(box.Left, -box.Bottom, box.Width, box.Height));
    }

    private static (GlyphPage Page, SKPointI Corner) Reserve(int width, int height)
    {
        for (int i = Math.Max(0, Pages.Count - 1); ; i++)
        {
            if (i == Pages.Count)
                Pages.Add(new GlyphPage());
            if (Pages[i].Reserve(width, height) is { } corner)
                return (Pages[i], corner);
        }
    }

    /// <summary>The parameters with which a glyph is rasterised.</summary>
    /// <param name="Pixels">The font size.</param>
    /// <param name="Outline">0 for the letter itself, else the width of its outline as a fraction of the size.</param>
    /// <param name="Shift">Its horizontal subpixel offset.</param>
    public readonly record struct Cut(Glyph Glyph, float Pixels, float Outline, float Shift);

    /// <summary>Where a glyph lies on its page, and what it covers in pixels from the start of its baseline.</summary>
    public sealed record Stamp(Texture Page, Rect Texels, Rect Area);
}
