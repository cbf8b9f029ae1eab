using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Scenery;

/// <summary>
/// The maps of the campaign: five continents in the sea, and for each a tile of road that repeats upwards.
/// </summary>
public static class Campaign
{
    private const string Sea = "#5cc8ee";
    private static readonly TextDrawings small = MapThings.WithLine(4.5);

    /// <summary>What a chapter's land looks like.</summary>
    /// <param name="Ground">Colour of the land.</param>
    /// <param name="Road">Colour of the road on the chapter's tile.</param>
    /// <param name="Shore">Outline on the world map, around <paramref name="X"/>, <paramref name="Y"/>.</param>
    /// <param name="X">Middle of the continent, where its marker stands.</param>
    /// <param name="Y">See <paramref name="X"/>.</param>
    /// <param name="Things">What stands there.</param>
    private sealed record Chapter(string Ground, string Road, double X, double Y, double[] Shore, string[] Things);

    private static readonly Chapter[] chapters =
    [
        new("#93d65c", "#e9c98f", 300, 1560,
            [-230, 10, -190, -130, -40, -190, 130, -150, 250, -40, 210, 110, 60, 170, -120, 150],
            ["oak", "bush", "mammoth", "apple_tree", "rock", "flowers"]),
        new("#6dbb62", "#cdbd84", 800, 1290,
            [-210, 20, -170, -140, 0, -180, 170, -130, 210, 20, 150, 140, -20, 170, -160, 130],
            ["fir", "big_mushroom", "oak", "fir", "mushrooms", "fir"]),
        new("#8c8fb0", "#b8b0c4", 290, 1010,
            [-220, -10, -160, -150, 20, -170, 190, -120, 230, 30, 140, 150, -40, 160, -180, 120],
            ["dead_tree", "grave", "ghost_lamp", "grave", "dead_tree", "bones"]),
        new("#e8bd6c", "#f6d99a", 790, 730,
            [-230, 20, -190, -120, -30, -170, 160, -150, 220, -10, 190, 130, 10, 170, -160, 140],
            ["cactus", "orc_tent", "skull_pole", "rock", "cactus", "bones"]),
        new("#96707c", "#b48a80", 400, 420,
            [-240, 10, -180, -140, -10, -180, 190, -140, 260, 0, 200, 140, 20, 180, -170, 150],
            ["lava_rock", "volcano", "skull_pole", "dead_tree", "lava_rock", "rock"]),
    ];

    /// <summary>Where the marker of each continent stands on the world map.</summary>
    public static IEnumerable<(double X, double Y)> Markers => chapters.Select(c => (c.X, c.Y));

    public static string World()
    {
        var pen = new Ink();
        pen.Mark(Rect(0, 0, 1080, 1920, 0), Sea);
        foreach (var land in chapters)
        {
            string shore = Shore(land);
            foreach (var (width, tone) in new[] { (120, .22), (64, .45), (20, .85) })
                pen.Stroke(shore, width, Tone.Mix(Sea, "#f4ffff", tone));
        }

        string way = Curve(1, [.. chapters.SelectMany(c => new[] { c.X, c.Y })]);
        pen.Raw($"<path d='{way}' fill='none' stroke='#ffffff' stroke-width='12' stroke-linecap='round' ")
            .Raw("stroke-dasharray='2 30'/>");
        foreach (var land in chapters)
            Continent(pen, land);
        for (int k = 0; k < 34; k++)
        {
            double x = k * 397 % 1080, y = k * 571 % 1880 + 20;
            if (chapters.All(c => Math.Abs(c.X - x) > 290 || Math.Abs(c.Y - y) > 230))
                Put(pen, "wave", x, y, 1);
        }

        Put(pen, "whale", 890, 1640, 1.3);
        Put(pen, "sea_rock", 610, 980, 1.1);
        Put(pen, "rowboat", 560, 1480, 1);
        return Compass(pen, 930, 300).ToString();
    }

    private static string Shore(Chapter land) =>
        Blob(1, [.. land.Shore.Select((v, k) => v + (k % 2 == 0 ? land.X : land.Y))]);

