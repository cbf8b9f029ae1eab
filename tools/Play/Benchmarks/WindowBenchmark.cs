using System.Diagnostics;
using Kelvory.Desktop.Sdl;
using Kelvory.Engine;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Storage;
using Kelvory.Game.Shell;
using Kelvory.Game.Ui;
using Kelvory.Game.Ui.Panels;

namespace Kelvory.Play.Benchmarks;

/// <summary>
/// What the first opening of each window costs in the running game: the call and all frames up to the first in which
/// the window is drawn, beyond what as many frames cost without it.
/// </summary>
internal static class WindowBenchmark
{
    private const double BudgetMilliseconds = 50;

    /// <summary>Two until it shows, and one more for those that fade in from nothing.</summary>
    private const int FramesUntilSeen = 3;

    private const int Resting = 15;

    /// <summary>Prints the results; false if a window is over the budget.</summary>
    /// <param name="names">Templates, in the order of opening; empty for all windows.</param>
    public static bool Run(string[] names)
    {
        using var surface = new HiddenSurface(540, 960);
        Loop.Reset();
        Settings.Set("channel", "unattended");
        // Drawn like the window's start, since textures reach the graphics card only then.
        var startup = GameHost.Start(isWatched: true);
        while (!startup.IsPlayable)
            Frame(surface);

        double worst = 0;
        Console.WriteLine($"{"milliseconds",-46}{"first",7}{"again",7}{"a frame without it",20}");
        var all = Templates.Addresses.Where(address => address.StartsWith("UI/", StringComparison.Ordinal));
        foreach (string address in names.Length > 0 ? names : all)
        {
            double rest = Enumerable.Range(0, Resting).Select(_ => Frame(surface)).Median();
            if (Visit(address, surface) - FramesUntilSeen * rest is not { } first)
                continue;
            double? again = Visit(address, surface) - FramesUntilSeen * rest;
            Console.WriteLine($"{address,-46}{first,7:0.0}{again,7:0.0}{rest,20:0.0}");
            worst = Math.Max(worst, first);
        }

        Console.WriteLine($"worst_ms={worst:0.0}");
        Loop.Reset();
        return worst <= BudgetMilliseconds;
    }

    /// <returns>Milliseconds.</returns>
    private static double Frame(HiddenSurface surface)
    {
        long start = Stopwatch.GetTimestamp();
        Loop.Step(1f / Application.FrameRate);
        Screen.Draw(surface.Canvas);
        surface.Finish();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Opens a new copy with the sample data of its logic, and closes it.</summary>
    /// <returns>Milliseconds until it was visible; null if it is not a window, or is already open.</returns>
    private static double? Visit(string address, HiddenSurface surface)
    {
        long start = Stopwatch.GetTimestamp();
        if (Templates.Load<UIPanel>(address) is not { IsConstView: false } template)
            return null;
        var panel = template.Copy(UIManager.It.GetLayerRoot(UILayer.middle));
        panel.Init();
        panel.Open();
        foreach (var sample in panel.handlers.OfType<ISample>())
            sample.ShowSample();
        for (int frame = 0; frame < FramesUntilSeen; frame++)
            Frame(surface);
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;

        while (panel.State != UIPanel.PanelState.Closed)
        {
            panel.Close();
            Frame(surface);
        }

        panel.Object.Destroy();
        return time;
    }
}
