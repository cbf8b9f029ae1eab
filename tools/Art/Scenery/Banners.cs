using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Art.HomeMaps;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Scenery;

/// <summary>
/// Wide pictures of 900 x 420 for the heads of windows: the arena, two challenges, exploration, the orders.
/// </summary>
public static class Banners
{
    private static readonly TextDrawings things = MapThings.WithLine(4);

    public static readonly (string Name, Func<string> Draw)[] All =
    [
        ("banner_arena", Arena), ("banner_challenge_1", Mine),
        ("banner_challenge_2", Temple), ("banner_exploration", Trail), ("banner_order", Harbour),
    ];

    private static Ink Sky(string top, string low, string field) =>
        new Ink { Line = 5 }.Sky(top, low, 900, 330).Mark("M0,310Q450,290 900,310V420H0Z", field);

    private static void Put(Ink pen, string thing, double x, double y, double scale = 1.3) =>
        pen.Put(things.Draw(thing, Town.Eras[0]), x, y, scale);

    private static void Fighter(Ink pen, string who, double x, double y, bool left = false, string motion = "") =>
        pen.Put(MapPeople.Draw(who, motion, .3), x, y, 1, left);

    /// <summary>A ring of stone rows full of flags; two soldiers fight. The left is free for texts.</summary>
    private static string Arena()
    {
        var pen = Sky("#6cc8f5", "#d4f3ff", "#e9c98f");
        string[] flags = [Red, Gold, Blue, Green];
        pen.Shape("M-20,330V120Q450,30 920,120V330Q450,270 -20,330Z", Stone);
        for (int row = 0; row < 3; row++)
            pen.Stroke($"M-20,{160 + row * 44}Q450,{70 + row * 44} 920,{160 + row * 44}", 5, Tone.Shade(Stone));
        for (int k = 0; k < 22; k++)
        {
            pen.Mark(Oval(30 + k * 40, 176 - Math.Sin(k / 21.0 * Math.PI) * 62 + k % 2 * 46, 12, 13),
                new[] { Skin, Tan, Brown }[k % 3]);
        }

        for (int k = 0; k < 7; k++)
        {
            pen.Group($"translate({70 + k * 126} {128 - Math.Sin((k + .5) / 7 * Math.PI) * 54:0})",
                g => Sign.Flag(g, flags[k % 4], 66));
        }

        pen.Mark("M0,330Q450,274 900,330V420H0Z", "#f3dcab");
        Fighter(pen, "warrior_1", 450, 392, motion: "attack");
        Fighter(pen, "guard_2", 640, 392, left: true);
        return pen.ToString();
    }

    /// <summary>Ore in the walls and a guardian in front of it.</summary>
    private static string Mine()
    {
        var pen = Sky("#3a2f52", "#6a5580", "#5b4a6a");
        pen.Mark("M0,0H900V420H0ZM90,420C60,200 200,50 450,50C700,50 840,200 810,420Z", "#2c2340")
            .Raw("<g opacity='.5'>").Mark(Oval(450, 250, 260, 170), "#8a6fb0").Raw("</g>");
        (int X, int Y, string Colour, double Size)[] ores =
        [
            (150, 300, "#ffb52e", 1.1), (240, 350, "#f0503c", .8), (700, 340, "#3f8ff5", .9),
            (770, 290, "#a45cf0", 1.1), (600, 372, "#ffb52e", .7),
        ];
        foreach (var (x, y, colour, size) in ores)
            pen.Put(Crystals(colour), x, y, size);

        Put(pen, "cart", 330, 396, 1.3);
        Put(pen, "ghost_lamp", 90, 380);
        Fighter(pen, "goblin", 480, 392, left: true);
        return pen.ToString();
    }

    private static string Crystals(string colour) => new Ink { Line = 5 }
        .Shape(Poly(4, -34, 30, -44, -20, -20, -50, -4, 30), colour)
        .Shape(Poly(4, -10, 34, -16, -40, 8, -74, 28, -36, 22, 34), colour)
        .Shape(Poly(4, 18, 32, 26, -10, 44, -24, 52, 8, 40, 32), colour).ToString();

    /// <summary>Old columns, a closed gate, a statue that may move.</summary>
    private static string Temple()
    {
        var pen = Sky("#ff9a5c", "#ffe2a4", "#e8bd6c");
        pen.Shape(Poly(4, 210, 110, 450, 20, 690, 110), "#d9b08a").Shape(Rect(220, 108, 460, 26, 4), "#e8c49c")
            .Flat(Rect(250, 134, 400, 196, 2), "#a87a62");
        for (int k = 0; k < 5; k++)
            pen.Shape(Rect(238 + k * 98, 134, 34, 200, 6), "#f0d3ae");
        pen.Shape(Rect(390, 190, 120, 142, 50), "#5a3a4f").Stroke("M450,200V330", 5, "#ffd24a")
            .Shape(Rect(200, 328, 500, 22, 4), "#e8c49c");
        Put(pen, "palm", 120, 372, 1.6);
        Put(pen, "palm", 800, 380, 1.7);
        Put(pen, "skull_pole", 250, 396);
        Fighter(pen, "skeleton", 600, 400, left: true);
        Fighter(pen, "shooter_1", 330, 404);
        return pen.ToString();
    }

    /// <summary>Two explorers on a path through the woods, and the chest that they are about to find.</summary>
    private static string Trail()
    {
        var pen = new Ink { Line = 5 }.Sky("#6cc8f5", "#d4f3ff", 900, 330)
            .Mark("M0,260Q160,190 340,250Q560,170 900,240V420H0Z", "#7cc65a")
            .Mark("M0,310Q450,280 900,300V420H0Z", "#93d65c")
            .Stroke("M250,430Q420,360 690,372", 44, "#e9c98f");
        foreach (var (x, y) in ((int, int)[])[(60, 330), (170, 316), (760, 304), (850, 330)])
            Put(pen, "fir", x, y, 1);
        Put(pen, "chest_buried", 670, 360);
        Fighter(pen, "shooter_1", 400, 400, motion: "walk");
        Fighter(pen, "warrior_1", 530, 388, motion: "walk");
        return pen.ToString();
    }

    private static string Harbour()
    {
        var pen = Sky("#6cc8f5", "#d4f3ff", "#5cc8ee");
        pen.Mark(Oval(760, 300, 210, 46), "#93d65c");
        Put(pen, "palm", 700, 306, 1.3);
        Put(pen, "palm", 830, 300, 1.1);
        pen.Put(Town.Ship(Town.Eras[1], Red), 300, 350, 1.35);
        Put(pen, "chest_buried", 770, 312, 1.1);
        return pen.ToString();
    }
}
