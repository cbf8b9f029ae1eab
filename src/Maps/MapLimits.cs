namespace Kelvory.Maps;

/// <summary>How far the player can drag the camera.</summary>
public sealed record MapLimits
{
    /// <summary>Lower left corner of the rectangle that the whole view stays in.</summary>
    public required string Min { get; init; }

    public required string Max { get; init; }

    /// <summary>"x,y x,y": the middle of the view stays to the left of each line, which cuts off empty sea.</summary>
    public string[] Lines { get; init; } = [];
}
