using System.Diagnostics;
using Kelvory.Engine;
using Kelvory.Play.Playing;
using Microsoft.Extensions.Time.Testing;

namespace Kelvory.Play.Journey;

/// <summary>Plays a new game for one long evening, then another for days in four visits a day, and reports both.</summary>
public static class JourneyRun
{
    public const int VisitMinutes = 20;

    /// <summary>When the visits begin, in hours after the first of the day.</summary>
    private static readonly double[] VisitHours = [0, 4.5, 10, 14];

    public static int MinutesADay => VisitMinutes * VisitHours.Length;

    /// <summary>False if the player got stuck or the game logged an error.</summary>
    public static bool Run(Options options, TextWriter output) =>
        PlayEvening(options with { Folder = null, Pictures = [] }, output) & PlayDays(options, output);

    /// <summary>Many play a new game for longer than a visit, and offline income does not help them on.</summary>
    private static bool PlayEvening(Options options, TextWriter output)
    {
        using var machine = new Machine(options, new FakeTimeProvider(Machine.NewGame));
        var player = new Player(machine, options, output);
        player.Visit(News.Minutes * 60);
        output.WriteLine($"one sitting of {News.Minutes} minutes: {player.Pace.News}; {Outcome(player, machine)}");
        return IsSound(player, machine);
    }

    private static bool PlayDays(Options options, TextWriter output)
    {
        using var machine = new Machine(options, new FakeTimeProvider(Machine.NewGame));
        var player = new Player(machine, options, output);
        var watch = Stopwatch.StartNew();
        string standing = "";
        for (int day = 1; day <= options.Days; day++)
        {
            var begun = watch.Elapsed;
            foreach (double hour in VisitHours)
            {
                machine.Wall.SetUtcNow(Machine.NewGame.AddDays(day - 1).AddHours(hour));
                player.Visit(VisitMinutes * 60);
                standing = $"day={day} {Standing.Line}";
            }

            var (power, running) = (Standing.Power, HeapMegabytes());
            Loop.Reset();
            output.WriteLine($"{standing} power={power} heap={running:0} left={HeapMegabytes():0.0} "
                + $"seconds={(watch.Elapsed - begun).TotalSeconds:0.0}");
        }

        player.Pace.Report(output);
        player.Windows.Report(output);
        output.WriteLine($"{standing} windows={player.Windows.Tally} {Outcome(player, machine)} "
            + $"seconds={watch.Elapsed.TotalSeconds:0.0}");
        return IsSound(player, machine);
    }

    private static bool IsSound(Player player, Machine machine) => player.Stuck == 0 && machine.Errors.Count == 0;

    private static string Outcome(Player player, Machine machine) =>
        $"stuck={player.Stuck} errors={machine.Errors.Count}";

    private static double HeapMegabytes() => GC.GetTotalMemory(forceFullCollection: true) / 1e6;
}
