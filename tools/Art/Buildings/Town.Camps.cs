using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>
/// The floors of the training camps. People walk on them, so only the two back edges have height; dummies, targets and
/// traps are things of their own. The open sides look to the street.
/// </summary>
public static partial class Town
{
    /// <summary>A fenced yard in the colour of its line.</summary>
    /// <param name="era">What the floor and the fence are made of.</param>
    /// <param name="line">warrior, shooter or guard.</param>
    /// <param name="w">Depth, away from the street.</param>
    /// <param name="d">Length along the street.</param>
    /// <param name="paint">What is painted on the floor, in ground units.</param>
    public static string Camp(Era era, string line, double w, double d, Action<Ink>? paint = null)
    {
        string colour = LineColour(line);
        string ground = era.Modern ? Tone.Mix(colour, "#e4e8f2", .5)
            : !era.Stone ? Tone.Mix("#ddd6dc", colour, .08)
            : line == "shooter" ? Tone.Mix(era.Ground, Cream, .55)
            : Tone.Light(era.Path, .7);
        var iso = new Iso(w / 2, d / 2).Plate(-6, -6, w + 12, d + 12, era.Path, 8, 22).OnGround(0, 0, 0, pen =>
        {
            pen.Mark(Rect(8, 8, w - 16, d - 16, 16), ground);
            if (era.Modern)
                pen.Stroke(Rect(17, 17, w - 34, d - 34, 10), 4, White);
            else if (era.Stone)
                Trodden(pen, w, d, ground);
            else
                Flagstones(pen, w, d, ground);
            paint?.Invoke(pen);
        });
        Fences.AroundYard(iso, era, colour, w, d);
        return iso.Stand(4, 4, 0, pen => Sign.Flag(pen, colour, 92)).Pen.ToString();
    }

    /// <summary>Worn patches and grit, so that a yard with little gear does not look empty.</summary>
    private static void Trodden(Ink pen, double w, double d, string ground)
    {
        var random = new Random(5);
        double Within(double length, double margin) => Math.Round(margin + random.NextDouble() * (length - 2 * margin));
        for (double y = 60; y < d - 40; y += 90)
        {
            foreach (double x in (double[])[w * .28, w * .72])
                pen.Mark(Oval(x, y, 30 + random.Next(10), 26 + random.Next(8)), Tone.Shade(ground, .22));
        }

        for (int k = 0; k < 26; k++)
            pen.Mark(Oval(Within(w, 22), Within(d, 22), 2 + k % 3, 2 + k % 3), Tone.Shade(ground, .7));
    }

    private static void Flagstones(Ink pen, double w, double d, string ground)
    {
        const double side = 38;
        for (int row = 0; (row + 1) * side < d - 16; row++)
        {
            for (double x = 14 + row % 2 * side / 2; x + side < w - 8; x += side)
                pen.Mark(Rect(x, 14 + row * side, side - 5, side - 5, 6), Tone.Shade(ground, .2 + (x + row) % 3 * .14));
        }
    }

    /// <summary>The warriors' second camp: a course with a ditch and a start line.</summary>
    public static string Course(Era era, double w, double d) => Camp(era, "warrior", w, d, pen =>
    {
        string lane = $"M{w - 40},{d - 30}H60Q44,{d - 30} 44,{d - 60}V60Q44,44 60,44H{w - 40}";
        if (era.Modern)
            pen.Stroke(lane, 62, White).Stroke(lane, 54, "#d9604a").Stroke(lane, 21, White).Stroke(lane, 15, "#d9604a");
        else
            pen.Stroke(lane, 62, Tone.Shade(era.Path, .35)).Stroke(lane, 52, Tone.Light(era.Path, .3));
        Ditch(pen, era, d / 2);
        for (int k = 0; k < 5; k++)
        {
            pen.Mark(Rect(w - 50, d - 56 + k * 11, 9, 11, 0), k % 2 == 0 ? White : Red);
            pen.Mark(Rect(w - 41, d - 56 + k * 11, 9, 11, 0), k % 2 == 0 ? Red : White);
        }
    });

