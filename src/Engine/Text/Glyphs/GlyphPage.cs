using Kelvory.Engine.Drawing.Batching;
using SkiaSharp;

namespace Kelvory.Engine.Text.Glyphs;

/// <summary>
/// A texture that fills with glyphs, row by row. It holds only their coverage; colour comes as a tint.
/// </summary>
internal sealed class GlyphPage : Texture, IDisposable
{
    private const int Size = 1024;
    private const int RowStep = 8;

    private readonly SKBitmap pixels = new(Size, Size, SKColorType.Alpha8, SKAlphaType.Premul);
    private readonly List<(int Top, int Height, int Used)> rows = [];
    private int bottom;

    public GlyphPage()
    {
        Canvas = new SKCanvas(pixels);
        Canvas.Clear();
    }

    public SKCanvas Canvas { get; }

    protected override bool Shrinks => false;

    /// <summary>The corner of a free place, to be drawn on at once; null if the page has no room.</summary>
    public SKPointI? Reserve(int width, int height)
    {
        height = (height + RowStep - 1) / RowStep * RowStep;
        int row = 0;
        while (row < rows.Count && (rows[row].Height != height || rows[row].Used + width > Size))
            row++;
        if (row == rows.Count)
        {
            if (bottom + height > Size)
                return null;
            rows.Add((bottom, height, 0));
            bottom += height;
        }

        var (top, _, used) = rows[row];
        rows[row] = (top, height, used + width);
        Release();
        return new SKPointI(used, top);
    }

    public void Dispose()
    {
        Release();
        Canvas.Dispose();
        pixels.Dispose();
    }

    protected override SKImage Load() => SKImage.FromPixelCopy(pixels.Info, pixels.GetPixels(), pixels.RowBytes);
}
