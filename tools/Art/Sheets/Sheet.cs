using Kelvory.Art.Drawing;
using SkiaSharp;
using Svg.Skia;

namespace Kelvory.Art.Sheets;

/// <summary>A contact sheet: one image on which drawings are put side by side.</summary>
public sealed class Sheet : IDisposable
{
    private readonly SKBitmap bitmap;
    private readonly SKCanvas canvas;

    public Sheet(int width, int height, string background)
    {
        bitmap = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColor.Parse(background));
    }

    public void Paint(SKBitmap image, float x, float y) => canvas.DrawBitmap(image, x, y, SKSamplingOptions.Default);

    /// <summary>Draws SVG elements with their origin at this position.</summary>
    public void Svg(string drawing, float x, float y, float scale = 1)
    {
        const int reach = 2000;
        using var svg = new SKSvg();
        var picture = svg.FromSvg(Png.Svg(-reach, -reach, reach * 2, reach * 2, drawing));
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        canvas.Translate(-reach, -reach);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    public void Save(string file, float scale = 1)
    {
        var size = new SKImageInfo((int)(bitmap.Width * scale), (int)(bitmap.Height * scale));
        using var small = bitmap.Resize(size, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        Png.Save(small, file);
    }

    public void Dispose()
    {
        canvas.Dispose();
        bitmap.Dispose();
    }
}
