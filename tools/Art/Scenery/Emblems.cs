using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Scenery;

/// <summary>
/// The pictures over the ribbon of a result window: a cup, a battered shield, and the arena's podium.
/// </summary>
public static class Emblems
{
    public const int Width = 640;
    public const int Height = 440;

    public static readonly (string Name, Func<string> Draw)[] All =
        [("result_victory", Victory), ("result_defeat", Defeat), ("podium", Podium)];

    private static Ink Pen() => new() { Line = 8, ShadeRim = (9, 11), LightRim = (9, 9) };

    private static string Victory()
    {
        var pen = Pen();
        BothSides(pen, side => side.Group("translate(70 330) rotate(38)", Sword));
        pen.Group("translate(320 420)", Cup);
        foreach (var (x, y, size) in new[] { (96, 300, 34), (548, 290, 38), (176, 46, 24), (470, 40, 20) })
            pen.Shape(Star(x, y, size), Gold, line: 6, rim: .5);
        return pen.ToString();
    }

    private static string Defeat()
    {
        const string Shield = "M0,-340Q70,-300 150,-306Q170,-90 0,0Q-170,-90 -150,-306Q-70,-300 0,-340Z";
        const string Face = "M0,-304Q56,-274 120,-276Q128,-110 0,-36Q-128,-110 -120,-276Q-56,-274 0,-304Z";
        return Pen()
            .Group("translate(350 410) rotate(24)", flag => flag
                .Shape(Rect(-8, -370, 16, 370, 8), Wood, rim: .4)
                .Shape("M8,-360Q50,-380 110,-350L92,-316L116,-270Q60,-290 8,-270Z", White, rim: .6))
            .Group("translate(320 424) rotate(-8)", shield => shield
                .Shape(Shield, Steel).Shape(Face, Blue, line: 5)
                .Stroke("M-30,-322L-8,-270L-40,-236L-14,-200", 7)
                .Stroke("M-74,-180Q-52,-160 -30,-180M30,-180Q52,-160 74,-180M-24,-106Q0,-128 24,-106", 9)
                .Group("translate(70 -244) rotate(35)", Plaster).Group("translate(70 -244) rotate(-45)", Plaster))
            .ToString();
    }

    private static string Podium()
    {
        var pen = Pen();
        (int X, int Top, string Medal)[] steps = [(140, 320, Steel), (500, 346, Fur), (320, 270, Gold)];
        foreach (var (x, top, medal) in steps)
        {
            pen.Shape(Rect(x - 90, top, 180, 432 - top, 10), Cream)
                .Shape(Rect(x - 100, top - 12, 200, 30, 12), Red, rim: .5)
                .Shape(Star(x, (top + 446) / 2.0, 30), medal, line: 6, rim: .4);
        }

        return pen.Group("translate(320 256) scale(.66)", Cup).ToString();
    }

    /// <summary>Draws once right of the middle and once mirrored.</summary>
    private static void BothSides(Ink pen, Action<Ink> draw) =>
        pen.Group("translate(320 0)", draw).Group("translate(320 0) scale(-1 1)", draw);

    /// <summary>370 high, standing on the origin.</summary>
    private static void Cup(Ink pen)
    {
        const string Handles = "M-100,-310C-200,-330 -190,-190 -70,-180M100,-310C200,-330 190,-190 70,-180";
        pen.Stroke(Handles, 40).Stroke(Handles, 24, Tone.Shade(Gold, .6))
            .Shape("M-22,-150H22Q22,-90 56,-64H-56Q-22,-90 -22,-150Z", Gold, rim: .6)
            .Shape(Rect(-100, -70, 200, 70, 14), Leather).Flat(Rect(-50, -50, 100, 30, 8), Gold, 5)
            .Shape("M-116,-350H116Q122,-150 0,-136Q-122,-150 -116,-350Z", Gold, rim: 1.4)
            .Shape(Rect(-132, -372, 264, 38, 18), Tone.Light(Gold, .6), rim: .6)
            .Shape(Star(0, -248, 56), Red, line: 6, rim: .5);
    }

    /// <summary>Points up, with its guard on the origin.</summary>
    private static void Sword(Ink pen) => pen
        .Shape(Poly(4, -24, 0, -24, -290, 0, -332, 24, -290, 24, 0), Steel, rim: .7)
        .Stroke("M0,-20V-284", 5, Iron).Shape(Rect(-12, 0, 24, 70, 8), Leather, rim: .4)
        .Shape(Rect(-56, -12, 112, 26, 12), Gold, rim: .5);

    private static void Plaster(Ink pen) => pen.Flat(Rect(-54, -17, 108, 34, 16), Skin, 5);
}
