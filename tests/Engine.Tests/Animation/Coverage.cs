using Kelvory.Engine.Drawing;
using SkiaSharp;

namespace Kelvory.Engine.Tests.Animation;

internal static class Coverage
{
    /// <summary>The pixels that are not black in a picture of a quarter of the screen's size, y down.</summary>
    public static List<(int X, int Y)> OfScreen()
    {
        using var image = Screen.Capture(270);
        using var bitmap = SKBitmap.FromImage(image);
        return
        [
            .. bitmap.Pixels.Index().Where(pixel => pixel.Item != SKColors.Black)
                .Select(pixel => (pixel.Index % image.Width, pixel.Index / image.Width)),
        ];
    }
}
