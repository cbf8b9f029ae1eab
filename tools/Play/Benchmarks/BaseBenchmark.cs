using System.Numerics;
using Kelvory.Desktop.Sdl;
using Kelvory.Game.BaseMap.Orders.Voyage;
using Kelvory.Game.Shell;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Benchmarks;

/// <summary>What a frame of the game costs: a grown base under the home screen, stepped and drawn.</summary>
internal static class BaseBenchmark
{
    private const int People = 150;
    private const int HomeLevel = 100;
    private const int MostBytes = 2048;

    // The boat show runs for the whole measurement.
    private const int ShowSeconds = 600;
    private const int SecondsToTheFight = 6;

    /// <summary>Among the camps, where most is going on.</summary>
    private static readonly Vector2 Middle = new(-3, 19);

    /// <summary>
    /// Prints the results; false if frames allocate too much, the base never got that full, or the game logged an
    /// error. Time does not fail it, because that depends on what else the machine does.
    /// </summary>
    public static bool Run()
    {
        using var surface = new HiddenSurface(540, 960);
        using var session = new Session(new Options { FramesPerSecond = 60 });
        Sponsor.BuildUpTo(session, HomeLevel);
        while (Session.People.Count < People && session.Ledger.Seconds < 600)
            session.Play(1);
        int people = Session.People.Count;
        GameApp.SendCommand(new Command_show_start { showTime = ShowSeconds });
        session.Play(SecondsToTheFight);
        CameraManager.FocusPos(Middle);

        return FrameTiming.Measure(session, surface, $"{people} people", MostBytes) && people >= People;
    }
}
