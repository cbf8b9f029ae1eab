using Kelvory.Art.Drawing;
using SkiaSharp;
using Svg.Skia;

namespace Kelvory.Art.Packing;

/// <summary>A drawing as pixels. The origin is its joint or ground point, counted from the upper left.</summary>
public sealed record Picture(string Name, SKBitmap Pixels, double OriginX, double OriginY)
{
    public Border Border { get; init; }

    /// <summary>Pixels for each unit of the game's 1080 x 1920 screen.</summary>
    public double PixelsPerUnit { get; init; } = 1;

    /// <summary>A picture whose origin is its middle.</summary>
    public static Picture Centred(string name, SKBitmap pixels) =>
        new(name, pixels, pixels.Width / 2.0, pixels.Height / 2.0);

    /// <summary>A drawing as a picture of exactly this size; whatever reaches beyond is cut off.</summary>
    public static Picture Framed(string name, string drawing, int width, int height)
    {
        using var svg = new SKSvg();
        var bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.DrawPicture(svg.FromSvg(Png.Svg(0, 0, width, height, drawing)));
        return Centred(name, bitmap);
    }

    /// <summary>A drawing as a picture that is cut to what is visible.</summary>
    /// <param name="name">How the game asks for it.</param>
    /// <param name="drawing">SVG text around 0,0.</param>
    /// <param name="scale">Pixels for each drawing unit.</param>
    /// <param name="reach">How far the drawing may go from 0,0.</param>
    public static Picture Draw(string name, string drawing, double scale, int reach = 420)
    {
        int size = (int)(reach * 2 * scale);
        using var svg = new SKSvg();
        svg.FromSvg(Png.Svg(-reach, -reach, reach * 2, reach * 2, drawing));
        using var whole = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(whole))
        {
            canvas.Clear();
            canvas.Scale((float)scale);
            canvas.DrawPicture(svg.Picture);
        }

        var seen = Visible(whole);
        using var part = new SKBitmap();
        whole.ExtractSubset(part, seen);
        return new(name, part.Copy(), size / 2 - seen.Left, size / 2 - seen.Top) { PixelsPerUnit = scale };
    }

    /// <summary>The smallest rectangle around everything that is not transparent; one pixel when nothing is.</summary>
    private static SKRectI Visible(SKBitmap bitmap)
    {
        var pixels = bitmap.GetPixelSpan();
        var (width, height) = (bitmap.Width, bitmap.Height);
        var (left, top, right, bottom) = (width, height, 0, 0);
        for (int y = 0; y < height; y++)
        {
            for (int x = 0; x < width; x++)
            {
                if (pixels[(y * width + x) * 4 + 3] > 2)
                    (left, top, right, bottom) = (Math.Min(left, x), Math.Min(top, y), Math.Max(right, x + 1), y + 1);
            }
        }

        return right == 0 ? new SKRectI(0, 0, 1, 1) : new SKRectI(left, top, right, bottom);
    }
}
