using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>
/// The landmark of an era, built up step by step: a great stone circle, a royal castle, a command tower.
/// </summary>
public static partial class Town
{
    private const double LandmarkSide = 236;

    public static int LandmarkLooks(Era era) => era.Stone ? 2 : 3;

    /// <param name="look">1 to <see cref="LandmarkLooks"/>, the last one is the finished building.</param>
    public static string Landmark(Era era, int look)
    {
        var iso = new Iso(LandmarkSide / 2, LandmarkSide / 2)
            .Plate(-18, -18, LandmarkSide + 36, LandmarkSide + 36, era.Path, 11, 24);
        switch (era.Number)
        {
            case 2: StoneCircle(iso, era, look); break;
            case 3: Castle(iso, era, look); break;
            default: CommandTower(iso, era, look); break;
        }

        return iso.Pen.ToString();
    }

    private static void Castle(Iso iso, Era era, int look)
    {
        string roofs = look == 3 ? Gold : Red;
        void Keep(double x, double y, double w, double h, double roof, string colour)
        {
            iso.Box(x, y, 0, w, w, h, era.Base, pen => Masonry(pen, era, w, h, (int)x + 1),
                pen => Masonry(pen, era, w, h, (int)y + 2));
            iso.Spire(x, y, h, w, w, roof, colour, 8, Surface.Tiles(colour, w * 1.9, roof * 1.5));
        }

        void Wall(double x, double y, double w, double d, double h, bool gate = false)
        {
            iso.Box(x, y, 0, w, d, h, era.Base, Front, Surface.Stones(era.Base, d, h, 7));
            void Front(Ink pen)
            {
                Surface.Stones(era.Base, w, h, 4)(pen);
                if (gate)
                    Opening.Door(pen, era, w / 2 - 24, h, 48, 52);
            }

            for (double k = 4; k + 14 <= Math.Max(w, d); k += 26)
                iso.Box(x + (w > d ? k : 0), y + (w > d ? 0 : k), h, w > d ? 14 : w, w > d ? d : 14, 11, era.Base);
        }

        Wall(56, 14, 124, 24, 76);
        Wall(14, 56, 24, 124, 76);
        if (look > 1)
        {
            Keep(180, 4, 52, 112, 56, Red);
            Keep(4, 180, 52, 112, 56, Red);
        }

        Keep(72, 72, 88, 168, 92, roofs);
        iso.Stand(116, 116, 254, pen => Sign.Flag(pen, Gold, 62));
        if (look == 1)
        {
            iso.Stand(196, 150, 0, MapThings.Draw("site_boards", era))
                .Stand(150, 204, 0, MapThings.Draw("site_barrow", era));
            return;
        }

        Wall(56, 186, 124, 26, 62, gate: true);
        Wall(186, 56, 26, 124, 62);
        Keep(180, 180, 52, 98, 56, roofs);
        if (look < 3)
            return;
        iso.OnLeft(142, 161, 150, pen => Banner(pen, Red)).OnLeft(90, 161, 150, pen => Banner(pen, Blue));
        iso.Stand(206, 206, 150, pen => Sign.Flag(pen, Blue, 44));
    }

    private static void Masonry(Ink pen, Era era, double w, double h, int seed)
    {
        Surface.Stones(era.Base, w, h, seed)(pen);
        for (double y = 24; y < h - 40; y += 62)
            Opening.Window(pen, era, w / 2 - 9, y, 18, 26);
    }

    private static void Banner(Ink pen, string colour) =>
        pen.Shape("M-11,0H11V46L0,36L-11,46Z", colour, 4).Mark(Oval(0, 16, 5, 5), Gold);

