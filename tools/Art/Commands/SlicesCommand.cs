using Kelvory.Art.Packing;
using Kelvory.Art.Windows;
using SkiaSharp;

namespace Kelvory.Art.Commands;

/// <summary>
/// Window parts are stretched between their borders. Each one, stretched, must look like the same part drawn at that
/// size; a border set too narrow shows here and not on a player's screen.
/// </summary>
public sealed class SlicesCommand : ICommand
{
    private const int Wider = 130, Taller = 70, Tolerance = 12;

    public string Name => "slices";

    public string Help => "stretches every window part and compares it with the same part drawn larger";

    public bool Run(string folder, string[] arguments)
    {
        bool good = true;
        foreach (var part in WindowSkin.All().Where(p => p.Left > 0))
        {
            int taller = part.Top + part.Bottom >= part.Height ? 0 : Taller;
            using var small = Render(part, part.Width, part.Height);
            using var large = Render(part, part.Width + Wider, part.Height + taller);
            int wrong = 0;
            for (int y = 0; y < large.Height; y++)
            {
                for (int x = 0; x < large.Width; x++)
                {
                    int fromX = Source(x, large.Width, Wider, part.Left, part.Right),
                        fromY = Source(y, large.Height, taller, part.Top, part.Bottom);
                    if (Differ(large.GetPixel(x, y), small.GetPixel(fromX, fromY)))
                        wrong++;
                }
            }

            if (wrong > 0)
                Console.WriteLine($"{part.Name}: {wrong} pixels differ");
            good &= wrong == 0;
        }

        return good;
    }

    /// <summary>The pixel that a stretched part shows at a position.</summary>
    private static int Source(int at, int size, int stretched, int before, int after)
    {
        if (at < before)
            return at;
        return at >= size - after ? at - stretched : before + (size - stretched - before - after) / 2;
    }

    private static bool Differ(SKColor a, SKColor b) =>
        Math.Abs(a.Red - b.Red) > Tolerance || Math.Abs(a.Green - b.Green) > Tolerance
        || Math.Abs(a.Blue - b.Blue) > Tolerance || Math.Abs(a.Alpha - b.Alpha) > Tolerance;

    private static SKBitmap Render(Slice part, int width, int height) =>
        Picture.Framed(part.Name, part.Draw(width, height), width, height).Pixels;
}
