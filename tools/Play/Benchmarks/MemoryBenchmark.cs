using Kelvory.Desktop.Sdl;
using Kelvory.Engine.Drawing;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Benchmarks;

/// <summary>
/// Whether the game leaks: the memory of the whole process through the first hour, with one frame drawn for each
/// second, so that textures and glyphs count too.
/// </summary>
internal static class MemoryBenchmark
{
    private const long MostMegabytes = 600;
    private const long MostGrowth = 20;

    /// <summary>Prints the results; false if it takes or gains too much, or the game logged an error.</summary>
    public static bool Run()
    {
        using var surface = new HiddenSurface(540, 960);
        using var session = new Session(new Options());
        List<long> megabytes = [];
        for (int minute = 10; minute <= 60; minute += 10)
        {
            for (int second = 0; second < 600; second++)
            {
                session.Play(1);
                Screen.Draw(surface.Canvas);
                surface.Finish();
            }

            megabytes.Add(Environment.WorkingSet >> 20);
            Console.WriteLine($"minute {minute}: {megabytes[^1]} MB");
        }

        long growth = megabytes[^1] - megabytes[0];
        Console.WriteLine($"{megabytes.Max()} MB (at most {MostMegabytes}), grown by {growth} (at most {MostGrowth})");
        return megabytes.Max() <= MostMegabytes && growth <= MostGrowth && session.Errors.Count == 0;
    }
}
