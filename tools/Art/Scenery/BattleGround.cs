using System.Globalization;
using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Scenery;

/// <summary>
/// Battle grounds of 1080 x 1920, seen from the side: sky, two rows of distant shapes, the field with its road.
/// Nothing further away than the fighters has an outline.
/// </summary>
/// <param name="Name">The picture that stage tables name.</param>
/// <param name="Far">Distant shapes: hills, peaks, volcanoes, mesas, trunks or ruins.</param>
/// <param name="Near">The row in front of them.</param>
/// <param name="Colours">Sky above, sky below, sun or moon, far row, near row, field, road.</param>
/// <param name="Things">What stands at the edges of the field.</param>
public sealed record BattleGround(string Name, string Far, string Near, string[] Colours, string[] Things)
{
    private const double Wide = 1080, High = 1920, Horizon = 560, FieldEnd = 1540;

    /// <summary>Drawn larger than on the map, so with a finer line.</summary>
    private static readonly TextDrawings large = MapThings.WithLine(2.9);

    public static readonly BattleGround[] All =
    [
        new("战斗场景_石器", "peaks", "hills",
            ["#6cc8f5", "#d4f3ff", "#fff3b8", "#b9a2b4", "#7cc474", "#9ad860", "#ecc98c"],
            ["oak", "fern", "rock", "torch", "bones"]),
        new("战斗场景_平原", "hills", "hills",
            ["#6cc8f5", "#d4f3ff", "#fff3b8", "#8fd3b0", "#6fc06a", "#93d65c", "#e9c98f"],
            ["oak", "bush", "apple_tree", "flowers", "rock"]),
        new("战斗场景_森林", "trunks", "trunks",
            ["#7fd0b0", "#dff7c8", "#fffbd0", "#8fcf9c", "#5fa878", "#7cc45c", "#cdbd84"],
            ["oak", "big_mushroom", "fir", "mushrooms", "stump"]),
        new("战斗场景_墓地", "ruins", "hills",
            ["#4a4480", "#a08ac8", "#f4f0ff", "#7568a8", "#5b5290", "#7f8f72", "#a99a94"],
            ["dead_tree", "grave", "ghost_lamp", "grave", "bones"]),
        new("战斗场景_荒原", "mesas", "mesas",
            ["#ff9a5c", "#ffe2a4", "#fff6cf", "#e88a5c", "#c9694a", "#e8bd6c", "#f6d99a"],
            ["orc_tent", "cactus", "skull_pole", "rock", "bones"]),
        new("战斗场景_火山", "volcanoes", "peaks",
            ["#6a3350", "#ff8a5a", "#ffe27a", "#8c4a5a", "#5e3a4c", "#8a6a6e", "#b48a80"],
            ["lava_rock", "dead_tree", "lava_rock", "skull_pole", "rock"]),
        new("战斗场景_沙漠", "mesas", "hills",
            ["#ffb65c", "#ffe9b0", "#fff6cf", "#f0a060", "#e8b068", "#f4cf7e", "#fbe3a8"],
            ["palm", "cactus", "rock", "bones"]),
        new("战斗场景_雪原", "peaks", "hills",
            ["#7fb4f0", "#eaf6ff", "#ffffff", "#a8c4ea", "#c8dcf5", "#f2f8ff", "#cfe0f5"],
            ["snow_fir", "rock", "snow_fir", "stump"]),
    ];

    public string Draw()
    {
        var pen = new Ink();
        var random = new Random(Name.Length + Colours[0][1]);
        Sky(pen);
        Row(pen, random, Far, Colours[3], Horizon - 70, 1.25);
        Row(pen, random, Near, Colours[4], Horizon + 6, .8);
        Field(pen, random);
        Edges(pen, random);
        return pen.ToString();
    }

    private static string Pair(double x, double y) => $"{Number(x)},{Number(y)}";

    private static string Number(double value) => value.ToString("0.#", CultureInfo.InvariantCulture);

    private void Sky(Ink pen)
    {
        pen.Sky(Colours[0], Colours[1], Wide, Horizon + 60).Mark(Oval(830, 190, 62, 62), Colours[2])
            .Raw("<g opacity='.75'>");
        foreach (var (x, y, k) in new[] { (180, 230, 1.0), (560, 130, .7), (1010, 330, .9) })
        {
            string puffs = Oval(x - 36 * k, y - 16 * k, 36 * k, 30 * k) + Oval(x + 18 * k, y - 26 * k, 44 * k, 38 * k);
            pen.Mark(Oval(x, y, 76 * k, 26 * k) + puffs, Tone.Mix(Colours[1], "#ffffff", .7));
        }

        pen.Raw("</g>");
    }

