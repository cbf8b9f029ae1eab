using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>
/// Houses that only make the base a place to live in: the tavern, cottages, a mill, a lighthouse, the gate.
/// </summary>
public static partial class Town
{
    /// <summary>
    /// The tavern and its terrace: ten tables for twenty guests. Everybody sits left or right of a table.
    /// </summary>
    public static string Tavern(Era era, double w, double d)
    {
        const double house = 168, deep = 120, h = 76;
        string deck = era.Modern ? "#cdd4e2" : era.Stone ? Tone.Light(era.Path, .7) : "#d99f68";
        var iso = new Iso(w / 2, d / 2).Plate(-8, -8, w + 16, d + 16, era.Path, 9, 18);
        iso.OnGround(0, 0, 0, pen => pen.Mark(Rect(4, 4, w - 8, d - 8, 12), deck))
            .OnGround(0, 0, 0, era.Stone ? pen => Trodden(pen, w, d, deck) : Planks(deck, w, d));
        iso.Walls(era, 14, 12, house, deep, h,
            pen =>
            {
                Opening.Door(pen, era, 66, h, 34, 48, Gold);
                Opening.Window(pen, era, 18, 22, 26, 26);
                Opening.Window(pen, era, 122, 22, 26, 26);
            },
            pen => Opening.Windows(pen, era, 2, deep, 22, 24, 26), Gold);
        iso.Roof(era, 14, 12, h, house, deep, era.Modern ? Gold : era.Roof);
        iso.OnLeft(14 + house / 2, 12 + deep + 12, h + 42, pen => Sign.Board(pen, era, "tavern", 1.5));
        string store = MapThings.Draw(era.Modern ? "drinks_machine" : "barrel", era);
        iso.Stand(206, 34, 0, store).Stand(era.Modern ? 256 : 234, 26, 0, store);
        string table = MapThings.Draw(era.Modern ? "cafe_table" : era.Stone ? "slab_table" : "pub_table", era);
        foreach (var (x, y) in TavernTables)
            iso.Stand(x, y, 0, table);
        return iso.Pen.ToString();
    }

    /// <summary>In ground units from the terrace's upper corner.</summary>
    public static readonly (double X, double Y)[] TavernTables =
    [
        (262, 92), (344, 60), (344, 160), (262, 196), (60, 200),
        (150, 216), (60, 300), (150, 310), (246, 300), (340, 268),
    ];

    /// <summary>A cottage for the villagers; a round hut in the stone age.</summary>
    public static string Cottage(Era era, string roof, string door)
    {
        const double w = 96, d = 82, h = 70;
        if (era.Stone)
            return Hut(era, door);
        var iso = new Iso(w / 2, d / 2);
        iso.Walls(era, 0, 0, w, d, h,
            pen =>
            {
                Opening.Door(pen, era, 12, h, 30, 48, door);
                Opening.Window(pen, era, 56, 22, 22, 22);
            },
            pen => Opening.Windows(pen, era, 1, d, 22, 22, 24), roof);
        return iso.Roof(era, 0, 0, h, w, d, roof).Pen.ToString();
    }

    private static string Hut(Era era, string door)
    {
        const double r = 42;
        string seam = Tone.Shade(era.Wall, 1.8);
        var iso = new Iso().Shadow(-r + 6, -r + 6, r * 2 + 4, r * 2 + 4, r).Round(0, 0, 0, r, 58, era.Wall);
        iso.Stand(0, 0, 0, pen => pen
            .Stroke("M-58,-10Q0,50 58,-10M-59,-28Q0,32 59,-28", 3.5, seam)
            .Flat("M-42,22V-16Q-26,-40 -8,-12V32Q-28,32 -42,22Z", era.Glass)
            .Shape("M-42,-16Q-26,-40 -8,-12L-10,10Q-24,-16 -42,0Z", door, 4)
            .Flat(Oval(32, -12, 10, 11), era.Glass, 4.5));
        return iso.Cone(0, 0, 52, r + 14, 92, era.Roof, thatch: true).Stand(0, 0, 138, Tusks).Pen.ToString();
    }

    /// <summary>A mill of wood and stone; its sails are a picture of their own that turns around 0,0.</summary>
    public static string Mill(Era era)
    {
        var iso = new Iso().Plate(-62, -62, 124, 124, era.Path, 7, 62).Round(0, 0, 0, 42, 96, Cream, 30, era.Trim);
        iso.Stand(0, 0, 0, pen =>
        {
            pen.Shape("M-18,26V-12Q-4,-26 8,-10V30Z", "#b5673a", 4);
            Opening.Window(pen, era, -12, -62, 18, 22);
        });
        return iso.Cone(0, 0, 92, 36, 52, era.Roof).Pen.ToString();
    }

