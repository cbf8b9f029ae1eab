/*
 * Run plays its scenes in a fixed order in one session, and each scene needs the state that the
 * former left: the chest is looked up in the opened shop, and the cards in the opened chest.
 * Measure gives every scene the same frame, which is the scene's own action, a step of the session
 * and the drawing, and prints the times. Only the verdict on scrolling and the errors of the
 * session decide the result; the other scenes are just reported.
 */
using System.Diagnostics;
using System.Numerics;
using Kelvory.Desktop.Sdl;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Input;
using Kelvory.Game.Rewards.Features;
using Kelvory.Game.Shell;
using Kelvory.Game.Shop;
using Kelvory.Game.Shop.Chests;
using Kelvory.Game.Ui;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Benchmarks;

/// <summary>
/// The frames of the shop with all its shelves, over the running base: its first opening, the wheel turned up and down,
/// and ten gold chests opened card by card.
/// </summary>
internal static class ShopBenchmark
{
    /// <summary>
    /// Sets both the pace of the session and the number of frames in a scene, so that a scene's
    /// seconds are seconds of play.
    /// </summary>
    private const int FrameRate = 60;
    private const double FrameMilliseconds = 1000.0 / FrameRate;
    private const int FramesEachWay = 40;

    private static readonly E_unlock[] Shelves =
    [
        E_unlock.商城_经理箱子, E_unlock.商城_钻石, E_unlock.商城_金币收益, E_unlock.商城_经理币, E_unlock.商城_升星币,
        E_unlock.商城_矿石,
    ];

    /// <summary>Prints the results; false if more than one frame in a hundred came late while it scrolled.</summary>
    public static bool Run()
    {
        using var surface = new HiddenSurface(540, 960);
        using var session = new Session(new Options { FramesPerSecond = FrameRate });
        // Must come before the shop opens, so that the measured opening already has these shelves
        // unlocked.
        foreach (var shelf in Shelves)
            GameApp.GetUtility<UnlockUtility>().SetForceUnlock(shelf);
        Pointer.Move(Screen.Area.Center);

        Measure("warming up", seconds: 2, _ => { });
        Measure("the base alone", seconds: 4, _ => { });
        Measure("the shop opens", seconds: 1, frame => At(frame, Panel_Shop.OpenAtTop));
        // Frames 0 to 39 scroll down, 40 to 79 up, and so on. The 300 frames make seven full
        // stretches and a last one of 20 frames, upwards.
        bool isSmooth = Measure("the shop scrolls", seconds: 5,
            frame => Pointer.Scroll(frame / FramesEachWay % 2 == 0 ? -Vector2.UnitY : Vector2.UnitY));
        // Can be looked up only now, since the scene before the scrolling opened the panel.
        var gold = UIManager.It.Find<Panel_Shop>()!.chestContent.items[1];
        Measure("a chest appears", seconds: 1,
            frame => At(frame, () => gold.OpenChest(Chest.MostAtOnce, OpenChestContent2.OpenType.Cost)));
        var chest = UIManager.It.Find<OpenChestContent2>()!;
        // Asked for in each of the 300 frames, not once for each card.
        Measure("its cards turn", seconds: 5, _ => chest.OpenNext());
        return isSmooth && session.Errors.Count == 0;

        bool Measure(string scene, int seconds, Action<int> act)
        {
            double[] times = new double[seconds * FrameRate];
            var busy = Environment.CpuUsage.TotalTime;
            for (int frame = 0; frame < times.Length; frame++)
            {
                long start = Stopwatch.GetTimestamp();
                act(frame);
                session.Step();
                Screen.Draw(surface.Canvas);
                surface.Finish();
                times[frame] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            }

            // Processor time sums all threads of the process, so a frame's share can be longer
            // than the frame itself took.
            busy = (Environment.CpuUsage.TotalTime - busy) / times.Length;
            int late = times.Count(time => time > FrameMilliseconds);
            Console.WriteLine($"{scene,-18} median {times.Median(),5:0.0} ms, longest {times.Max(),5:0.0} ms, "
                + $"{late} of {times.Length} frames late; {busy.TotalMilliseconds:0.0} ms of processor time a frame");
            return late * 100 <= times.Length;
        }
    }

    /// <summary>
    /// Puts a single action inside a measured scene: its cost falls into the first frame, and the
    /// other frames show what follows from it.
    /// </summary>
    private static void At(int frame, Action first)
    {
        if (frame == 0)
            first();
    }
}
