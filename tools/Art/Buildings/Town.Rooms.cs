using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>
/// The fourth camps are rooms without a roof, so that one sees people read, learn and lift: a floor and two back
/// walls.
/// </summary>
public static partial class Town
{
    private const double WallHeight = 92;

    private static Iso Room(Era era, double w, double d, string floor, string wall, Action<Ink> paint, string colour)
    {
        var iso = new Iso(w / 2, d / 2).Plate(-8, -8, w + 16, d + 16, era.Path, 9, 14);
        iso.OnGround(0, 0, 0, pen => pen.Mark(Rect(0, 0, w, d, 4), floor)).OnGround(0, 0, 0, paint);
        iso.Box(-8, -8, 0, w + 8, 8, WallHeight, wall, Surface.Wall(era, w + 8, WallHeight), null, null, 3, colour);
        return iso.Box(-8, 0, 0, 8, d, WallHeight, wall, null, Surface.Wall(era, d, WallHeight), null, 3, colour);
    }

    private static Action<Ink> Planks(string colour, double w, double d) => pen =>
    {
        for (double y = 26; y < d; y += 26)
            pen.Stroke($"M4,{y}H{w - 4}", 2.5, Tone.Shade(colour, .7));
    };

    /// <summary>Warriors read: two walls of books and a carpet.</summary>
    public static string Library(Era era, double w, double d)
    {
        string floor = era.Modern ? "#d9dfee" : "#d99a62";
        var iso = Room(era, w, d, floor, era.Wall, pen =>
        {
            Planks(floor, w, d)(pen);
            pen.Mark(Rect(28, 28, w - 56, d - 56, 12), Red).Mark(Rect(38, 38, w - 76, d - 76, 8), "#ff8a6e");
        }, Red);
        iso.OnLeft(12, 2, 78, pen => Shelf(pen, w - 40, 1)).OnRight(2, d - 12, 78, pen => Shelf(pen, d - 30, 2));
        return iso.OnLeft(w - 20, 4, 128, pen => Sign.Board(pen, era, "library", 1.3)).Pen.ToString();
    }

    private static void Shelf(Ink pen, double w, int seed)
    {
        string[] spines = [Red, Blue, Green, Gold, Purple, Cream, "#ff9a2e"];
        var random = new Random(seed);
        pen.Shape(Rect(0, 0, w, 72, 3), Wood);
        for (int row = 0; row < 2; row++)
        {
            double foot = 34 + row * 33;
            pen.Flat(Rect(6, foot - 27, w - 12, 27, 2), "#7a4630", 3);
            for (double x = 10; x < w - 18; x += 10)
            {
                if (random.Next(7) == 0)
                    continue;
                double tall = 17 + random.Next(7);
                pen.Flat(Rect(x, foot - tall, 9, tall, 1), spines[random.Next(spines.Length)], 2.5);
            }
        }
    }

    /// <summary>Shooters learn: a blackboard, a map and posters.</summary>
    public static string Classroom(Era era, double w, double d)
    {
        string floor = era.Modern ? "#d9e6dc" : "#e2b27c";
        var iso = Room(era, w, d, floor, era.Wall, Planks(floor, w, d), Green);
        iso.OnLeft(w / 2 - 62, 2, 76, pen => pen.Shape(Rect(0, 0, 124, 56, 4), Wood)
            .Flat(Rect(7, 7, 110, 42, 2), era.Modern ? "#f8fbff" : "#3f7a5a", 4)
            .Stroke("M18,20Q34,10 46,26T74,22M84,18L100,36M100,18L84,36M18,38H60", 4, era.Modern ? Blue : White));
        iso.OnRight(2, d * .72, 76, pen => pen.Shape(Rect(0, 0, 62, 48, 4), Cream)
            .Mark("M8,14Q20,6 28,16T40,24Q30,36 18,32Q8,28 8,14Z", Green).Mark(Oval(48, 32, 7, 6), Green)
            .Stroke("M16,38L30,26L44,14", 3.5, Red));
        iso.OnRight(2, d * .34, 74, pen => pen.Shape(Oval(20, 22, 18, 20), White)
            .Flat(Oval(20, 22, 11, 12), Red, 0).Mark(Oval(20, 22, 5, 6), White));
        return iso.OnLeft(w - 22, 4, 128, pen => Sign.Board(pen, era, "class", 1.3)).Pen.ToString();
    }

    /// <summary>Shield bearers lift: mirrors, a rack of weights and ropes.</summary>
    public static string Gym(Era era, double w, double d)
    {
        string floor = era.Modern ? "#c3cede" : "#c9a58a";
        var iso = Room(era, w, d, floor, era.Wall, pen =>
        {
            foreach (var (x, y) in Grid(w, d, 3, 3))
                pen.Mark(Rect(x - 40, y - 40, 80, 80, 8), Tone.Mix(floor, Blue, .35));
        }, Blue);
        iso.OnLeft(14, 2, 78, pen => pen.Shape(Rect(0, 0, w - 84, 58, 4), Steel)
            .Flat(Rect(6, 6, w - 96, 46, 2), "#bfe6fb", 3.5)
            .Stroke("M22,42L48,12M36,44L62,14M130,42L156,12", 5, White));
        iso.OnRight(2, d - 20, 62, pen =>
        {
            for (int row = 0; row < 2; row++)
            {
                pen.Shape(Rect(0, 16 + row * 30, d - 50, 7, 2), Wood, 4);
                for (int k = 0; k * 44 + 36 < d - 50; k++)
                {
                    double x = k * 44 + 6, y = row * 30;
                    pen.Flat(Rect(x + 8, y + 6, 18, 5, 1), Steel, 3)
                        .Shape(Rect(x, y - 1, 9, 18, 3), k % 2 == 0 ? Red : Gold, 3.5)
                        .Shape(Rect(x + 24, y - 1, 9, 18, 3), k % 2 == 0 ? Red : Gold, 3.5);
                }
            }
        });
        return iso.OnLeft(w - 22, 4, 128, pen => Sign.Board(pen, era, "gym", 1.3)).Pen.ToString();
    }
}