    public static string MillSails()
    {
        var pen = new Ink { Line = 4.5 };
        for (int k = 0; k < 4; k++)
        {
            pen.Group($"rotate({k * 90 + 20})", g => g.Shape(Rect(-4, -88, 8, 90, 3), Wood)
                .Shape(Rect(4, -86, 24, 66, 3), Cream).Stroke("M4,-64H28M4,-42H28", 3, Tone.Shade(Cream, 1.4)));
        }

        return pen.Shape(Oval(0, 0, 10, 10), Red).ToString();
    }

    public static string Lighthouse(Era era)
    {
        var iso = new Iso().Round(0, 0, 0, 40, 12, era.Base)
            .Round(0, 0, 12, 27, 50, White, 25).Round(0, 0, 62, 25, 46, Red, 22).Round(0, 0, 108, 22, 44, White, 20)
            .Round(0, 0, 152, 27, 7, era.Base).Round(0, 0, 159, 15, 26, "#ffe27a");
        return iso.Cone(0, 0, 185, 20, 30, Red).Pen.ToString();
    }

    /// <summary>An arch over the road that recruits arrive on: mammoth tusks, towers, a steel frame.</summary>
    public static string Gate(Era era)
    {
        var iso = new Iso(76, 15);
        string post = era.Stone ? Wood : era.Modern ? era.Trim : era.Base;
        foreach (double x in new[] { 0.0, 122 })
        {
            iso.Box(x, 0, 0, 30, 30, era.Stone ? 34 : 96,
                post, Surface.Stones(post, 30, 96, 2), Surface.Stones(post, 30, 96, 3));
            if (era.Number == 3)
                iso.Spire(x, 0, 96, 30, 30, 34, era.Roof, 6, Surface.Tiles(era.Roof, 60, 60));
            if (x == 0 && !era.Stone)
                iso.Box(30, 8, 76, 92, 14, 18, era.Modern ? Blue : Wood, Surface.Boards(Wood, 92, 18));
        }

        if (era.Stone)
        {
            iso.OnLeft(0, 15, 0, pen => pen.Shape("M4,-28C-22,-92 26,-142 78,-140C44,-124 16,-92 26,-28Z", Bone)
                .Shape("M148,-28C174,-92 126,-142 74,-140C108,-124 136,-92 126,-28Z", Bone)
                .Stroke("M60,-134Q76,-128 92,-134", 9, Leather));
        }

        return iso.OnLeft(76, 24, era.Stone ? 128 : 92, pen => Sign.Board(pen, era, "recruit", 1.5)).Pen.ToString();
    }

    /// <summary>The volcano behind the first camp.</summary>
    public static string Volcano() => new Ink { Line = 4.5, ShadeRim = (26, 6), LightRim = (12, 8) }
        .Shape("M-190,14C-130,-10 -96,-120 -52,-176H52C92,-120 130,-10 196,14Q0,64 -190,14Z", "#9c8a96")
        .Shape("""
            M-52,-176Q0,-196 52,-176Q40,-158 30,-160C24,-120 12,-96 4,-110C-4,-130 -10,-120 -18,-96
            C-28,-70 -34,-130 -40,-160Z
            """, "#ff8a3c")
        .Flat(Oval(0, -177, 50, 13), "#ffe27a")
        .Mark(Oval(-70, -60, 18, 10) + Oval(76, -40, 22, 11) + Oval(30, -20, 14, 7), "#857482").ToString();

    /// <summary>
    /// An area that can be opened but is not built yet: bare ground, the era's building gear and a sign.
    /// </summary>
    public static string Site(Era era, double w, double d)
    {
        var (earth, behind, beside, before) = era.Modern ? ("#b4aeb4", "site_digger", "site_pipes", "cone")
            : era.Stone ? ("#cf9d6e", "logs", "site_boards", "stone_wheel")
            : ("#dcc48e", "site_hoist", "site_blocks", "site_barrow");
        var iso = new Iso(w / 2, d / 2).OnGround(0, 0, 0, pen => pen
            .Mark(Rect(0, 0, w, d, 26), Tone.Shade(earth, .6)).Mark(Rect(7, 7, w - 14, d - 14, 21), earth)
            .Mark(Oval(w * .3, d * .7, 26, 20) + Oval(w * .75, d * .3, 20, 16), Tone.Shade(earth, .4)));
        Fences.AroundSite(iso, era, w, d);
        if (w * d > 30000)
        {
            iso.Stand(w * .2, d * .68, 0, MapThings.Draw(behind, era))
                .Stand(w * .78, d * .24, 0, MapThings.Draw(beside, era))
                .Stand(w * .56, d * .9, 0, MapThings.Draw(before, era));
        }

        return iso.Stand(w * .62, d * .66, 0, MapThings.Draw("site_sign", era)).Pen.ToString();
    }
}
