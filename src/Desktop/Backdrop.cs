/*
 * Fills the margins that the letterbox leaves. The constructor turns the tile into a repeating
 * paint, and Draw lays it over the whole canvas, then the frame's rectangles. The picture must be
 * drawn afterwards, since the rectangles are solid and cover its place too.
 */
using Kelvory.Engine.Content;
using SkiaSharp;

namespace Kelvory.Desktop;

/// <summary>What fills a window beside the picture: a quiet pattern, and a wooden frame around the picture.</summary>
internal sealed class Backdrop : IDisposable
{
    private const string Tile = "pictures/backdrop.png";

    private static readonly SKColor Shadow = SKColor.Parse("#502a1a3a");
    private static readonly SKColor Ink = SKColor.Parse("#3b2330");
    private static readonly SKColor Wood = SKColor.Parse("#dc9652");

    /// <summary>From the outside in; the widths are screen units.</summary>
    private static readonly (SKColor Colour, float Width)[] Frame = [(Shadow, 48), (Ink, 30), (Wood, 24), (Ink, 6)];

    /// <summary>
    /// Without a shader, when the tile cannot be decoded, this colour fills the margins.
    /// </summary>
    private readonly SKPaint pattern = new() { Color = SKColor.Parse("#4a3a66") };
    private readonly SKPaint plain = new();

    public Backdrop()
    {
        using var tile = SKImage.FromEncodedData(Assets.PathOf(Tile));
        using var shader = tile?.ToShader(
            SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear));
        pattern.Shader = shader;
    }

    public void Draw(SKCanvas canvas, Letterbox box)
    {
        // A corner at zero means both margins rounded to nothing, so the picture would hide all of
        // this.
        if (box.Corner == default)
            return;
        var picture = SKRect.Create(box.Corner.X, box.Corner.Y, box.Size.X, box.Size.Y);
        canvas.Save();
        canvas.Scale(box.PixelsPerUnit);
        canvas.DrawPaint(pattern);
        canvas.Restore();
        // Each smaller rectangle covers the middle of the one before, leaving bands of 18, 6, 18
        // and 6 units.
        foreach (var (colour, width) in Frame)
        {
            plain.Color = colour;
            canvas.DrawRect(SKRect.Inflate(picture, width * box.PixelsPerUnit, width * box.PixelsPerUnit), plain);
        }
    }

    public void Dispose()
    {
        pattern.Dispose();
        plain.Dispose();
    }
}
