using System.Diagnostics;
using Kelvory.Play.Playing;

namespace Kelvory.Play.Battles;

/// <summary>Judges the balance of the campaign in the real game, without drawing.</summary>
public static class CampaignTrial
{
    // The limit of a stage is sought between these factors of the enemy's strength, to within 2 %.
    private const double WeakestEnemy = .5, StrongestEnemy = 2;
    private const int Halvings = 6;

    /// <summary>Fights each stage once. False if a fight did not end, or an error was logged.</summary>
    /// <param name="options">The seed, the frame rate and the battle speed.</param>
    /// <param name="output">Receives a line for each fight, and one that sums them up.</param>
    /// <param name="stages">How many stages to fight, from the first on.</param>
    public static bool FightAll(Options options, TextWriter output, int stages = int.MaxValue)
    {
        var watch = Stopwatch.StartNew();
        using var session = new Session(options);
        var commander = new Commander(session, options);
        List<Commander.Outcome> fights = [];
        foreach (var armies in PlannedArmy.ReadAll().Take(stages))
        {
            var fight = commander.Fight(armies.First());
            fights.Add(fight);
            output.WriteLine(
                $"stage {armies.Key}: {(fight.IsWon ? "won" : "lost")} in {fight.Seconds:0.0} s with {fight.Power}");
        }

        double longest = fights.Max(fight => fight.Seconds);
        output.WriteLine($"fights={fights.Count} won={fights.Count(fight => fight.IsWon)} "
            + $"median={Median(fights.Select(fight => fight.Seconds)):0.0} longest={longest:0.0} "
            + $"errors={session.Errors.Count} seconds={watch.Elapsed.TotalSeconds:0.0}");
        return session.Errors.Count == 0 && longest < Commander.TimeLimit;
    }

    /// <summary>For each stage with several armies, prints the power at which the middle one just wins.</summary>
    public static bool FindLimits(Options options, TextWriter output)
    {
        using var session = new Session(options);
        var commander = new Commander(session, options);
        foreach (var armies in PlannedArmy.ReadAll().Where(armies => armies.Count() > 1))
            output.WriteLine($"stage={armies.Key} limit={Median(armies.Select(army => Limit(commander, army))):0}");
        return session.Errors.Count == 0;
    }

    /// <summary>An army that just beats an enemy of twice the strength would just win with half its power.</summary>
    private static double Limit(Commander commander, PlannedArmy army)
    {
        var (beaten, unbeaten, power) = (WeakestEnemy, StrongestEnemy, 0);
        for (int step = 0; step < Halvings; step++)
        {
            double factor = Math.Sqrt(beaten * unbeaten);
            var fight = commander.Fight(army, factor);
            (beaten, unbeaten, power) = fight.IsWon ? (factor, unbeaten, fight.Power) : (beaten, factor, fight.Power);
        }

        return power / Math.Sqrt(beaten * unbeaten);
    }

    private static double Median(IEnumerable<double> values)
    {
        double[] sorted = [.. values.Order()];
        return sorted[sorted.Length / 2];
    }
}