    private static void Continent(Ink pen, Chapter land)
    {
        string shore = Shore(land);
        pen.Group("translate(0 26)", g => g.Mark(shore, "#a8694a"))
            .Group("translate(0 14)", g => g.Mark(shore, "#c98a5e"));
        pen.Mark(shore, Tone.Light(land.Ground, .4)).Group("translate(0 -6)", g => g.Mark(shore, land.Ground));
        (double X, double Y)[] places = [(-140, -50), (-50, -110), (70, -96), (150, -20), (-130, 70), (120, 84)];
        for (int k = 0; k < places.Length; k++)
        {
            string thing = land.Things[k];
            Put(pen, thing, land.X + places[k].X, land.Y + places[k].Y, thing == "volcano" ? .62 : 1.05);
        }
    }

    private static void Put(Ink pen, string thing, double x, double y, double scale) =>
        pen.Put(thing == "volcano" ? Town.Volcano() : small.Draw(thing, Town.Eras[0]), x, y, scale);

    private static Ink Compass(Ink pen, double x, double y) => pen.Group($"translate({x} {y})", g =>
    {
        g.Raw("<g opacity='.55'>").Stroke(Oval(0, 0, 74, 74), 6, "#ffffff");
        for (int k = 0; k < 4; k++)
        {
            g.Group($"rotate({k * 90})", r => r.Mark("M0,-108L16,-16L0,0L-16,-16Z", "#ffffff")
                .Mark("M0,-108L16,-16L0,0Z", "#2f86b8"));
        }

        g.Raw("</g>");
    });

    // ---------- tiles: 1080 x 1920, the road leaves above where it enters below

    public const int Tiles = 5;

    /// <summary>Where the stage points stand on every tile, from the lowest up.</summary>
    public static readonly (double X, double Y)[] Stages =
        [(620, 1790), (800, 1570), (640, 1350), (360, 1230), (250, 1000), (440, 790), (720, 640), (780, 400)];

    public static string Tile(int chapter)
    {
        var land = chapters[chapter - 1];
        var pen = new Ink();
        var random = new Random(chapter);
        pen.Mark(Rect(0, 0, 1080, 1920, 0), land.Ground);
        for (int k = 0; k < 40; k++)
        {
            double x = random.Next(1080), y = 60 + random.Next(1800), r = 40 + random.Next(90);
            pen.Mark(Oval(x, y, r, r * .42), k % 2 == 0 ? Tone.Light(land.Ground, .22) : Tone.Shade(land.Ground, .18));
        }

        var stages = Stages.SelectMany(s => new[] { s.X, s.Y });
        double[] way = [540, 2060, 540, 1920, .. stages, 660, 180, 540, 0, 540, -140];
        string road = Curve(1, way);
        pen.Stroke(road, 132, Tone.Shade(land.Ground, .7)).Stroke(road, 116, Tone.Shade(land.Road, .9))
            .Stroke(road, 98, land.Road);
        for (int k = 0; k < 90; k++)
        {
            double x = Math.Round(random.NextDouble() * 1080), y = 30 + random.Next(1860);
            if (Away(x, y, way) > 90)
                pen.Tuft(x, y, Tone.Shade(land.Ground));
        }

        var stand = new List<(double X, double Y)>();
        for (int k = 0; k < 900 && stand.Count < 26; k++)
        {
            double x = random.Next(1080), y = 130 + random.Next(1720);
            if (Away(x, y, way) < 150 || stand.Any(s => Math.Abs(s.X - x) < 120 && Math.Abs(s.Y - y) < 90))
                continue;
            stand.Add((x, y));
        }

        int large = 0;
        foreach (var (x, y) in stand.OrderBy(s => s.Y))
        {
            string thing = land.Things[random.Next(land.Things.Length)];
            if (thing is "mammoth" or "volcano" or "orc_tent" && ++large > 3)
                thing = land.Things[0]; // a few are enough
            Put(pen, thing, x, y, thing == "volcano" ? .7 : 1.25);
        }

        return pen.ToString();
    }

    /// <summary>Distance from the road's way points and the middles between them.</summary>
    private static double Away(double x, double y, double[] way)
    {
        double best = double.MaxValue;
        for (int k = 0; k + 3 < way.Length; k += 2)
            for (double t = 0; t < 1; t += .25)
            {
                double dx = way[k] * (1 - t) + way[k + 2] * t - x, dy = way[k + 1] * (1 - t) + way[k + 3] * t - y;
                best = Math.Min(best, Math.Sqrt(dx * dx + dy * dy));
            }

        return best;
    }
}
