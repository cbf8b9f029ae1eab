using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>The walls and roofs that all houses share, and the houses with one door.</summary>
public static partial class Town
{
    /// <summary>Walls on the ground; the actions add doors and windows to the left and right one.</summary>
    private static Iso Walls(
        this Iso iso, Era era, double x, double y, double w, double d, double h,
        Action<Ink>? left = null, Action<Ink>? right = null, string? band = null) =>
        iso.Shadow(x + 2, y + 2, w + 14, d + 10).Box(x, y, 0, w, d, h, era.Wall,
            pen => { Surface.Wall(era, w, h, band)(pen); left?.Invoke(pen); },
            pen => { Surface.Wall(era, d, h, band)(pen); right?.Invoke(pen); });

    /// <summary>Thatch with tusks on its ridge, a tiled gable with a chimney, a flat roof with its machines.</summary>
    private static Iso Roof(this Iso iso, Era era, double x, double y, double z, double w, double d, string colour)
    {
        if (era.Modern)
            return iso.FlatRoof(era, x, y, z, w, d, colour);
        if (era.Stone)
            colour = Tone.Mix(colour, era.Roof, .75); // straw takes little dye

        double rise = d * (era.Stone ? .62 : .56);
        iso.Gable(x, y, z, w, d, rise, colour, era.Stone ? 10 : 6, era.Stone ? 13 : 9,
            Surface.Cover(era, colour, w + 30, d * 1.3), era.Wall,
            pen =>
            {
                if (!era.Stone)
                    pen.Stroke($"M0,0V{rise + 12}M{-d * .4},{rise * .85}H{d * .4}", 8, era.Beam);
                pen.Flat(Oval(0, rise * .62, 9, 9), era.Glass, 4);
            },
            era.Stone ? null : era.Beam);
        if (era.Stone)
            return iso.Stand(x - 6, y + d / 2, z + rise, Tusks).Stand(x + w + 8, y + d / 2, z + rise, Tusks);
        return iso.Box(x + w * .2, y + d * .3, z + rise * .55, 16, 16, 44, era.Base, null, null,
            pen => pen.Mark(Rect(4, 4, 8, 8, 1), Tone.Line));
    }

    private static void Tusks(Ink pen) =>
        pen.Shape("M-5,8C-18,-4 -22,-18 -14,-32C-12,-18 -4,-8 5,2Z", Bone)
            .Shape("M5,8C18,-4 22,-18 14,-32C12,-18 4,-8 -5,2Z", Bone)
            .Shape(Oval(0, 4, 11, 6), Leather, 4);

    private static Iso FlatRoof(this Iso iso, Era era, double x, double y, double z, double w, double d, string colour)
    {
        iso.Box(x - 6, y - 6, z, w + 12, d + 12, 12, era.Trim,
            pen => pen.Mark(Rect(0, 5, w + 12, 4, 0), colour),
            pen => pen.Mark(Rect(0, 5, d + 12, 4, 0), Tone.Shade(colour)),
            pen => pen.Flat(Rect(8, 8, w - 4, d - 4, 3), Tone.Mix(era.Base, colour, .4), 4));
        for (double at = x + 14; at + 44 < x + w * .62; at += 54)
            iso.SolarPanel(at, y + d * .3, z + 12);
        return iso.Stand(x + w - 16, y + 20, z + 12, pen => pen
            .Shape(Rect(-3, -26, 6, 28, 2), era.Beam, 4)
            .Shape("M-20,-46C-22,-24 0,-14 18,-24Z", White)
            .Stroke("M-3,-34L8,-48", 4)
            .Shape(Oval(9, -49, 4.5, 4.5), Red, 3.5));
    }

    private static Iso SolarPanel(this Iso iso, double x, double y, double z) =>
        iso.Face("#3f6fc0", 0, 3,
            pen => pen.Stroke("M15,0V40M30,0V40M0,14H46", 2.5, "#9cc4f5"),
            [(x, y, z + 18), (x + 1, y, z + 18), (x, y + .85, z + 17.4)],
            (x, y, z + 18), (x + 44, y, z + 18), (x + 44, y + 26, z + 2), (x, y + 26, z + 2));

