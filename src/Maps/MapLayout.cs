using System.Globalization;
using System.Text.Json;

namespace Kelvory.Maps;

/// <summary>The home base of one era, read from "map_era2.json" and so on.</summary>
public sealed record MapLayout
{
    public required int Era { get; init; }

    /// <summary>Where the camera stands when the game starts.</summary>
    public required string Camera { get; init; }

    /// <summary>Half the height that it sees then, in map units.</summary>
    public required float CameraSize { get; init; }

    public required MapLimits Limits { get; init; }

    public required string Spawn { get; init; }

    public required string Leave { get; init; }

    public required MapGround Ground { get; init; }

    public required MapArea[] Areas { get; init; }

    /// <summary>The junctions of the roads, by name.</summary>
    public required Dictionary<string, string> Knots { get; init; }

    /// <summary>
    /// Paths by walker status. A word is a position with an optional kind before it and a draw order behind it: "gate",
    /// "dispense@w1", "road@-3.5,12!-1", "act_run@31:0.4,1" (relative to area 31), "queue@21" or "queue@1.2" (all
    /// waiting places and the desk of that area's queue).
    /// </summary>
    public required Dictionary<string, string> Walks { get; init; }

    /// <summary>Sprites that people walk on, outside of areas: bridges and the pier.</summary>
    public required Dictionary<string, string> Flats { get; init; }

    /// <summary>Standing things and where they stand.</summary>
    public required Dictionary<string, string> Things { get; init; }

    /// <summary>Things above the ground: "x,y,height", sorted by the position below them.</summary>
    public Dictionary<string, string> Raised { get; init; } = [];

    /// <summary>The address of an era's layout, among the sources and in the built content alike.</summary>
    public static string Address(int era) => $"maps/map_era{era}.json";

    public static MapLayout Parse(string json) =>
        JsonSerializer.Deserialize<MapLayout>(json, JsonSerializerOptions.Web)
        ?? throw new JsonException("The map layout is empty");

    public MapArea Area(int id) => Areas.First(a => a.Id == id);

    /// <summary>
    /// Every path with its way points written out. Each station of a camp gets its own, unless the camp has one course
    /// for all.
    /// </summary>
    public Dictionary<string, List<WayPoint>> Paths()
    {
        var paths = Walks.ToDictionary(w => w.Key, w => w.Value.Split(' ').SelectMany(Points).ToList());
        foreach (var area in Areas.Where(a => a.Walk != null && !paths.ContainsKey($"{a.Walk}/训练0")))
        {
            var trainee = Spot.Parse(area.Trainee);
            int index = 0;
            foreach (var station in area.StationSpots)
            {
                WayPoint[] act = area.ActAt(index) is { } kind ? [new(kind, station + trainee)] : [];
                paths.Add($"{area.Walk}/训练{index}",
                [
                    .. act,
                    new("training", station + trainee, index),
                    new("road", area.Middle + Spot.Parse(area.Exit!)),
                ]);
                index++;
            }
        }

        return paths;
    }

    private IEnumerable<WayPoint> Points(string word)
    {
        int? order = null;
        int mark = word.IndexOf('!');
        if (mark > 0)
            (order, word) = (int.Parse(word[(mark + 1)..], CultureInfo.InvariantCulture), word[..mark]);
        int at = word.IndexOf('@');
        string kind = at < 0 ? "road" : word[..at], place = word[(at + 1)..];
        return kind == "queue" ? Queue(place) : [new(kind, Place(place), 0, order)];
    }

    private IEnumerable<WayPoint> Queue(string place)
    {
        string[] part = place.Split('.');
        var area = Area(int.Parse(part[0], CultureInfo.InvariantCulture));
        int number = part.Length > 1 ? int.Parse(part[1], CultureInfo.InvariantCulture) - 1 : 0;
        var desk = area.Middle + Spot.ParseAll(area.Queues)[number];
        for (int k = 4; k > 0; k--)
            yield return new($"sequence{k}", desk + Spot.Parse(area.Behind) * k);
        yield return new("study", desk);
    }

    private Spot Place(string place)
    {
        if (Knots.TryGetValue(place, out string? knot))
            return Spot.Parse(knot);
        int colon = place.IndexOf(':');
        if (colon < 0)
            return Spot.Parse(place);
        return Area(int.Parse(place[..colon], CultureInfo.InvariantCulture)).Middle + Spot.Parse(place[(colon + 1)..]);
    }
}
