using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Clothes of the upper body. Buckles, buttons and emblems are marked as front.</summary>
public static partial class Wardrobe
{
    private static Ink Torso(string c) => new Ink()
        .Shape("M-21,-41C-10,-46 12,-46 22,-41C27,-28 29,-10 29,6C12,12 -12,12 -28,6C-29,-10 -27,-28 -21,-41Z", c);

    private static Ink Belt(this Ink ink, string c, string? buckle = null)
    {
        ink.Shape("M-29,-9Q0,0 30,-9L30,0Q0,10 -29,0Z", c, 4, light: false, rim: .6);
        return buckle == null ? ink : ink.Front(i => i.Shape(Rect(3, -6, 13, 11, 3), buckle, 3.5, rim: .6));
    }

    public static Part FurBody(string fur, string? belt = null)
    {
        var ink = new Ink().Shape("""
            M-22,-40C-10,-46 12,-46 22,-40C27,-26 29,-8 30,6L21,13L12,6L3,14L-6,7L-15,14L-29,6
            C-30,-10 -27,-28 -22,-40Z
            """, fur);
        string spots = Oval(-13, -14, 4.5, 3.6) + Oval(9, -25, 4.5, 3.6) + Oval(17, -6, 3.5, 2.8)
            + Oval(-3, -30, 3, 2.4) + Oval(2, -12, 3.5, 2.8);
        ink.Mark(spots, Tone.Shade(fur, 1.9));
        return new("body", belt == null ? ink : ink.Belt(belt));
    }

    public static Part Tabard(string c, string emblem, string belt = Leather) => new("body", Torso(Steel)
        .Shape("M-17,-42Q2,-36 19,-42L24,10Q2,17 -21,10Z", c, 4)
        .Front(i => i.Mark(Poly(2, 4, -31, 12, -22, 4, -13, -4, -22), emblem))
        .Belt(belt, Gold));

    public static Part Tunic(string c, string belt = Leather, string? collar = null)
    {
        var ink = Torso(c);
        if (collar != null)
            ink.Front(i => i.Shape("M-14,-44L4,-30L20,-44L10,-48H-6Z", collar, 4));
        return new("body", ink.Belt(belt));
    }

    public static Part Coat(string c, string trim, string belt = White)
    {
        string buttons = "";
        foreach (int y in new[] { -34, -23, -12 })
            buttons += Oval(-9, y, 2.6, 2.6) + Oval(18, y, 2.6, 2.6);
        return new("body", Torso(c)
            .Front(i => i.Mark("M-2,-44H11L12,10H-3Z", trim).Mark(buttons, Gold))
            .Stroke("M-22,-38L27,-2", 11).Stroke("M-22,-38L27,-2", 6, belt)
            .Stroke("M23,-40L-26,-2", 11).Stroke("M23,-40L-26,-2", 6, belt)
            .Front(i => i.Shape(Oval(2, -20, 6, 6), Gold, 3.5)));
    }

    public static Part Vest(string c, string vest)
    {
        string pocket = Tone.Light(vest, .5);
        return new("body", Torso(c)
            .Shape("M-23,-36Q2,-30 24,-36L27,2Q2,9 -26,2Z", vest, 4)
            .Front(i => i
                .Shape(Rect(-20, -14, 13, 14, 3), pocket, 3.5)
                .Shape(Rect(-4, -14, 13, 14, 3), pocket, 3.5)
                .Shape(Rect(12, -14, 11, 14, 3), pocket, 3.5)
                .Stroke("M-15,-25H-2", 3.5, Tone.Light(vest, 1.6))));
    }

    public static Part Plate(string c, string trim) => new("body", Torso(c)
        .Stroke("M4,-42Q10,-20 4,6", 3.5, Tone.Shade(c, 1.6))
        .Shape("M-22,-42Q2,-30 24,-42L20,-48Q2,-40 -17,-48Z", trim, 4)
        .Belt(trim, Red));
}
