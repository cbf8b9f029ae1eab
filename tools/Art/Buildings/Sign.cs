using Kelvory.Art.Drawing;
using static Kelvory.Art.Costumes.Wardrobe;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>Flags and the signs that tell what a house is for.</summary>
public static class Sign
{
    public static void Flag(Ink pen, string colour, double h = 62) =>
        pen.Shape(Rect(-3, -h, 6, h, 3), Wood, 4, shade: false)
            .Shape($"M3,{3 - h}c11,-7 21,7 37,1l-4,13l4,13c-16,6 -26,-8 -37,-1Z", colour, 4.5)
            .Shape(Oval(0, -h, 5, 5), Gold, 3.5);

    /// <summary>A board of 50 x 34 with an emblem; 0,0 is the middle of its upper edge.</summary>
    public static void Board(Ink pen, Era era, string emblem, double scale = 1) =>
        pen.Group(FormattableString.Invariant($"scale({scale})"), board => board
            .Shape(Rect(-25, 0, 50, 34, 7), era.Modern ? era.Beam : "#d88b4a")
            .Group("translate(0 17) scale(.85)", inner => Emblem(inner, emblem)));

    /// <summary>A drawing of about 32 x 32 around 0,0.</summary>
    public static void Emblem(Ink pen, string name)
    {
        if (name == "warrior")
        {
            pen.Group("rotate(40) scale(.42)", k => k.Raw(Sword().Draw))
                .Group("rotate(-40) scale(.42)", k => k.Raw(Sword().Draw));
            return;
        }

        foreach (var (path, colour, line) in emblems[name])
        {
            if (colour == "")
                pen.Stroke(path, line);
            else if (line > 3.5)
                pen.Shape(path, colour, line);
            else if (line > 0)
                pen.Flat(path, colour, line);
            else
                pen.Mark(path, colour);
        }
    }

    /// <summary>Cuts from back to front; a line of 0 means no outline, an empty colour a line in ink.</summary>
    private static readonly Dictionary<string, (string Path, string Colour, double Line)[]> emblems = new()
    {
        ["recruit"] = [(Oval(0, -6, 9, 9), Skin, 4), ("M-15,14C-15,0 15,0 15,14Z", Gold, 4)],
        ["shooter"] = [(Oval(0, 0, 15, 15), White, 3.5), (Oval(0, 0, 10, 10), Red, 0), (Oval(0, 0, 5, 5), White, 0)],
        ["guard"] =
        [
            ("M-13,-14Q0,-20 13,-14C14,4 8,12 0,17C-8,12 -14,4 -13,-14Z", Blue, 4),
            ("M-2.5,-13H2.5V-3H9V2H2.5V12L0,14L-2.5,12V2H-9V-3H-2.5Z", White, 0),
        ],
        ["tavern"] =
        [
            (Rect(-11, -10, 18, 22, 3), Gold, 4), ("M8,-4Q17,-4 16,3Q15,9 8,8", "", 4),
            ("M-14,-8C-16,-18 -6,-20 -3,-17C2,-21 12,-18 11,-8Q-2,-5 -14,-8Z", White, 3.5),
        ],
        ["library"] =
        [
            ("M0,-10C-6,-15 -14,-15 -18,-12V10C-14,7 -6,7 0,12C6,7 14,7 18,10V-12C14,-15 6,-15 0,-10Z", White, 4),
            ("M0,-10V12M-13,-6L-5,-5M-13,0L-5,1M13,-6L5,-5M13,0L5,1", "", 3),
        ],
        ["class"] =
        [
            ("M0,-14L20,-5L0,4L-20,-5Z", Dark, 4), ("M-10,1V9Q0,15 10,9V1L0,5Z", Dark, 4), ("M17,-4V9", "", 3.5),
        ],
        ["gym"] =
        [
            (Rect(-14, -3, 28, 6, 2), Steel, 3.5),
            (Rect(-18, -12, 8, 24, 3), Red, 4), (Rect(10, -12, 8, 24, 3), Red, 4),
        ],
        ["order"] =
        [
            ("M-3,-8H3V8Q10,8 13,0L18,6Q14,18 0,18Q-14,18 -18,6L-13,0Q-10,8 -3,8V0H-10V-5H-3Z", White, 4),
            (Oval(0, -13, 5.5, 5.5), White, 4), ("M3,0H10V-5H3Z", White, 3.5),
        ],
        ["veteran"] =
        [
            (Poly(2, -9, -18, 9, -18, 7, 0, -7, 0), Red, 4),
            (Oval(0, 6, 11, 11), Gold, 4), (Oval(0, 6, 5, 5), "#fff3b0", 0),
        ],
        ["gift"] =
        [
            (Rect(-14, -6, 28, 20, 3), Red, 4), (Rect(-4, -6, 8, 20, 0), Gold, 0),
            ("M0,-6C-12,-8 -12,-18 -5,-17C-1,-16 0,-10 0,-6C0,-10 1,-16 5,-17C12,-18 12,-8 0,-6Z", Gold, 4),
        ],
    };
}
