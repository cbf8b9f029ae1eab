using System.Text.Json;

namespace Kelvory.Art.SpecialEffects;

/// <summary>
/// A kind of particles. A particle's position depends only on its age, so nothing is stored between frames: position =
/// start + velocity x age + gravity x age² / 2.
/// </summary>
/// <param name="Name">How the game asks for it.</param>
/// <param name="Pictures">Each particle takes one of them.</param>
/// <param name="Burst">Particles at the start.</param>
/// <param name="PerSecond">Particles after that.</param>
/// <param name="Life">Shortest and longest life in seconds.</param>
/// <param name="Speed">Slowest and fastest start, in pixels a second.</param>
/// <param name="Direction">Middle of the directions in degrees; 0 is right, 90 down.</param>
/// <param name="Spread">Degrees from the first to the last direction.</param>
/// <param name="Gravity">Pixels a second, each second; below 0 they rise.</param>
/// <param name="Size">Size at birth and at the end.</param>
public sealed record Emitter(
    string Name, string[] Pictures, int Burst, double PerSecond, double[] Life, double[] Speed, double Direction,
    double Spread, double Gravity, double[] Size)
{
    /// <summary>Degrees a second, to either side.</summary>
    public double Spin { get; init; }

    /// <summary>Width and height of the field in which they start.</summary>
    public double[] Area { get; init; } = [0, 0];

    /// <summary>The fraction of its lifetime, at the end, during which a particle fades out.</summary>
    public double Fade { get; init; } = .3;

    public static readonly Emitter[] All =
    [
        new("sparks", ["bit_spark"], 14, 0, [.3, .6], [120, 320], 0, 360, 200, [1, .2]) { Spin = 180 },
        new("smoke", ["bit_smoke"], 0, 9, [1, 1.6], [20, 50], -90, 40, -30, [.5, 1.5]) { Fade = .6, Area = [16, 4] },
        new("dust", ["bit_dust"], 6, 0, [.4, .7], [40, 110], -90, 170, -20, [.5, 1.2]) { Fade = .6 },
        new("coins", ["bit_coin"], 16, 0, [.9, 1.3], [340, 560], -90, 70, 1100, [1, 1]) { Spin = 260, Fade = .15 },
        new("coin_trail", ["bit_coin"], 0, 20, [1.25, 1.25], [20, 90], 0, 360, 0, [1, .6]) { Spin = 200 },
        new("star_trail", ["bit_star"], 0, 20, [1.25, 1.25], [20, 90], 0, 360, 0, [1, .5]) { Spin = 200 },
        new("confetti", [.. Enumerable.Range(0, 6)
            .Select(i => $"bit_confetti_{i}")], 60, 0, [1.8, 2.8], [380, 860], -90, 100, 620, [1, 1])
            { Spin = 420, Fade = .2, Area = [240, 10] },
        new("glow", ["bit_glow", "bit_spark"], 0, 8, [1, 1.8], [16, 44], -90, 50, -14, [.3, 1]) { Fade = .5,
            Area = [120, 30] },
        new("embers", ["bit_ember"], 0, 12, [.8, 1.5], [40, 110], -90, 50, -60, [1, .3]) { Area = [70, 14] },
        new("leaves", ["bit_leaf"], 0, 2, [3, 5], [30, 70], 30, 40, 8, [1, 1]) { Spin = 120, Area = [700, 100],
            Fade = .2 },
        new("snow", ["bit_snow"], 0, 22, [4, 6], [50, 110], 96, 24, 0, [.5, .9]) { Area = [1080, 20], Fade = .1 },
    ];

    public static string Write() =>
        "[\n" + string.Join(",\n", All.Select(e => JsonSerializer.Serialize(e, options))) + "\n]\n";

    private static readonly JsonSerializerOptions options = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase };
}
