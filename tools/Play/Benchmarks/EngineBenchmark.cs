using System.Diagnostics;
using Kelvory.Desktop.Sdl;
using Kelvory.Engine;
using Kelvory.Engine.Drawing;
using SkiaSharp;

namespace Kelvory.Play.Benchmarks;

/// <summary>
/// What the engine costs: one scene drawn straight with SkiaSharp, and the same built from scene objects and user
/// interface. The two take turns frame by frame, so that a busy machine slows both alike.
/// </summary>
internal static class EngineBenchmark
{
    private const double MostRatio = 1.25;
    private const int WarmingFrames = 150;
    private const int Frames = 300;

    /// <summary>Prints the results; false if the engine is too slow or a quiet frame allocates.</summary>
    public static bool Run()
    {
        using var surface = new HiddenSurface(540, 960);
        Loop.Reset();
        using var straight = new StraightScene();
        var engine = new EngineScene();
        List<double> straightTimes = [], engineTimes = [];
        for (int frame = 0; frame < WarmingFrames + Frames; frame++)
        {
            straightTimes.Add(Time(straight.Move, straight.Draw, frame));
            engineTimes.Add(Time(engine.Move, engine.Draw, frame));
        }

        long before = GC.GetAllocatedBytesForCurrentThread();
        engine.Draw(surface.Canvas);
        long allocated = GC.GetAllocatedBytesForCurrentThread() - before;

        double straightTime = straightTimes.Skip(WarmingFrames).Median();
        double engineTime = engineTimes.Skip(WarmingFrames).Median();
        double ratio = engineTime / straightTime;
        Console.WriteLine($"straight  {straightTime:0.00} ms a frame");
        Console.WriteLine($"engine    {engineTime:0.00} ms, {Screen.Quads} quads in {Screen.Batches} batches");
        Console.WriteLine($"ratio     {ratio:0.00} (at most {MostRatio})");
        Console.WriteLine($"a quiet frame allocates {allocated} bytes");
        return ratio <= MostRatio && allocated == 0;

        double Time(Action<int> move, Action<SKCanvas> draw, int frame)
        {
            long start = Stopwatch.GetTimestamp();
            move(frame);
            draw(surface.Canvas);
            surface.Finish();
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
    }
}
