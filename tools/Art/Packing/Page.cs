using Kelvory.Art.Drawing;
using SkiaSharp;

namespace Kelvory.Art.Packing;

/// <summary>
/// One page of an atlas. Pictures are packed from the top; the skyline is the lower edge of the filled part.
/// </summary>
internal sealed class Page(int width)
{
    /// <summary>The longest side that old graphics cards take.</summary>
    public const int Limit = 4096;

    /// <summary>Transparent room around each picture, so that neighbours never bleed into it.</summary>
    public const int Gap = 2;

    private readonly List<(int X, int Y, int Width)> skyline = [(0, 0, width)];
    private readonly List<(SKBitmap Pixels, SKPointI At)> placed = [];

    /// <summary>The picture's position; null if there is no room.</summary>
    public SKPointI? Add(SKBitmap pixels)
    {
        if (Place(pixels.Width + 2 * Gap, pixels.Height + 2 * Gap) is not { } corner)
            return null;
        var at = new SKPointI(corner.X + Gap, corner.Y + Gap);
        placed.Add((pixels, at));
        return at;
    }

    /// <summary>Writes the part of the page that is in use.</summary>
    public void Save(string file, SKSizeI leastSize)
    {
        static int Side(int used) => (used + Gap + 3) / 4 * 4;
        int right = placed.Max(p => p.At.X + p.Pixels.Width), bottom = placed.Max(p => p.At.Y + p.Pixels.Height);
        using var bitmap = new SKBitmap(Math.Max(Side(right), leastSize.Width),
            Math.Max(Side(bottom), leastSize.Height), SKColorType.Rgba8888, SKAlphaType.Premul);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        foreach (var (pixels, at) in placed)
        {
            using var image = SKImage.FromBitmap(pixels);
            canvas.DrawImage(image, at.X, at.Y, SKSamplingOptions.Default);
        }

        Png.Save(bitmap, file);
    }

    /// <summary>Puts a rectangle where its lower edge comes out highest.</summary>
    private SKPointI? Place(int across, int down)
    {
        int best = int.MaxValue, at = -1;
        for (int i = 0; i < skyline.Count && skyline[i].X + across <= width; i++)
        {
            int y = 0;
            for (int j = i, room = across; room > 0; room -= skyline[j].Width, j++)
                y = Math.Max(y, skyline[j].Y);
            if (y + down <= Limit && y < best)
                (best, at) = (y, i);
        }

        if (at < 0)
            return null;
        int x = skyline[at].X;
        Cover(at, x, best + down, across);
        return new(x, best);
    }

    private void Cover(int at, int x, int y, int across)
    {
        skyline.Insert(at, (x, y, across));
        int end = x + across;
        while (at + 1 < skyline.Count && skyline[at + 1].X < end)
        {
            var next = skyline[at + 1];
            int hidden = end - next.X;
            if (next.Width > hidden)
            {
                skyline[at + 1] = (end, next.Y, next.Width - hidden);
                break;
            }

            skyline.RemoveAt(at + 1);
        }
    }
}
