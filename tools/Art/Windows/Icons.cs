using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using SkiaSharp;
using Svg.Skia;

namespace Kelvory.Art.Windows;

/// <summary>Brings drawings from several sources into one look: square, of one size, outlined in ink.</summary>
public static class Icons
{
    private const float Outline = .034f; // of the icon's width

    private static readonly TextDrawings own = new(6, "icons/drawn.txt", "icons/goods.txt", "icons/home.txt");

    /// <summary>Everything opaque becomes ink; soft edges get firmer.</summary>
    private static readonly float[] inkMatrix =
        [0, 0, 0, 0, 0x3b / 255f, 0, 0, 0, 0, 0x23 / 255f, 0, 0, 0, 0, 0x30 / 255f, 0, 0, 0, 1.8f, 0];

    /// <summary>The icon as a square of this many pixels.</summary>
    public static SKBitmap Make(IconPick pick, int size)
    {
        try
        {
            // Emojis get their outline here; everything else is drawn with one.
            bool emoji = pick.Set == "noto";
            using var raster = emoji
                ? Raster(Picked("noto", pick.Drawing), size * 2, 4)
                : Raster(Png.Svg(-300, -300, 600, 600, Drawing(pick)), size * (pick.Set == "map" ? 6 : 8), 0);
            return Finish(raster, size, emoji ? size * Outline : 0, pick.Hue, pick.Saturation);
        }
        catch (Exception failure) when (failure is FileNotFoundException or KeyNotFoundException or FormatException)
        {
            throw IconPick.Fault(pick.Line, $"{pick.Set}:{pick.Drawing} cannot be drawn. {failure.Message}");
        }
    }

    private static string Drawing(IconPick pick) => pick.Set switch
    {
        "gi" => Medallion(Silhouette(pick.Drawing), pick.Colour ?? Palette.Green),
        "kit" => own.Draw(pick.Drawing, Town.Eras[0], pick.Colour ?? Palette.Green, pick.Filling),
        "map" when pick.Colour is { } colour =>
            Medallion($"<g transform='translate(0 38)'>{MapSprites.Svg(pick.Drawing)}</g>", colour),
        "map" => MapSprites.Svg(pick.Drawing),
        _ => throw IconPick.Fault(pick.Line, $"there is no set {pick.Set}"),
    };

    private static string Picked(string set, string name) =>
        File.ReadAllText(Checkout.Source($"icons/{set}/{name}.svg"));

    private static string Silhouette(string name)
    {
        string file = Picked("game-icons", name);
        string body = file[(file.IndexOf('>') + 1)..file.LastIndexOf("</svg>", StringComparison.Ordinal)];
        string shade = body.Replace("currentColor", Tone.Line), white = body.Replace("currentColor", "#fff");
        return $"<g transform='translate(-42 -39) scale(.164)' opacity='.35'>{shade}</g>" +
            $"<g transform='translate(-42 -43) scale(.164)'>{white}</g>";
    }

    private static string Medallion(string inside, string colour) =>
        new Ink { Line = 6, ShadeRim = (0, 9), LightRim = (0, 6) }.Shape(Ink.Rect(-58, -58, 116, 116, 30), colour)
            .Raw(inside)
            .ToString();

    private static SKBitmap Raster(string text, int size, int pad)
    {
        using var svg = new SKSvg();
        var picture = svg.FromSvg(text)!;
        var area = picture.CullRect;
        var bitmap = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        float scale = (size - 2f * pad) / Math.Max(area.Width, area.Height);
        canvas.Translate(size / 2f - area.MidX * scale, size / 2f - area.MidY * scale);
        canvas.Scale(scale);
        canvas.DrawPicture(picture);
        return bitmap;
    }

    /// <summary>Crops to the drawing, fits it into the square and puts an ink outline around it.</summary>
    private static SKBitmap Finish(SKBitmap source, int size, float line, float hue, float sat)
    {
        var from = Bounds(source);
        var result = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(result);
        using var image = SKImage.FromBitmap(source);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        float scale = (size - 2 * line - 2) / Math.Max(from.Width, from.Height);
        var to = SKRect.Create(
            (size - from.Width * scale) / 2, (size - from.Height * scale) / 2,
                from.Width * scale, from.Height * scale);
        using var ink = new SKPaint { ColorFilter = SKColorFilter.CreateColorMatrix(inkMatrix) };
        for (int k = 0; line > 0 && k < 20; k++)
        {
            var moved = to;
            moved.Offset(line * MathF.Cos(k * MathF.PI / 10), line * MathF.Sin(k * MathF.PI / 10));
            canvas.DrawImage(image, from, moved, smooth, ink);
        }

        using var paint = new SKPaint();
        if (hue != 0 || sat != 1)
            paint.ColorFilter = SKColorFilter.CreateColorMatrix(HueMatrix(hue, sat));
        canvas.DrawImage(image, from, to, smooth, paint);
        return result;
    }

    private static SKRect Bounds(SKBitmap bitmap)
    {
        int side = bitmap.Width, left = side, top = side, right = 0, bottom = 0;
        var pixels = bitmap.GetPixelSpan();
        for (int y = 0; y < side; y++)
            for (int x = 0; x < side; x++)
            {
                if (pixels[(y * side + x) * 4 + 3] <= 24)
                    continue;
                (left, right) = (Math.Min(left, x), Math.Max(right, x));
                (top, bottom) = (Math.Min(top, y), Math.Max(bottom, y));
            }

        return new SKRect(left, top, right + 1, bottom + 1);
    }

    private static float[] HueMatrix(float degrees, float sat)
    {
        float c = MathF.Cos(degrees * MathF.PI / 180) * sat, n = MathF.Sin(degrees * MathF.PI / 180) * sat;
        const float r = .213f, g = .715f, b = .072f;
        return
        [
            r + c * (1 - r) - n * r, g - c * g - n * g, b - c * b + n * (1 - b), 0, 0,
            r - c * r + n * .143f, g + c * (1 - g) + n * .14f, b - c * b - n * .283f, 0, 0,
            r - c * r - n * (1 - r), g - c * g + n * g, b + c * (1 - b) + n * b, 0, 0,
            0, 0, 0, 1, 0,
        ];
    }
}
