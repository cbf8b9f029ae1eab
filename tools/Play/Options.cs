using System.Numerics;

namespace Kelvory.Play;

/// <summary>How a game is played; <see cref="PlayCommand"/> describes each option.</summary>
public sealed record Options
{
    /// <summary>Null for a new game that is kept in memory.</summary>
    public string? Folder { get; init; }

    public double Minutes { get; init; } = 60;

    /// <summary>The length of a journey.</summary>
    public int Days { get; init; } = 1;

    public int Seed { get; init; } = 1;

    public int FramesPerSecond { get; init; } = 20;

    public int Era { get; init; }

    public int Level { get; init; }

    public IReadOnlyList<(double Minute, string File)> Pictures { get; init; } = [];

    /// <summary>Pictures are upright, as the game is: this is the widest that fits the size.</summary>
    public int PictureWidth { get; init; } = 540;

    public (Vector2 Place, float Size)? Look { get; init; }

    /// <summary>The choice of the battle's speed button: 1, 2 or 4.</summary>
    public int BattleSpeed { get; init; } = 1;

    public string Language { get; init; } = "zh";
}
