namespace Kelvory.Maps;

/// <summary>What the drawing kit paints the ground from; the game only needs the finished picture.</summary>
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
