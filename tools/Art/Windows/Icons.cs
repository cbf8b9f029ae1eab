using System.Globalization;
using System.Text.RegularExpressions;
using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using SkiaSharp;
using Svg.Skia;

namespace Kelvory.Art.Windows;

/// <summary>
/// Icons from several sources in one look. The pick list "icons.tsv" names each: "noto" is an emoji set, "gi" a set of
/// silhouettes that go on medallions, "kit" a drawing of "drawn.txt", "map" a picture of the home map.
/// </summary>
public static partial class Icons
{
    private const float Outline = .034f; // of the icon's width

    private static readonly TextDrawings own = new(Checkout.Source("icons/drawn.txt"), 6);

    /// <summary>Name, source and options of every icon.</summary>
    public static IEnumerable<(string Name, string Source, string Options)> List() =>
        File.ReadLines(Checkout.Source("icons/icons.tsv")).Skip(1).Select(l => l.Split('\t'))
            .Select(w => (w[0], w[1], w.ElementAtOrDefault(2) ?? ""));

    /// <param name="source">"set:name"</param>
    /// <param name="options">
    /// c= tint or medallion, of= what a heap or chest is full of, hue= turn of the colours in degrees, sat= their
    /// strength.
    /// </param>
    /// <param name="size">Pixels of the square picture.</param>
    public static SKBitmap Make(string source, string options, int size)
    {
        string[] word = source.Split(':');
        string colour = Tint().Match(options).Groups[1].Value, tint = colour == "" ? Palette.Green : colour;
        float hue = Number(options, "hue", 0), sat = Number(options, "sat", 1);
        if (word[0] == "noto")
        {
            using var emoji = Raster(Picked("noto", word[1]), size * 2, 4);
            return Finish(emoji, size, size * Outline, hue, sat);
        }

        string drawing = word[0] switch
        {
            "gi" => Medallion(Silhouette(word[1]), tint),
            "map" when colour != "" => Medallion(
                $"<g transform='translate(0 38)'>{MapSprites.Svg(word[1])}</g>", colour),
            "map" => MapSprites.Svg(word[1]),
            _ => own.Draw(word[1], Town.Eras[0], tint, Content().Match(options).Groups[1].Value),
        };
        using var raster = Raster(Png.Svg(-300, -300, 600, 600, drawing), word[0] == "map" ? size * 6 : size * 8, 0);
        return Finish(raster, size, 0, hue, sat);
    }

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
            (left, right, top, bottom) = (Math.Min(left, x), Math.Max(right, x), Math.Min(top, y), Math.Max(bottom, y));
        }

        return new SKRect(left, top, right + 1, bottom + 1);
    }

    /// <summary>Everything opaque becomes ink; soft edges get firmer.</summary>
    private static readonly float[] inkMatrix =
        [0, 0, 0, 0, 0x3b / 255f, 0, 0, 0, 0, 0x23 / 255f, 0, 0, 0, 0, 0x30 / 255f, 0, 0, 0, 1.8f, 0];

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

    private static float Number(string options, string key, float otherwise)
    {
        var match = Regex.Match(options, key + @"=(-?[\d.]+)");
        return match.Success ? float.Parse(match.Groups[1].Value, CultureInfo.InvariantCulture) : otherwise;
    }

    [GeneratedRegex(@"of=(\w+)")]
    private static partial Regex Content();

    [GeneratedRegex("c=(#[0-9a-f]{6})")]
    private static partial Regex Tint();
}
