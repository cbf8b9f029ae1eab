using System.Diagnostics;
using System.Numerics;
using Kelvory.Desktop.Sdl;
using Kelvory.Engine.Drawing;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Benchmarks;

/// <summary>
/// What a frame of the game costs: a grown base under the home screen, stepped and drawn. After each frame SkiaSharp
/// draws the same picture again from the finished triangles, which is what no game could do without.
/// </summary>
internal static class BaseBenchmark
{
    private const int People = 150;
    private const int HomeLevel = 100;
    private const int WarmingFrames = 300;
    private const int Frames = 600;
    private const double MostMilliseconds = 8;
    private const int MostBytes = 2048;

    /// <summary>Among the camps, where most is going on.</summary>
    private static readonly Vector2 Middle = new(-3, 19);

    /// <summary>
    /// Prints the figures; false if frames allocate too much, the base never got that full, or the game logged an
    /// error. Time does not fail it, for that depends on what else the machine does.
    /// </summary>
    public static bool Run()
    {
        using var surface = new HiddenSurface(540, 960);
        using var session = new Session(new Options { FramesPerSecond = 60 });
        Sponsor.BuildUpTo(session, HomeLevel);
        while (Session.People.Count < People && session.Ledger.Seconds < 600)
            session.Play(1);
        int people = Session.People.Count;
        CameraManager.FocusPos(Middle);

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
        Console.WriteLine($"{people} people, {Screen.Quads} quads in {Screen.Batches} batches, "
            + $"{Environment.WorkingSet >> 20} MB of memory");
        Console.WriteLine($"{busy.Median():0.0} ms of processor time a frame, summed over "
            + $"{Environment.ProcessorCount} cores; the quickest frame took {whole.Min():0.00} ms");
        Console.WriteLine($"the budget is {MostMilliseconds} ms and {MostBytes} bytes");
        Console.WriteLine($"frame_ms={whole.Median():0.00} bare_ms={bare.Median():0.00} "
            + $"ratio={whole.Median() / bare.Median():0.00} allocated={allocated}");
        return allocated <= MostBytes && people >= People && session.Errors.Count == 0;
    }
}
