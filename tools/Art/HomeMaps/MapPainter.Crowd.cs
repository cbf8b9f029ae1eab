using Kelvory.Maps;

namespace Kelvory.Art.HomeMaps;

/// <summary>The people of a picture: trainees at their places, queues, walkers on every path.</summary>
public sealed partial class MapPainter
{
    /// <summary>What people do in an area; soldiers strike or shoot where nothing else is said.</summary>
    private static readonly Dictionary<int, string> work = new()
    {
        [23] = "push",
        [31] = "run",
        [43] = "",
        [121] = "drink",
        [131] = "read",
        [141] = "sit",
        [151] = "treadmill",
    };

    private static readonly (string Word, string Who)[] lines =
        [("战士", "warrior"), ("射手", "shooter"), ("盾兵", "guard")];

    private readonly Random random = new(5);

    private void Trainees(MapArea area)
    {
        if (area.Walk == null)
            return;

        string motion = work.GetValueOrDefault(area.Id, "attack");
        string[] tavern = [.. lines.Select(l => l.Who)];
        foreach (var spot in area.StationSpots)
        {
            string who = area.Id == 121 ? tavern[random.Next(3)] : Who(area.Walk);
            if (random.Next(5) > 0)
                Person(who, spot + Spot.Parse(area.Trainee), left: false, motion, random.Next(6) * .2);
        }
    }

    private void Walkers(int[] closed)
    {
        foreach (var (status, path) in map.Paths())
        {
            bool inside = status.Contains('/') && !status.StartsWith("招募处", StringComparison.Ordinal);
            if (inside || map.Areas.Any(a => a.Walk == status && closed.Contains(a.Id)))
                continue;

            string who = status.Contains("分配处") ? "recruit" : Who(status);
            for (int k = 0; k < path.Count; k++)
            {
                if (path[k].Kind is "study" or "sequence1" or "sequence2")
                    Person(who, path[k].At, left: false);
                bool hidden = k == 0 || path[k].Order == -1 || path[k - 1].Order == -1;
                if (!hidden && path[k].Kind == "road")
                    Stroll(who, path[k - 1].At, path[k].At);
            }
        }
    }

    private static string Who(string status) =>
        Array.Find(lines, l => status.Contains(l.Word)) is { Who: { } who } ? who : "recruit";

    private void Stroll(string who, Spot from, Spot to)
    {
        double length = Math.Sqrt(Math.Pow(from.X - to.X, 2) + Math.Pow(from.Y - to.Y, 2));
        for (double at = random.NextDouble() * 4; at < length; at += 3 + random.NextDouble() * 5)
            Person(who, from * (1 - at / length) + to * (at / length), to.X < from.X, "walk", random.Next(5) * .11);
    }

    private void Person(string who, Spot at, bool left, string motion = "", double time = 0)
    {
        string figure = $"{who}_{era.Wardrobe}", name = $"{figure} {motion} {time:0.##}";
        MapSprites.Add(name, () => MapPeople.Draw(figure, motion, time));
        things.Add((1000 - at.Y, canvas => MapSprites.Draw(canvas, name, X(at), Y(at), Size * .5f, left)));
    }
}
