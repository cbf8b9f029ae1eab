using System.Globalization;
using System.Text.Json;

namespace Kit;

/// <summary>A place in map units: 1 unit = 100 pixels at the closest view, y goes up.</summary>
public readonly record struct Spot(double X, double Y)
{
    public static Spot operator +(Spot a, Spot b) => new(a.X + b.X, a.Y + b.Y);

    public static Spot operator *(Spot a, double k) => new(a.X * k, a.Y * k);

    /// <summary>"x,y"</summary>
    public static Spot Parse(string text)
    {
        int comma = text.IndexOf(',');
        return new(Number(text[..comma]), Number(text[(comma + 1)..]));
    }

    /// <summary>"x,y,height x,y,height ..."</summary>
    public static IEnumerable<(Spot Foot, double Height)> ParseRaised(string text) =>
        text.Split(' ').Select(t => (Parse(t[..t.LastIndexOf(',')]), Number(t[(t.LastIndexOf(',') + 1)..])));

    /// <summary>"x,y x,y ..."</summary>
    public static Spot[] ParseAll(string? text) =>
        [.. (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Parse)];

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}

/// <summary>One way point of a walker's path.</summary>
/// <param name="Kind">road, dispense, study, sequence1 to 4, training, act_run and so on.</param>
/// <param name="Index">The training place that a "training" point belongs to.</param>
/// <param name="Order">The draw order that a walker takes here, if any: -1 hides him inside a house, 0 shows
/// him.</param>
public sealed record WayPoint(string Kind, Spot At, int Index = 0, int? Order = null);

/// <summary>An area of the base; places are relative to <see cref="At"/>, the middle of its footprint.</summary>
public sealed record MapArea
{
    public required int Id { get; init; }

    /// <summary>The field of the era view that describes this area.</summary>
    public required string Name { get; init; }

    public required string At { get; init; }

    /// <summary>Footprint: length right-down, length left-down.</summary>
    public required string Size { get; init; }

    /// <summary>
    /// How far the picture rises above the ground; with the footprint it makes the shape that takes clicks.
    /// </summary>
    public double Height { get; init; } = .6;

    /// <summary>Where the camera, the head label and the upgrade effects aim.</summary>
    public string Center { get; init; } = "0,0.4";

    /// <summary>The picture that stands here once the area is open.</summary>
    public string? Model { get; init; }

    /// <summary>What grows here until the area can be opened.</summary>
    public Dictionary<string, string> Wild { get; init; } = [];

    /// <summary>The picture that stands here while the area can be opened.</summary>
    public string? Site { get; init; }

    /// <summary>The part that people walk on, drawn below everybody.</summary>
    public string? Floor { get; init; }

    /// <summary>Where the manager of a training area stands.</summary>
    public string? Manager { get; init; }

    /// <summary>Training places: where the gear stands, with the trainee beside it.</summary>
    public string? Stations { get; init; }

    /// <summary>The gear of a training place; several names are drawn on top of each other.</summary>
    public string? Gear { get; init; }

    /// <summary>From the gear to the trainee.</summary>
    public string Trainee { get; init; } = "-0.55,0";

    /// <summary>Further things that stand here once the area is open: traps, carts, goblets.</summary>
    public Dictionary<string, string> Props { get; init; } = [];

    /// <summary>Queues: the place at the desk or door of each.</summary>
    public string? Queues { get; init; }

    /// <summary>From one waiting place to the next one behind it.</summary>
    public string Behind { get; init; } = "-0.68,-0.34";

    /// <summary>The walker status whose path ends in this area's queue, for camps and the tavern.</summary>
    public string? Walk { get; init; }

    /// <summary>Where people leave the area after training.</summary>
    public string? Exit { get; init; }

    /// <summary>Further named places, as the area's view configuration calls them.</summary>
    public Dictionary<string, string> Places { get; init; } = [];

    public Spot Middle => Spot.Parse(At);

    public IEnumerable<Spot> StationSpots => Spot.ParseAll(Stations).Select(s => Middle + s);
}

/// <summary>What the kit paints the ground from; the game only needs the finished picture.</summary>
public sealed record MapGround
{
    public required string Picture { get; init; }

    /// <summary>Upper left corner and size in map units.</summary>
    public required string At { get; init; }

    public required string Size { get; init; }

    public required int PixelsPerUnit { get; init; }

    public required string Sea { get; init; }

    /// <summary>The home island first, then the small ones around it.</summary>
    public required string[] Shores { get; init; }

    public string[] Water { get; init; } = [];

    /// <summary>"width: x,y x,y ..."</summary>
    public string[] Roads { get; init; } = [];

    /// <summary>"radius: x,y": round paved squares.</summary>
    public string[] Plazas { get; init; } = [];

    public string[] Beaches { get; init; } = [];

    /// <summary>"crop colour: four corners"</summary>
    public string[] Fields { get; init; } = [];

    public string[] Hills { get; init; } = [];
}

/// <summary>The home base of one era, read from "map_era2.json" and so on.</summary>
public sealed record MapLayout
{
    public required int Era { get; init; }

    /// <summary>Where the camera stands when the game starts.</summary>
    public required string Camera { get; init; }

    public required string Spawn { get; init; }

    public required string Leave { get; init; }

    public required MapGround Ground { get; init; }

    public required MapArea[] Areas { get; init; }

    /// <summary>Knots of the roads by name.</summary>
    public required Dictionary<string, string> Knots { get; init; }

    /// <summary>
    /// Paths by walker status. A word is a place with an optional kind before it and a draw order behind it: "gate",
    /// "dispense@w1", "road@-3.5,12!-1", "act_run@31:0.4,1" (relative to area 31), "queue@21" or "queue@1.2" (all
    /// waiting places and the desk of that area's queue).
    /// </summary>
    public required Dictionary<string, string> Walks { get; init; }

    /// <summary>Pictures that people walk on, outside of areas: bridges and the pier.</summary>
    public required Dictionary<string, string> Flats { get; init; }

    /// <summary>Standing things and where they stand.</summary>
    public required Dictionary<string, string> Things { get; init; }

    /// <summary>Things above the ground: "x,y,height", sorted by the place below them.</summary>
    public Dictionary<string, string> Raised { get; init; } = [];

    public static MapLayout Load(int era) => JsonSerializer.Deserialize<MapLayout>(
        File.ReadAllText(Checkout.Source($"maps/map_era{era}.json")), new JsonSerializerOptions(JsonSerializerDefaults.Web))!;

    public MapArea Area(int id) => Areas.First(a => a.Id == id);

    /// <summary>
    /// Every path with its way points written out. Each training place of a camp gets its own, unless the camp has one
    /// course for all.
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
                paths.Add($"{area.Walk}/训练{index}",
                [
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
