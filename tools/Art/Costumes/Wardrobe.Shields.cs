using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Shields on the far hand, and what hangs on backs.</summary>
public static partial class Wardrobe
{
    public static Part HideShield() => new("shield", new Ink()
        .Shape(Oval(4, -6, 36, 42), Fur)
        .Shape(Oval(4, -6, 25, 30), Tone.Light(Fur, .8), 4)
        .Shape("""
            M-1,-28C-12,-32 -8,-44 2,-40C8,-46 18,-38 11,-29V18C18,26 8,34 3,28C-6,34 -12,24 -1,18Z
            """, Bone, 4));

    public static Part Heater(string c, string emblem) => new("shield", new Ink()
        .Shape("M-32,-42Q4,-52 40,-42C44,0 30,28 4,42C-22,28 -36,0 -32,-42Z", Steel)
        .Shape("M-22,-33Q4,-41 30,-33C32,-2 22,18 4,29C-14,18 -24,-2 -22,-33Z", c, 4)
        .Mark("M-3,-36H11V-13H29V1H11V22L4,27L-3,22V1H-20L-21,-13H-3Z", emblem));

    public static Part Pavise(string c) => new("shield", new Ink()
        .Shape(Rect(-30, -48, 68, 92, 14), c)
        .Shape(Rect(-21, -39, 50, 74, 8), Tone.Shade(c), 4)
        .Shape(Poly(2, 4, -30, 12, -12, 30, -10, 16, 2, 21, 20, 4, 10, -13, 20, -8, 2, -22, -10, -4, -12), Gold, 4));

    public static Part Riot() => new("shield", new Ink()
        .Raw("<g opacity='.72'>")
        .Mark(Rect(-30, -56, 68, 104, 12), "#a9e3fb")
        .Raw("</g>")
        .Stroke(Rect(-30, -56, 68, 104, 12), 10)
        .Stroke(Rect(-30, -56, 68, 104, 12), 4.5, Steel)
        .Stroke("M-16,-40L-20,-14M-5,-42L-10,-20", 5, White)
        .Shape(Rect(-22, -4, 52, 20, 5), Blue, 4)
        .Stroke("M-12,6H20", 5, White));

    public static Part Cape(string c) => new("back", new Ink()
        .Shape("M-18,-42C-44,-20 -52,14 -46,32C-34,26 -26,36 -14,30C0,38 16,30 26,34C36,20 30,-20 20,-42Z", c));

    public static Part Quiver(string c) => new("back", new Ink()
        .Shape(Poly(2, -40, -64, -32, -70, -26, -52, -34, -48), White, 4)
        .Shape(Poly(2, -26, -70, -17, -72, -16, -52, -24, -50), Red, 4)
        .Shape("M-44,-48L-16,-56L-4,-8L-24,-2Z", c));
}
