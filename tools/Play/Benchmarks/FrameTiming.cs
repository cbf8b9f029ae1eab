using System.Diagnostics;
using Kelvory.Desktop.Sdl;
using Kelvory.Engine.Drawing;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Benchmarks;

/// <summary>
/// Times the frames of a running game. After each one SkiaSharp draws the same frame again from the finished triangles,
/// which is the lower bound for any game.
/// </summary>
internal static class FrameTiming
{
    private const int WarmingFrames = 300;
    private const int Frames = 600;
    private const double MostMilliseconds = 8;

    /// <summary>
    /// Prints the results; false if frames allocate more than this many bytes, or an error was logged.
    /// </summary>
    public static bool Measure(Session session, HiddenSurface surface, string scene, int mostBytes)
    {
        List<double> whole = new(Frames), bare = new(Frames), busy = new(Frames);
        long allocated = 0;
        for (int frame = -WarmingFrames; frame < Frames; frame++)
        {
            if (frame == 0)
                allocated = GC.GetAllocatedBytesForCurrentThread();
            var busyBefore = Environment.CpuUsage.TotalTime;
            long start = Stopwatch.GetTimestamp();
            session.Step();
            Screen.Draw(surface.Canvas);
            surface.Finish();
            long middle = Stopwatch.GetTimestamp();
            var busyAfter = Environment.CpuUsage.TotalTime;
            Screen.DrawAgain(surface.Canvas);
            surface.Finish();
            if (frame < 0)
                continue;
            whole.Add(Stopwatch.GetElapsedTime(start, middle).TotalMilliseconds);
            busy.Add((busyAfter - busyBefore).TotalMilliseconds);
            bare.Add(Stopwatch.GetElapsedTime(middle).TotalMilliseconds);
        }

        allocated = (GC.GetAllocatedBytesForCurrentThread() - allocated) / Frames;
        Console.WriteLine($"{scene}, {Screen.Quads} quads in {Screen.Batches} batches, "
            + $"{Environment.WorkingSet >> 20} MB of memory");
        Console.WriteLine($"{busy.Median():0.0} ms of processor time a frame, summed over "
            + $"{Environment.ProcessorCount} cores; the quickest frame took {whole.Min():0.00} ms");
        Console.WriteLine($"the budget is {MostMilliseconds} ms and {mostBytes} bytes");
        Console.WriteLine($"frame_ms={whole.Median():0.00} bare_ms={bare.Median():0.00} "
            + $"ratio={whole.Median() / bare.Median():0.00} allocated={allocated}");
        return allocated <= mostBytes && session.Errors.Count == 0;
    }
}
