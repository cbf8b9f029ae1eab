/*
 * Scroll runs a single frame: it turns the wheel, steps the loop, draws and finishes the surface.
 * Run calls it first for some frames whose times are dropped, then puts the list back to its top
 * and keeps the times until the end is reached. The time of the whole frame decides the result,
 * while the time without drawing is only printed.
 */
using System.Diagnostics;
using System.Numerics;
using Kelvory.Desktop.Sdl;
using Kelvory.Engine;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Engine.Ui.Controls;
using Kelvory.Game.Shell;

namespace Kelvory.Play.Benchmarks;

/// <summary>
/// Turns the wheel over the gallery's list of 1,000 rows, a notch in each frame, from its top to its end.
/// </summary>
internal static class ListBenchmark
{
    private const double FrameMilliseconds = 1000.0 / Application.FrameRate;
    private const int WarmingFrames = 60;

    /// <summary>Prints the results; false if more than one frame in a hundred came late.</summary>
    public static bool Run()
    {
        using var surface = new HiddenSurface(540, 960);
        Loop.Reset();
        var list = Templates.Preview("Gallery/List", GameHost.OpenEmptyScreen()).GetBelow<ScrollView>()!;
        Pointer.Move(Screen.Area.Center);
        for (int frame = 0; frame < WarmingFrames; frame++)
            Scroll();

        // Y is 1 at the top and falls towards 0 at the end, so this undoes what the warming frames
        // scrolled.
        list.NormalizedPosition = Vector2.UnitY;
        List<(double Step, double Whole)> times = [];
        // The small margin ends the loop even if rounding keeps the position from reaching exactly
        // 0.
        while (list.NormalizedPosition.Y > 1e-4)
            times.Add(Scroll());

        double[] whole = [.. times.Select(one => one.Whole)];
        int late = whole.Count(time => time > FrameMilliseconds);
        Console.WriteLine($"{whole.Length} frames with {list.Content!.Object.Children.Count - 1} cells, {late} late");
        Console.WriteLine($"a frame: median {whole.Median():0.00} ms, longest {whole.Max():0.00} ms");
        Console.WriteLine($"of that without drawing: {times.Average(one => one.Step):0.000} ms");
        // One percent in whole numbers: of 250 frames, 2 late ones give 200 and pass, 3 give 300
        // and fail.
        return late * 100 <= whole.Length;

        (double Step, double Whole) Scroll()
        {
            long start = Stopwatch.GetTimestamp();
            Pointer.Scroll(-Vector2.UnitY);
            Loop.Step(1f / Application.FrameRate);
            // Taken before drawing, so Step is a part of Whole and not an addition to it.
            double step = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            Screen.Draw(surface.Canvas);
            surface.Finish();
            return (step, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
    }
}
