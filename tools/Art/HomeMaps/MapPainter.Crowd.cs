using Kelvory.Maps;

namespace Kelvory.Art.HomeMaps;

/// <summary>The trainees at the stations of the area.</summary>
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
                Person(who, spot + Spot.Parse(area.Trainee), motion, random.Next(6) * .2);
        }
    }

    private static string Who(string status) =>
        Array.Find(lines, l => status.Contains(l.Word)) is { Who: { } who } ? who : "recruit";

    private void Person(string who, Spot at, string motion, double time)
    {
        string figure = $"{who}_{era.Wardrobe}", name = $"{figure} {motion} {time:0.##}";
        MapSprites.Add(name, () => MapPeople.Draw(figure, motion, time));
        things.Add((1000 - at.Y, canvas => MapSprites.Draw(canvas, name, X(at), Y(at), Size * .5f)));
    }
}
