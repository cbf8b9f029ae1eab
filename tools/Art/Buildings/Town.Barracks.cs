using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>
/// The large houses of the soldiers: where a recruit gets his uniform and where he lives afterwards.
/// </summary>
public static partial class Town
{
    /// <summary>Upper left to lower right, so that every line arrives from its own street.</summary>
    private static readonly string[] lines = ["shooter", "warrior", "guard"];

    /// <summary>
    /// Three changing rooms in the colours of the lines: hide tents, pavilions, glass cabins. A recruit walks in at
    /// the front, a soldier comes out behind.
    /// </summary>
    public static string Muster(Era era)
    {
        const double bay = 84, d = 84;
        var iso = new Iso(bay * 1.5, d / 2).Plate(-12, -12, bay * 3 + 24, d + 28, era.Path);
        for (int k = 0; k < 3; k++)
        {
            double x = k * bay;
            string colour = LineColour(lines[k]);
            if (era.Stone)
                Tipi(iso, x + bay / 2, d / 2, 42, colour);
            else if (era.Modern)
                Cabin(iso, era, x + 3, 4, bay - 6, d - 8, colour);
            else
                Pavilion(iso, x + bay / 2, d / 2, 41, colour);
            iso.Box(x + 50, d + 2, 0, 24, 14, 18, era.Modern ? era.Trim : Wood);

            // A tent narrows towards its top, so its sign hangs further back than a cabin's.
            var (y, z) = era.Modern ? (d + 4, 102) : (d / 2 + 10, 92);
            iso.OnLeft(x + bay / 2, y, z, pen => Sign.Board(pen, era, lines[k], .9));
        }

        return iso.Pen.ToString();
    }

    private static void Tipi(Iso iso, double x, double y, double radius, string colour)
    {
        iso.Shadow(x - radius + 8, y - radius + 8, radius * 2, radius * 2, radius).Cone(x, y, 0, radius, 132, Fur);
        iso.Stand(x, y, 0, pen => pen
            .Mark("M-41,-18Q0,12 41,-18L36,-36Q0,-8 -36,-36Z", colour)
            .Flat("M-34,22C-30,-16 -20,-44 -12,-58C-4,-34 -2,0 -4,30Q-20,28 -34,22Z", "#5a3a3f", 4)
            .Shape("M-34,22C-30,-16 -20,-44 -12,-58C-18,-30 -22,0 -34,22Z", colour, 4)
            .Stroke("M-10,-124L12,-152M8,-122L-12,-152M0,-126V-156", 9)
            .Stroke("M-10,-124L12,-152M8,-122L-12,-152M0,-126V-156", 4, Wood));
    }

    private static void Pavilion(Iso iso, double x, double y, double radius, string colour)
    {
        iso.Shadow(x - radius + 8, y - radius + 8, radius * 2, radius * 2, radius);
        iso.Round(x, y, 0, radius - 3, 62, Cream, null, colour);
        var (cx, cy) = iso.At(x, y);
        double r = (radius - 3) * 1.414;
        iso.Pen.Group(FormattableString.Invariant($"translate({cx:0.#} {cy:0.#})"), pen =>
        {
            for (int k = -1; k <= 1; k += 2)
                pen.Mark($"M{k * r * .86},{r * .16}v-62L{k * r * .5},{r * .4 - 62}v62Z", colour);
            pen.Flat($"M-34,{r * .34}V-34Q-20,-50 -4,-28V{r * .52}Q-20,{r * .5} -34,{r * .34}Z", "#6b4350", 4)
                .Shape($"M-34,{r * .34}V-34Q-26,-44 -18,-42Q-20,-6 -34,{r * .34}Z", colour, 4);
        });
        iso.Cone(x, y, 58, radius + 4, 66, colour);
        iso.Stand(x, y, 122, pen => Sign.Flag(pen, colour, 30));
    }

    private static void Cabin(Iso iso, Era era, double x, double y, double w, double d, string colour)
    {
        const double h = 86;
        iso.Walls(era, x, y, w, d, h, pen => Opening.Door(pen, era, w / 2 - 18, h, 36, 56, colour), null, colour);
        iso.FlatRoof(era, x, y, h, w, d, colour);
    }

    /// <summary>The barracks: one coloured door for each line, and a tower at either end.</summary>
    public static string Barracks(Era era)
    {
        const double bay = 96, d = 100, h = 98;
        double w = bay * 3;
        var iso = new Iso(w / 2, d / 2).Plate(-40, -16, w + 80, d + 36, era.Path);
        Tower(iso, era, -30, 10, 134);
        iso.Walls(era, 0, 0, w, d, h,
            pen =>
            {
                for (int k = 0; k < 3; k++)
                {
                    double x = k * bay;
                    Opening.Door(pen, era, x + 29, h, 38, 60, LineColour(lines[k]));
                    Opening.Window(pen, era, x + 6, 34, 16, 24);
                    Opening.Window(pen, era, x + 74, 34, 16, 24);
                }
            },
            pen => Opening.Windows(pen, era, 2, d, 24));
        iso.Roof(era, 0, 0, h, w, d, era.Roof);
        for (int k = 0; k < 3; k++)
        {
            iso.OnLeft(k * bay + 48, d + (era.Modern ? 8 : 12), h + (era.Modern ? 32 : 36),
                pen => Sign.Board(pen, era, lines[k], 1.2));
        }

        Tower(iso, era, w - 4, 34, 142);
        return iso.Pen.ToString();
    }

    private static void Tower(Iso iso, Era era, double x, double y, double h)
    {
        const double w = 40;
        string wall = era.Stone ? Wood : era.Modern ? era.Wall : era.Base;
        void Side(Ink pen, int seed)
        {
            if (era.Stone)
                Surface.Boards(wall, w, h, 13)(pen);
            else
                Surface.Stones(wall, w, h, seed)(pen);
            Opening.Window(pen, era, 12, 20, 15, 20);
        }

        iso.Box(x, y, 0, w, w, h, wall, pen => Side(pen, 1), pen => Side(pen, 2));
        if (era.Modern)
            iso.Box(x - 4, y - 4, h, w + 8, w + 8, 12, era.Base);
        else
            iso.Spire(x, y, h, w, w, 50, era.Roof, 7, Surface.Cover(era, era.Roof, 70, 80));
        iso.Stand(x + w / 2, y + w / 2, h + (era.Modern ? 12 : 46), pen => Sign.Flag(pen, Gold, 44));
    }
}