    /// <summary>The house where recruits sign up: one counter for every queue.</summary>
    public static string Office(Era era)
    {
        int counters = era.Number; // 2 to 4 queues

        // So high that its sign stays clear of the heads at the counters, and of the rings over them.
        double w = 24 + 64 * counters, d = 96, h = 148;
        var iso = new Iso(w / 2, d / 2).Plate(-14, -14, w + 28, d + 30, era.Path);
        iso.Walls(era, 0, 0, w, d, h, null, pen => Opening.Windows(pen, era, 2, d, 56));
        iso.OnLeft(0, d, h, pen =>
        {
            for (int k = 0; k < counters; k++)
                Opening.Entrance(pen, era, 23 + 64 * k, h, Gold, h: 84);
        });
        iso.Roof(era, 0, 0, h, w, d, era.Roof);
        iso.OnLeft(w / 2, d + (era.Modern ? 8 : 12), h + (era.Modern ? 34 : 38),
            pen => Sign.Board(pen, era, "recruit", 1.15));
        return iso.Stand(w + 6, d + 4, 0, pen => Sign.Flag(pen, Gold, 74)).Pen.ToString();
    }

    /// <summary>Where old soldiers get their pension: a cottage with a garden and a rocking chair.</summary>
    public static string Veterans(Era era)
    {
        const double w = 132, d = 96, h = 80;
        var iso = new Iso(w / 2, d / 2 + 16).Plate(-14, -14, w + 28, d + 62, era.Path);
        iso.Walls(era, 0, 0, w, d, h,
            pen =>
            {
                Opening.Door(pen, era, 51, h, 32, 52, Gold);
                Opening.Window(pen, era, 14, 22, 22, 24);
                Opening.Window(pen, era, 98, 22, 22, 24);
            },
            pen => Opening.Windows(pen, era, 2, d, 22, 22, 24), Purple);
        iso.Roof(era, 0, 0, h, w, d, Purple);
        iso.OnLeft(w / 2, d + 10, h + 30, pen => Sign.Board(pen, era, "veteran"));
        iso.Stand(22, d + 26, 0, MapThings.Draw("rocking_chair", era));
        foreach (int x in new[] { 84, 112 })
            iso.Stand(x, d + 16, 0, MapThings.Draw("flowers", era));
        return iso.Pen.ToString();
    }

    /// <summary>A market stall full of parcels: come back later, get a present.</summary>
    public static string GiftStand(Era era)
    {
        const double w = 92, d = 56;
        string post = era.Modern ? era.Trim : Wood;
        var iso = new Iso(w / 2, d / 2).Plate(-12, -12, w + 24, d + 28, era.Path).Shadow(0, 0, w + 8, d + 8);
        iso.Box(2, 2, 0, 7, 7, 92, post).Box(w - 9, 2, 0, 7, 7, 92, post);
        iso.Box(2, d - 22, 0, w - 4, 22, 30, era.Modern ? era.Wall : Wood,
            Surface.Boards(Wood, w, 30), Surface.Boards(Wood, d, 30));
        string[] wraps = [Blue, Red, Green];
        for (int k = 0; k < 3; k++)
            iso.Stand(17 + k * 28, d - 10, 30, pen => Parcel(pen, wraps[k]), 1 + k % 2 * .2);
        iso.Face(Red, 0, 4, pen => Stripes(pen, w + 20, 80), [(-6, -6, 104), (-5, -6, 104), (-6, -5.1, 103.4)],
            (-6, -6, 104), (w + 6, -6, 104), (w + 6, 24, 88), (-6, 24, 88));
        iso.OnLeft(0, 24, 88, pen => Opening.Awning(pen, -6, 0, w + 12, Red, 9));
        return iso.OnLeft(w / 2, 25, 124, pen => Sign.Board(pen, era, "gift", 1.1)).Pen.ToString();
    }

    private static void Stripes(Ink pen, double w, double h)
    {
        for (int k = 0; k * 14 < w; k += 2)
            pen.Mark(Rect(k * 14 + 7, -4, 14, h + 8, 0), White);
    }

    private static void Parcel(Ink pen, string wrap) =>
        pen.Shape(Rect(-11, -18, 22, 18, 3), wrap, 4).Mark(Rect(-3, -16, 6, 15, 0), Gold)
            .Shape("M0,-18C-10,-20 -10,-28 -4,-28C-1,-28 0,-22 0,-18C0,-22 1,-28 4,-28C10,-28 10,-20 0,-18Z",
                Gold, 3.5);
}
