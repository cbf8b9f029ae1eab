using Kelvory.Game.Activities.Landmarks;
using Kelvory.Game.BattleModes.Campaign;
using Kelvory.Game.Config;
using Kelvory.Game.Config.Rows;
using Kelvory.Game.Managers;
using Kelvory.Game.Shell;

namespace Kelvory.Play.Journey;

/// <summary>Notes when the player reaches the marks that content/balance is tuned to.</summary>
internal sealed class Pace
{
    private const int BestQuality = 5;

    private static readonly (string Name, Func<bool> IsReached)[] Marks =
    [
        ("home level 10", () => Standing.Level >= 10),
        ("era 3", () => Standing.Era >= 3),
        ("chapter 1", () => Stages.Chapter > 1),
        ("125 main tasks", () => Standing.TasksDone >= 125),
        ("first S hero", () => InstructorRows.All.Exists(IsOwnedOfBestClass)),
        ("era 4", () => Standing.Era >= 4),
        ("all heroes", () => Standing.Heroes == InstructorRows.All.Count),
        ("landmark finished", () => GameApp.GetSystem<LandmarkSystem>().GetScore().Next == int.MaxValue),
        ("home level 150", () => Standing.Level >= 150),
        ("all stages", () => Stages.Next == null),
        ("all main tasks", () => Standing.TasksDone == TableManager.It.table.TaskMainData.Count),
    ];

    private readonly Dictionary<string, double> reachedAfter = [];
    private (double Seconds, double Until) longestLull;
    private int? tasksOfFirstVisit;

    public News News { get; } = new();

    /// <param name="played">Seconds of play since the new game.</param>
    /// <param name="lull">Seconds for which the player has had nothing to do.</param>
    public void Note(double played, double lull)
    {
        News.Note(played);
        if (tasksOfFirstVisit == null && lull > longestLull.Seconds)
            longestLull = (lull, played);
        foreach (var (name, isReached) in Marks)
        {
            if (!reachedAfter.ContainsKey(name) && isReached())
                reachedAfter[name] = played;
        }
    }

    public void EndVisit() => tasksOfFirstVisit ??= Standing.TasksDone;

    public void Report(TextWriter output)
    {
        output.WriteLine($"first visit: {tasksOfFirstVisit} main tasks; at most {longestLull.Seconds:0} s with nothing "
            + $"to do, until minute {longestLull.Until / 60:0.0}");
        output.WriteLine($"first {News.Minutes} minutes: {News}");
        foreach (var (name, _) in Marks)
        {
            output.WriteLine(reachedAfter.TryGetValue(name, out double seconds)
                ? $"{name}: after {seconds / 60 / JourneyRun.MinutesADay:0.0} days ({seconds / 60:0} minutes of play)"
                : $"{name}: not reached");
        }
    }

    private static bool IsOwnedOfBestClass(InstructorBaseData hero) =>
        hero.Quality == BestQuality && InstructorUtil.IsOwned(hero.ID);
}