    /// <summary>Upright stones with lintels around an altar; the last look glows.</summary>
    private static void StoneCircle(Iso iso, Era era, int look)
    {
        void Menhir(double x, double y, double h) =>
            iso.Box(x, y, 0, 28, 28, h, era.Base, Surface.Stones(era.Base, 28, h, (int)x),
                Surface.Stones(era.Base, 28, h, (int)y), null, 8);

        void Lintel(double x, double y, double z, bool alongX) =>
            iso.Box(x, y, z, alongX ? 110 : 24, alongX ? 24 : 110, 19, era.Base, null, null, null, 8);

        bool done = look == 2;
        iso.OnGround(118, 118, 0, pen => pen.Mark(Oval(0, 0, 104, 104), Tone.Shade(era.Path, .5))
            .Mark(Oval(0, 0, 92, 92), Tone.Light(era.Path, .4)));
        foreach (int at in new[] { 60, 130 })
            Menhir(at, 10, 104);
        Lintel(54, 12, 104, alongX: true);
        foreach (int at in new[] { 60, 130 })
            Menhir(10, at, 104);
        Lintel(12, 54, 104, alongX: false);
        iso.Round(118, 118, 0, 36, 16, era.Base).Round(118, 118, 16, 24, 22, done ? Gold : era.Base);
        if (done)
            iso.Stand(118, 118, 42, Crystal);
        foreach (int at in done ? new[] { 62, 132 } : [62])
            Menhir(190, at, 92);
        if (done)
            Lintel(192, 56, 92, alongX: false);
        foreach (int at in done ? new[] { 62, 132 } : [62])
            Menhir(at, 190, 92);
        if (done)
            Lintel(56, 192, 92, alongX: true);
        foreach (var (x, y) in new[] { (222.0, 20.0), (20, 222) })
            iso.Stand(x, y, 0, MapThings.Draw("torch", era));
        if (!done)
            iso.Stand(196, 156, 0, MapThings.Draw("logs", era)).Stand(150, 210, 0, MapThings.Draw("site_barrow", era));
    }

    private static void Crystal(Ink pen)
    {
        pen.Raw("<g opacity='.45'>").Mark(Oval(0, -44, 64, 60), "#fff3a8").Raw("</g>");
        pen.Shape(Poly(3, -24, 4, -34, -34, -18, -50, -6, 0), "#6fe0d8")
            .Shape(Poly(3, 24, 4, 34, -30, 18, -44, 6, 0), "#6fe0d8")
            .Shape(Poly(3, -14, 8, -18, -66, 0, -92, 18, -66, 14, 8), "#8ff0e6")
            .Mark(Poly(1, -10, -62, 0, -82, 0, -10, -8, -8), White, .7);
    }

    /// <summary>Above the clouds: a lift shaft, a disc to look out from, radar and lights.</summary>
    private static void CommandTower(Iso iso, Era era, int look)
    {
        double top = look == 1 ? 210 : 260;
        iso.Round(118, 118, 0, 92, 12, era.Base).Round(118, 118, 12, 70, 34, era.Wall, null, Blue);
        iso.Stand(118, 118, 0, pen =>
        {
            for (int k = -2; k <= 2; k++)
                pen.Shape(Rect(k * 34 - 11, 14 - Math.Abs(k) * Math.Abs(k) * 7, 22, 16, 4), era.Glass, 4, shade: false);
        });
        iso.Round(118, 118, 46, 26, top - 46, era.Wall, 20, era.Base);
        iso.Stand(118, 118, 0, pen => pen.Shape(Rect(-9, 4 - top, 18, top - 56, 5), era.Glass, 4, shade: false));
        if (look == 1)
        {
            Crane(iso, era, 40, 150);
            iso.Stand(204, 150, 0, MapThings.Draw("site_boards", era)).Stand(150, 210, 0, MapThings.Draw("cone", era));
            return;
        }

        iso.Round(118, 118, top, 40, 16, era.Base, 66).Round(118, 118, top + 16, 66, 26, era.Glass, null, era.Trim);
        iso.Stand(118, 118, top + 16, pen =>
        {
            for (int k = -3; k <= 3; k++)
                pen.Stroke($"M{k * 26},{46 - k * k * 3}v-26", 4);
        });
        iso.Round(118, 118, top + 42, 70, 9, era.Trim, 60, Blue)
            .Round(118, 118, top + 51, 30, 24, era.Wall, 26, era.Base);
        iso.Stand(118, 118, top + 75, Dish, 1.1);
        Hut(iso, era, 176, 176, 50, 42, 32);
        if (look < 3)
            return;
        iso.Stand(196, 60, 0, MapThings.Draw("helicopter", era), .7);
        iso.Stand(64, 126, top - 66, MapThings.Draw("cloud", era), .62)
            .Stand(178, 112, top - 30, MapThings.Draw("cloud", era), .5);
    }

    private static void Hut(Iso iso, Era era, double x, double y, double w, double d, double h) =>
        iso.Shadow(x, y, w + 8, d + 8, 6).Box(x, y, 0, w, d, h, era.Wall,
            pen => pen.Shape(Rect(7, 8, w - 14, 13, 2), era.Glass, 4, shade: false),
            pen => pen.Shape(Rect(7, 8, d - 14, 13, 2), Tone.Shade(era.Glass), 4, shade: false));

    private static void Dish(Ink pen) =>
        pen.Shape(Rect(-4, -34, 8, 36, 3), Steel).Shape("M-34,-72C-38,-34 6,-18 34,-36Z", White)
            .Stroke("M-4,-50L16,-74", 4).Shape(Oval(17, -76, 5, 5), Red, 4);
}
