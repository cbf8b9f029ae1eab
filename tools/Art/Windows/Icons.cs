using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using SkiaSharp;
using Svg.Skia;

namespace Kelvory.Art.Windows;

/// <summary>Brings drawings from several sources into one look: square, of one size, outlined in ink.</summary>
public static class Icons
{
    private static readonly TextDrawings own =
        new(6, "icons/drawn.txt", "icons/goods.txt", "icons/home.txt", "icons/windows.txt");

    /// <summary>The icon as a square of this many pixels.</summary>
    public static SKBitmap Make(IconPick pick, int size)
    {
        try
        {
            int side = size * (pick.Set == "map" ? 6 : 8);
            using var raster = Raster(Png.Svg(-300, -300, 600, 600, Drawing(pick)), side);
            return Fit(raster, size);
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

    private static string Silhouette(string name)
    {
        string file = File.ReadAllText(Checkout.Source($"icons/game-icons/{name}.svg"));
        string body = file[(file.IndexOf('>') + 1)..file.LastIndexOf("</svg>", StringComparison.Ordinal)];
        string shade = body.Replace("currentColor", Tone.Line), white = body.Replace("currentColor", "#fff");
        return $"<g transform='translate(-42 -39) scale(.164)' opacity='.35'>{shade}</g>" +
            $"<g transform='translate(-42 -43) scale(.164)'>{white}</g>";
    }

    private static string Medallion(string inside, string colour) =>
        new Ink { Line = 6, ShadeRim = (0, 9), LightRim = (0, 6) }.Shape(Ink.Rect(-58, -58, 116, 116, 30), colour)
            .Raw(inside)
            .ToString();

    private static SKBitmap Raster(string text, int size)
    {
        using var svg = new SKSvg();
        var picture = svg.FromSvg(text)!;
        var area = picture.CullRect;
        var bitmap = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        float scale = size / Math.Max(area.Width, area.Height);
        canvas.Translate(size / 2f - area.MidX * scale, size / 2f - area.MidY * scale);
        canvas.Scale(scale);
        canvas.DrawPicture(picture);
        return bitmap;
    }

    /// <summary>Crops to the drawing and fits it into the square.</summary>
    private static SKBitmap Fit(SKBitmap source, int size)
    {
        var from = Bounds(source);
        var result = new SKBitmap(size, size, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(result);
        using var image = SKImage.FromBitmap(source);
        var smooth = new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear);
        float scale = (size - 2) / Math.Max(from.Width, from.Height);
        var to = SKRect.Create(
            (size - from.Width * scale) / 2, (size - from.Height * scale) / 2,
                from.Width * scale, from.Height * scale);
        canvas.DrawImage(image, from, to, smooth);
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
}
