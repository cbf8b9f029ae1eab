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

    /// <summary>Prints the figures; false if a window is over the budget.</summary>
    /// <param name="names">Templates, in the order of opening; none for all windows.</param>
    public static bool Run(string[] names)
    {
        using var surface = new HiddenSurface(540, 960);
        Loop.Reset();
        Settings.Set("channel", "unattended");
        // Drawn like the window's start, since pictures reach the graphics card only then.
        var startup = GameHost.Start();
        while (!startup.IsPlayable)
            Frame();

        double worst = 0;
        Console.WriteLine($"{"ms",-40}{"opening",9}{"undrawn",9}{"at rest",9}");
        var all = Templates.Addresses.Where(address => address.StartsWith("UI/", StringComparison.Ordinal));
        foreach (string address in names.Length > 0 ? names : all)
        {
            double rest = Enumerable.Range(0, Resting).Select(_ => Frame().Whole).Order().ToList()[Resting / 2];
            long start = Stopwatch.GetTimestamp();
            if (Open(address) is not { } panel)
                continue;
            double undrawn = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            for (int frame = 0; frame < FramesUntilSeen; frame++)
                undrawn += Frame().Step;
            double cost = Stopwatch.GetElapsedTime(start).TotalMilliseconds - FramesUntilSeen * rest;
            Console.WriteLine($"{address,-40}{cost,9:0.0}{undrawn,9:0.0}{rest,9:0.0}");
            worst = Math.Max(worst, cost);
            while (panel.State != UIPanel.PanelState.Closed)
            {
                panel.Close();
                Frame();
            }
        }

        Console.WriteLine($"worst_ms={worst:0.0}");
        Loop.Reset();
        return worst <= BudgetMilliseconds;

        (double Step, double Whole) Frame()
        {
            long start = Stopwatch.GetTimestamp();
            Loop.Step(1f / Application.FrameRate);
            double step = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            Screen.Draw(surface.Canvas);
            surface.Finish();
            return (step, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
    }

    /// <summary>With its sample data. None for the home screen, which is up already.</summary>
    private static UIPanel? Open(string address)
    {
        if (Templates.Load<UIPanel>(address) is not { IsConstView: false } template)
            return null;
        var panel = template.Copy(UIManager.It.GetLayerRoot(UILayer.middle));
        panel.Init();
        panel.Open();
        foreach (var sample in panel.handlers.OfType<ISample>())
            sample.ShowSample();
        return panel;
    }
}
