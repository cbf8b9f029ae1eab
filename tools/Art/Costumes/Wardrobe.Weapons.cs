using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Things in the hands. Weapons point up from the near hand; bows hang on the far one.</summary>
public static partial class Wardrobe
{
    public static Part Club() => new("weapon", new Ink()
        .Shape("M-6,12C-7,0 -7,-14 -11,-30C-19,-52 -15,-76 0,-76C17,-76 19,-52 11,-30C7,-14 7,0 6,12Z", Wood)
        .Shape(Poly(2, -14, -50, -26, -57, -14, -63), Bone, 4)
        .Shape(Poly(2, 14, -44, 27, -49, 15, -57), Bone, 4)
        .Stroke("M-2,-22Q-4,-34 -5,-46", 3.5, Tone.Shade(Wood, 1.7)));

    public static Part Spear(string head = Stone) => new("weapon", new Ink()
        .Shape(Rect(-4, -62, 8, 106, 4), Wood)
        .Shape(Poly(2, 0, -98, 12, -74, 6, -60, -6, -60, -12, -74), head)
        .Shape(Rect(-7, -64, 14, 9, 3), Red, 4));

    public static Part Sword(string blade = Steel, string hilt = Gold) => new("weapon", new Ink()
        .Shape("M-9,-12L-10,-68L0,-86L10,-68L9,-12Z", blade)
        .Stroke("M0,-16V-68", 3.5, Tone.Shade(blade, 1.1))
        .Shape(Rect(-19, -17, 38, 10, 5), hilt)
        .Shape(Rect(-4.5, -8, 9, 20, 4), Leather)
        .Shape(Oval(0, 15, 6.5, 6), hilt, 4));

    public static Part Sabre() => new("weapon", new Ink()
        .Shape("M-7,-8C-10,-34 -4,-62 16,-88C20,-60 12,-30 8,-8Z", Steel)
        .Shape("M-15,-12H14C20,4 12,16 2,16L2,10C8,8 8,0 6,-2H-15Z", Gold, 4.5)
        .Shape(Rect(-5, -6, 10, 20, 4), Dark, 4));

    public static Part Baton() => new("weapon", new Ink()
        .Shape(Rect(-5.5, -72, 11, 62, 5), Dark)
        .Shape(Rect(-7, -74, 14, 20, 6), "#7df3ff")
        .Shape(Rect(-9, -14, 18, 9, 4), Gold, 4)
        .Shape(Rect(-5, -8, 10, 22, 4), Dark));

    public static Part Musket() => Firing("weapon", new Ink()
        .Shape("M-34,-7L-10,-11L0,-11V4L-10,5L-36,12Z", Wood)
        .Shape(Rect(-4, -11, 60, 10, 4), Wood)
        .Shape(Rect(6, -16, 74, 8, 3), Iron)
        .Shape(Poly(1, 78, -15, 96, -13, 78, -10), Steel, 4)
        .Stroke("M-4,4Q2,12 8,2", 4), 96, -13);

    public static Part Rifle() => Firing("weapon", new Ink()
        .Shape("M-36,-10H-12V6L-36,10Z", Dark)
        .Shape(Rect(-16, -15, 58, 18, 4), "#6d7a5a")
        .Shape(Rect(38, -11, 34, 8, 3), Dark)
        .Shape(Poly(3, 8, 2, 22, 2, 28, 24, 15, 25), Dark, 4.5)
        .Shape(Rect(-4, -27, 28, 10, 4), Dark, 4.5)
        .Mark(Oval(21, -22, 3, 3), "#7df3ff"), 72, -7);

    /// <summary>Looks: "drawn" with an arrow on the string, "charged" with one that glows.</summary>
    public static Part Bow(string wood, string glow = "#8ff0ff")
    {
        Ink Limbs(Ink ink) => ink
            .Shape("M-15,-54C10,-44 18,-20 18,0C18,20 10,44 -15,54L-11,44C4,34 8,18 8,0C8,-18 4,-34 -11,-44Z", wood)
            .Shape(Rect(6, -9, 14, 18, 5), Red, 4);
        Ink Drawn() => Limbs(new Ink().Stroke("M-13,-48L-44,0L-13,50", 3, "#fff6dc")).Raw(ArrowAcross);
        return new("weapon2", Limbs(new Ink().Stroke("M-12,-46L-16,2L-12,48", 3, "#fff6dc")))
        {
            Looks = new Dictionary<string, string>
            {
                ["drawn"] = Drawn().ToString(),
                ["charged"] = Drawn().Mark(Star(38, 0, 34, 8, .4), glow, .75).Mark(Star(38, 0, 20, 4, .4), White)
                    .ToString(),
            },
        };
    }

    private static string ArrowAcross => new Ink()
        .Shape(Rect(-44, -3, 76, 6, 2), Wood, 4).Shape(Poly(1, 30, -8, 46, 0, 30, 8), Steel, 4)
        .Shape(Poly(1, -46, -8, -34, -2, -34, 2, -46, 8, -41, 0), Red, 4).ToString();

    /// <summary>A gun that can also be seen firing; x and y are its muzzle.</summary>
    private static Part Firing(string slot, Ink gun, double x, double y) => new(slot, gun)
    {
        Looks = new Dictionary<string, string>
        {
            ["fire"] = gun + new Ink().Mark(Star(x + 16, y, 26, 8, .5), "#ff9a2e")
                .Mark(Star(x + 14, y, 17, 8, .5), "#fff3a0").ToString(),
        },
    };

    /// <summary>A weapon whose head can glow; x and y are its middle.</summary>
    private static Part Glowing(Ink weapon, double x, double y, string glow) => new("weapon", weapon)
    {
        Looks = new Dictionary<string, string>
        {
            ["glow"] = new Ink().Mark(Star(x, y, 58, 10, .62), glow, .55).Mark(Star(x, y, 42, 10, .7), White, .6)
                .ToString() + weapon,
        },
    };

    public static Part Staff(string gem) => Glowing(new Ink()
        .Shape(Rect(-4.5, -66, 9, 112, 4), Wood)
        .Shape("M-20,-92C-20,-68 -10,-62 0,-62C10,-62 20,-68 20,-92C12,-78 -12,-78 -20,-92Z", Gold)
        .Shape(Oval(0, -92, 14, 15), gem), 0, -92, gem);

    public static Part Wrench() => new("weapon", new Ink()
        .Shape("""
            M-6,16L-6,-48C-20,-54 -24,-70 -16,-82L-6,-72H6L14,-84C26,-72 20,-54 6,-48L6,16Q0,24 -6,16Z
            """, Steel));
}
