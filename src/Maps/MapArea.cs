namespace Kelvory.Maps;

/// <summary>An area of the base; positions are relative to <see cref="At"/>, the middle of its footprint.</summary>
public sealed record MapArea
{
    public required int Id { get; init; }

    /// <summary>The field of the era view that describes this area.</summary>
    public required string Name { get; init; }

    public required string At { get; init; }

    /// <summary>Footprint: length right-down, length left-down.</summary>
    public required string Size { get; init; }

    /// <summary>
    /// How far the sprite rises above the ground; with the footprint it makes the shape that takes clicks.
    /// </summary>
    public double Height { get; init; } = .6;

    /// <summary>Where the camera, the label and the upgrade effects aim.</summary>
    public string Center { get; init; } = "0,0.4";

    /// <summary>The sprite that is shown once the area is open.</summary>
    public string? Model { get; init; }

    /// <summary>What grows here until the area can be opened.</summary>
    public Dictionary<string, string> Wild { get; init; } = [];

    /// <summary>The sprite that is shown while the area can be opened.</summary>
    public string? Site { get; init; }

    /// <summary>The part that people walk on, drawn below everybody.</summary>
    public string? Floor { get; init; }

    /// <summary>Where the hero of a training area stands.</summary>
    public string? Manager { get; init; }

    /// <summary>The stations: where the gear stands, with the trainee beside it.</summary>
    public string? Stations { get; init; }

    /// <summary>
    /// The gear of a station; several names are drawn on top of each other. Sets separated by "|" take turns.
    /// </summary>
    public string? Gear { get; init; }

    /// <summary>
    /// The kind of way point that sets a trainee to work without a stand-in; kinds separated by "|" take turns.
    /// </summary>
    public string? Act { get; init; }

    /// <summary>From the gear to the trainee.</summary>
    public string Trainee { get; init; } = "-0.55,0";

    /// <summary>Further things that stand here once the area is open: traps, carts, goblets.</summary>
    public Dictionary<string, string> Props { get; init; } = [];

    /// <summary>Figures that live here once the area is open: "barkeeper", or "bard:Cheer" with what he does.</summary>
    public Dictionary<string, string> People { get; init; } = [];

    /// <summary>Queues: the position at the desk or door of each.</summary>
    public string? Queues { get; init; }

    /// <summary>The offset from one waiting position to the next one behind it.</summary>
    public string Behind { get; init; } = "-0.68,-0.34";

    /// <summary>The walker status whose path ends in this area's queue, for camps and the tavern.</summary>
    public string? Walk { get; init; }

    /// <summary>Where people leave the area after training.</summary>
    public string? Exit { get; init; }

    /// <summary>Further named positions, as the area's view configuration calls them.</summary>
    public Dictionary<string, string> Places { get; init; } = [];

    public Spot Middle => Spot.Parse(At);

    public IEnumerable<Spot> StationSpots => Spot.ParseAll(Stations).Select(s => Middle + s);

    public string[] GearAt(int station) => InTurn(Gear, station)?.Split(' ') ?? [];

    public string? ActAt(int station) => InTurn(Act, station);

    private static string? InTurn(string? choices, int station) =>
        choices?.Split('|') is { } all ? all[station % all.Length] : null;
}