    private void Row(Ink pen, Random random, string shape, string colour, double foot, double size)
    {
        string ground = $"V{Number(foot + 120)}";
        switch (shape)
        {
            case "hills":
                var hills = new List<double>();
                for (int k = -1; k <= 7; k++)
                    hills.AddRange([k * 180, foot - (k % 2 == 0 ? 90 * size : 10) - random.Next(40)]);
                pen.Mark($"{Curve(1.5, [.. hills])}{ground}H-180Z", colour);
                break;
            case "trunks":
                for (int k = 0; k < 13; k++)
                {
                    double x = k * 90 + random.Next(50) - 30, w = (20 + random.Next(16)) * size;
                    string left = $"M{Pair(x - w, foot + 80)}Q{Pair(x - w * .4, foot - 60)} {Number(x - w * .5)},-20";
                    string right = $"H{Number(x + w * .5)}Q{Pair(x + w * .4, foot - 60)} {Pair(x + w, foot + 80)}Z";
                    pen.Mark(left + right, colour);
                }

                for (int k = 0; k < 9; k++)
                    pen.Mark(Oval(k * 140 - 20, 20 * size, 130, 90 * size + random.Next(50)), Tone.Shade(colour, .25));
                break;
            default:
                for (int k = 0; k < 5; k++)
                {
                    double x = k * 260 + random.Next(90) - 50, tall = size * (.8 + random.NextDouble() * .5);
                    pen.Mark(Single(shape, x, foot, tall), Tone.Mix(colour, Colours[1], k % 2 * .16));
                    if (shape == "volcanoes")
                        Lava(pen, x, foot - 212 * tall, tall);
                }

                pen.Mark($"M0,{Number(foot)}H{Wide}{ground}H0Z", colour);
                break;
        }
    }

    /// <summary>A single mountain, mesa or ruin on its foot.</summary>
    private static string Single(string shape, double x, double foot, double k) => shape switch
    {
        "mesas" => Scaled(14, x, foot, k, -130, 20, -96, -150, 80, -160, 120, 20),
        "ruins" => Scaled(2, x, foot, k, -90, 20, -90, -150, -60, -150, -60, -126, -34, -126, -34, -160, -8, -150,
            -8, -60, 60, -60, 60, -210, 80, -240, 100, -210, 100, 20),
        _ => Scaled(10, x, foot, k, -190, 20, -40, -210, 34, -214, 190, 20),
    };

    private static string Scaled(double rounding, double x, double y, double k, params double[] points) =>
        Poly(rounding, [.. points.Select((value, n) => value * k + (n % 2 == 0 ? x : y))]);

    private static void Lava(Ink pen, double x, double top, double k) => pen
        .Mark(Scaled(6, x, top, k, -42, 0, 36, -3, 26, 20, 14, 90, 0, 34, -16, 130, -28, 30), "#ff8a3c")
        .Mark(Oval(x - 3 * k, top, 38 * k, 8 * k), "#ffe27a");

    private void Field(Ink pen, Random random)
    {
        string field = Colours[5], road = Colours[6];
        pen.Mark($"M0,{Horizon}Q540,{Horizon - 26} {Wide},{Horizon}V{High}H0Z", field);
        for (int k = 0; k < 16; k++)
        {
            double x = random.Next(1080), y = Horizon + 60 + random.Next(1300), r = 40 + random.Next(80);
            pen.Mark(Oval(x, y, r, r * .3), k % 2 == 0 ? Tone.Light(field, .25) : Tone.Shade(field, .2));
        }

        foreach (var (grow, colour) in new[] { (12, Tone.Shade(road, .6)), (0, road) })
        {
            double low = FieldEnd + grow;
            pen.Mark(
                Blob(1.2, -80, 800 - grow, 260, 756 - grow, 650, 790 - grow, 1160, 744 - grow,
                    1160, low - 40, 680, low, 320, low - 34, -80, low + 10), colour);
        }

        for (int k = 0; k < 60; k++)
        {
            double x = Math.Round(random.NextDouble() * Wide), y = Horizon + 50 + random.Next(1290);
            if (y is > 830 and < FieldEnd - 60)
                pen.Mark(Oval(x, y, 11, 5) + Oval(x + 19, y + 5, 6, 3.5), Tone.Shade(road, .45));
            else if (y < 720 || y > FieldEnd + 30)
                pen.Tuft(x, y, Tone.Shade(field));
        }
    }

    private void Edges(Ink pen, Random random)
    {
        (double X, double Y, double Size)[] places =
        [
            (60, 690, 1.5), (250, 650, 1.25), (420, 668, 1.1), (640, 650, 1.15), (830, 664, 1.3), (1020, 700, 1.55),
            (30, 1700, 1.9), (230, 1640, 1.3), (860, 1650, 1.35), (1050, 1720, 1.95),
        ];
        int first = random.Next(Things.Length);
        for (int k = 0; k < places.Length; k++)
        {
            var (x, y, size) = places[k];
            string thing = Things[(first + k + k / Things.Length) % Things.Length];
            pen.Put(large.Draw(thing, Town.Eras[0]), x, y, size);
        }
    }
}
