/*
 * Plays one game through a Session and prints a table of its progress with a summary. Run first
 * builds up the level and then the era, and after that plays from stop to stop, where a stop is a
 * table row or a picture. The session's ledger sums up from the start, so each row is the
 * difference between two copies of it.
 */
using System.Diagnostics;
using Kelvory.Engine.Drawing;
using Kelvory.Game.Areas.Rules;
using Kelvory.Game.Config;
using Kelvory.Game.Shell.Cameras;
using Kelvory.Play.Playing;

namespace Kelvory.Play;

/// <summary>Plays as the command line says, and prints what a player would have.</summary>
public static class Playthrough
{
    private const int MinutesPerRow = 5;
    private const int FirstMinutes = 15;

    /// <summary>False if the game logged an error.</summary>
    public static bool Run(Options options, TextWriter output)
    {
        using var session = new Session(options);
        if (options.Level > 0)
            Sponsor.BuildUpTo(session, options.Level);
        while (Session.Home.EvolutionLv.Value < options.Era)
            session.EnterNextEra();
        if (options.Look is var (place, size))
            CameraManager.FocusPos(place, TweenOrthoSize: true, size: size);

        // For 12 minutes the rows fall at 5, 10 and 12. The empty file name marks a stop as a row.
        var rows = Enumerable.Range(1, (int)Math.Ceiling(options.Minutes / MinutesPerRow))
            .Select(row => (Minute: Math.Min(row * MinutesPerRow, options.Minutes), File: ""));
        var watch = new Stopwatch();
        // Walkers can already pay during the build-up, so the first row counts from this copy and
        // not from zero.
        var before = session.Ledger;
        output.WriteLine("minute  level  people  bought  shown/min  brought/min  heap/MB");
        foreach (var (minute, file) in rows.Concat(options.Pictures).OrderBy(stop => stop.Minute))
        {
            watch.Start();
            // Plays only what is missing up to the stop: from second 300 to minute 7 that is 120
            // seconds.
            session.Play(minute * 60 - session.Ledger.Seconds);
            watch.Stop();
            // A picture leaves the earlier ledger copy alone, so the next row still covers its
            // whole span.
            if (file != "")
            {
                Screen.Save(file, options.PictureWidth);
                continue;
            }

            output.WriteLine(Row(minute, session.Ledger - before));
            before = session.Ledger;
        }

        output.WriteLine(
            $"walkers brought {session.Ledger.Brought:0} coins, {session.Ledger.Share:0%} of the income shown");
        output.WriteLine($"longest time without something to buy: {Wait(session.LongestWait(FirstMinutes * 60))} "
            + $"in the first {FirstMinutes} minutes, {Wait(session.LongestWait(double.MaxValue))} in all");
        // Taken before Quit, which runs further frames; errors are counted after it, so those
        // logged while closing count too.
        string state = $"level={Session.Home.FactoryLevel.Value} coins={Session.Home.Coin.Value:0} "
            + $"income={IncomeUtil.current_income:0} people={Session.People.Count} areas={BuiltAreas()}";
        session.Quit();
        output.WriteLine($"{state} errors={session.Errors.Count} seconds={watch.Elapsed.TotalSeconds:0.00}");
        return session.Errors.Count == 0;
    }

    /// <summary>
    /// Scales the sums to a minute: 600 coins over 300 seconds show as 120. The forced collection
    /// keeps garbage out of the heap column.
    /// </summary>
    private static string Row(double minute, Ledger span) =>
        $"{minute,6:0.#}{Session.Home.FactoryLevel.Value,7}{Session.People.Count,8}{span.Purchases,8}"
        + $"{span.Shown * 60 / span.Seconds,11:0}{span.Brought * 60 / span.Seconds,13:0}"
        + $"{GC.GetTotalMemory(forceFullCollection: true) / 1e6,9:0.0}";

    private static string Wait((double From, double Seconds) wait) =>
        $"{wait.Seconds:0} s (from minute {wait.From / 60:0.0})";

    private static int BuiltAreas() =>
        TableManager.It.table.BuildingBaseData.Count(area => Session.Home.RankOf(area.ID) > 0);
}