    /// <summary>A mud hole in the stone age, then a moat with a plank, and today a tiled pool.</summary>
    private static void Ditch(Ink pen, Era era, double y)
    {
        if (era.Stone)
        {
            pen.Mark(Blob(1.2, 20, y - 44, 64, y - 50, 72, y + 34, 46, y + 48, 16, y + 36), "#9a6a4c")
                .Mark(Blob(1.2, 28, y - 34, 58, y - 38, 62, y + 26, 44, y + 36, 24, y + 26), "#b98560");
            return;
        }

        pen.Mark(Rect(12, y - 48, 68, 96, 6), era.Modern ? White : Tone.Shade(Stone, .8))
            .Mark(Rect(19, y - 41, 54, 82, 4), era.Modern ? "#5fd4f5" : "#4f9fd0");
        if (era.Modern)
            pen.Stroke($"M32,{y - 26}v20M46,{y - 4}v26M60,{y - 28}v16", 4, White);
        else
            pen.Mark(Rect(34, y - 54, 22, 108, 3), Leather).Mark(Rect(37, y - 52, 16, 104, 2), Wood);
    }

    /// <summary>The warriors' third camp: round duelling rings, and square mats today.</summary>
    public static string Arena(Era era, double w, double d) => Camp(era, "warrior", w, d, pen =>
    {
        foreach (var (x, y) in Grid(w, d, 2, 3))
        {
            if (era.Modern)
                pen.Mark(Rect(x - 40, y - 38, 80, 76, 6), White).Mark(Rect(x - 35, y - 33, 70, 66, 4), "#7a86b8");
            else
                pen.Mark(Oval(x, y, 44, 44), Red).Mark(Oval(x, y, 38, 38), Tone.Mix(era.Path, Cream, .5));
        }
    });

    /// <summary>The shooters' first camp: lanes that end at the targets.</summary>
    public static string Range(Era era, double w, double d) => Camp(era, "shooter", w, d, pen =>
    {
        for (int k = 1; k < 3; k++)
            pen.Mark(Rect(18, d * k / 3 - 2, w - 36, 5, 2), White, .8);
    });

    /// <summary>The shooters' second camp: stands behind a palisade, straw men attack from the far side.</summary>
    public static string Palisade(Era era, double w, double d) => Camp(era, "shooter", w, d, pen =>
    {
        string field = era.Modern ? "#e3d29c" : era.Stone ? Tone.Shade(era.Ground, .3) : "#b98f68";
        pen.Mark(Rect(12, 12, w - 24, d * .46, 14), field);
        for (int k = 0; k < 5; k++)
            pen.Mark(Oval(40 + k * (w - 80) / 4, 36 + k % 2 * 44, 11, 9), Tone.Shade(field, .6));
    });

    /// <summary>The shooters' third camp: a closed track for three carts around a heap of targets.</summary>
    public static string Track(Era era, double w, double d) => Camp(era, "shooter", w, d, pen =>
    {
        string loop = Rect(46, 46, w - 92, d - 92, 60);
        if (era.Modern)
        {
            pen.Stroke(loop, 54, White).Stroke(loop, 46, "#6f7690").Stroke(loop, 3, Gold);
            return;
        }

        pen.Stroke(loop, 52, era.Stone ? Tone.Shade(era.Path, .9) : Green)
            .Stroke(loop, 44, era.Stone ? Tone.Light(era.Path, .2) : "#d9a66c");
        pen.Stroke(Rect(36, 36, w - 72, d - 72, 70), 4, "#8a6a5a")
            .Stroke(Rect(57, 57, w - 114, d - 114, 48), 4, "#8a6a5a");
    });

    /// <summary>The shield bearers' camps: paved squares, one for each place.</summary>
    public static string Paved(Era era, double w, double d) => Camp(era, "guard", w, d, pen =>
    {
        foreach (var (x, y) in Grid(w, d, 2, 3))
        {
            pen.Mark(Rect(x - 42, y - 42, 84, 84, 12), Tone.Mix(era.Path, Blue, .3))
                .Mark(Rect(x - 36, y - 36, 72, 72, 9), Tone.Mix(era.Path, White, .5));
        }
    });

    /// <summary>Middles of evenly spread places.</summary>
    public static IEnumerable<(double X, double Y)> Grid(double w, double d, int deep, int along)
    {
        for (int y = 0; y < along; y++)
            for (int x = 0; x < deep; x++)
                yield return (w * (x + .5) / deep, d * (y + .5) / along);
    }
}
