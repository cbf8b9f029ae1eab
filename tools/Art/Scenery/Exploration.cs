using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Scenery;

/// <summary>
/// The map that hero teams explore: a clearing for the camp in the middle, wilder country around it.
/// </summary>
public static class Exploration
{
    public const double Width = 1080, Height = 1400;
    private static readonly TextDrawings things = MapThings.WithLine(4.5);

    /// <summary>Near, middle and far stations, as offsets from the camp with y up.</summary>
    public static readonly (double X, double Y)[][] Stations =
    [
        [(-210, 90), (0, 210), (215, 100), (170, -150), (-180, -160)],
        [(-400, 40), (-260, 300), (130, 370), (390, 250), (405, -40), (10, -330)],
        [(-420, 420), (-120, 520), (330, 520), (420, -300), (230, -480), (-210, -470), (-420, -260)],
    ];

    /// <summary>Ground colour, middle and half width of each country, and what grows there.</summary>
    private static readonly (string Ground, double X, double Y, double W, double H, string[] Grows)[] countries =
    [
        ("#6dbb62", 180, 210, 330, 260, ["fir", "fir", "big_mushroom", "fir"]),
        ("#e8f2fb", 880, 170, 330, 230, ["snow_fir", "rock", "snow_fir", "snow_fir"]),
        ("#f0cf80", 930, 1130, 330, 320, ["cactus", "palm", "rock", "bones"]),
        ("#8c8fb0", 140, 1190, 300, 300, ["dead_tree", "grave", "ghost_lamp", "dead_tree"]),
        ("#b8899a", 540, 40, 170, 130, ["lava_rock", "lava_rock", "rock", "lava_rock"]),
    ];

    public static string Draw()
    {
        var pen = new Ink();
        var random = new Random(8);
        const string grass = "#93d65c";
        pen.Mark(Rect(0, 0, Width, Height, 0), grass);
        foreach (var (ground, x, y, w, h, _) in countries)
        {
            var shore = new double[24];
            for (int k = 0; k < 12; k++)
            {
                double turn = k * Math.PI / 6, wild = .84 + random.NextDouble() * .3;
                (shore[2 * k], shore[2 * k + 1]) = (x + Math.Cos(turn) * w * wild, y + Math.Sin(turn) * h * wild);
            }

            pen.Stroke(Blob(1, shore), 34, Tone.Mix(grass, ground, .45)).Mark(Blob(1, shore), ground);
        }

        string river = Curve(1, -40, 620, 180, 660, 330, 830, 420, 1010, 640, 1130, 620, 1460);
        pen.Stroke(river, 64, "#c98a5e").Stroke(river, 50, "#8fdcf4").Stroke(river, 38, "#5cc8ee");
        pen.Mark(Oval(540, 700, 170, 104), "#d9bb84").Mark(Oval(540, 694, 158, 94), "#e9cf9c");
        for (int k = 0; k < 70; k++)
        {
            double x = Math.Round(random.NextDouble() * Width), y = random.Next(1390);
            pen.Raw("<g opacity='.35'>").Tuft(x, y, "#4a6a3a").Raw("</g>");
        }

        var grown = new List<(double X, double Y, string Thing)>();
        foreach (var (_, x, y, w, h, grows) in countries)
            for (int k = 0; k < 60; k++)
            {
                double px = x + (random.NextDouble() * 2 - 1) * w * .8, py = y + (random.NextDouble() * 2 - 1) * h * .8;
                if (px is > 20 and < Width - 20 && py is > 60 and < Height - 10 && Free(px, py, grown))
                    grown.Add((px, py, grows[k % 4]));
            }

        foreach (var (x, y) in new[] { (330.0, 560.0), (760, 560), (770, 860), (300, 480), (690, 330), (860, 650) })
            if (Free(x, y, grown))
                grown.Add((x, y, "oak"));
        foreach (var (x, y, thing) in grown.OrderBy(g => g.Y))
            pen.Put(things.Draw(thing, Town.Eras[0]), x, y);
        return pen.ToString();
    }

    /// <summary>Room for the stations, the routes to the near ones and between the trees.</summary>
    private static bool Free(double x, double y, List<(double X, double Y, string Thing)> grown) =>
        Stations.SelectMany(s => s).All(s => Math.Abs(540 + s.X - x) > 76 || y - (700 - s.Y) is < -70 or > 120) &&
        (Math.Abs(x - 540) > 200 || Math.Abs(y - 700) > 150) &&
        grown.All(g => Math.Abs(g.X - x) > 62 || Math.Abs(g.Y - y) > 46);
}
