using SkiaSharp;
using Svg.Skia;
using static System.FormattableString;

namespace Kelvory.Art.Drawing;

/// <summary>Frames a drawing as a picture of its own and paints it into a file.</summary>
public static class Png
{
    private const string Namespaces =
        "xmlns='http://www.w3.org/2000/svg' xmlns:xlink='http://www.w3.org/1999/xlink'";

    public static string Svg(double x, double y, double w, double h, string body, string? background = null)
    {
        string ground = background == null
            ? ""
            : Invariant($"<rect x='{x}' y='{y}' width='{w}' height='{h}' fill='{background}'/>");
        return Invariant(
            $"<svg {Namespaces} viewBox='{x} {y} {w} {h}' width='{w}' height='{h}'>{ground}\n{body}</svg>");
    }

    public static void Save(string svg, string file, float scale = 1)
    {
        using var drawing = new SKSvg();
        drawing.FromSvg(svg);
        using var bitmap = drawing.Picture!.ToBitmap(
            SKColors.Transparent, scale, scale, SKColorType.Rgba8888, SKAlphaType.Unpremul, SKColorSpace.CreateSrgb());
        Save(bitmap!, file);
    }

    public static void Save(SKBitmap bitmap, string file)
    {
        using var stream = Create(file);
        using var pixels = bitmap.PeekPixels();
        // Flat colours pack well without row filters, and the game then decodes them much faster.
        pixels.Encode(stream, new SKPngEncoderOptions(SKPngEncoderFilterFlags.None, zLibLevel: 6));
    }

    private static FileStream Create(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        return File.Create(file);
    }
}
