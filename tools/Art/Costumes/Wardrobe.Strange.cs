using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Monsters with bodies of their own: the slime and the wyvern.</summary>
public static partial class Wardrobe
{
    /// <summary>A slime that wears a helmet, with the owner's remains inside.</summary>
    public static Part[] Slime(string c)
    {
        const string dome = """
            M-56,-8C-62,-52 -34,-88 2,-88C38,-88 64,-52 58,-8C50,4 34,0 24,3C12,7 -8,7 -20,3C-32,0 -50,4 -56,-8Z
            """;
        return
        [
            new("jelly", new Ink()
                .Shape(dome, c)
                .Mark("""
                    M-40,-24C-40,-50 -24,-68 -4,-72C-16,-60 -26,-44 -28,-22C-30,-14 -40,-14 -40,-24Z
                    """, Tone.Light(c, 1.5), .7)
                .Mark(Oval(34, -24, 7, 6) + Oval(24, -10, 4, 3.5) + Oval(-14, -12, 5, 4.5), Tone.Light(c, 1.2), .8)),
            Moody(look => GlaringEyes(new Ink(), look, 4, 34, -4, 11, White)
                .Flat("M6,14Q20,20 34,13Q32,28 20,28Q8,28 6,14Z", Maw, 4)
                .Flat(Poly(1, 12, 16, 19, 17, 15, 24), White, 2.5)),
            new("hat", new Ink().Group("translate(-2 12) scale(.72) rotate(-10)", i => i.Raw(KettleHat(Steel).Draw))),
        ];
    }

    public static Part[] Wyvern(string c, string membrane)
    {
        string dark = Tone.Shade(c, 1.2), belly = "#ffe3a0";
        const string arm = "M0,6L-28,-62L-90,-86";
        Ink Wing(Ink ink, string skin) => ink
            .Shape("M8,14L-28,-62L-92,-88Q-76,-62 -88,-42Q-62,-36 -60,-6Q-30,-14 8,14Z", skin)
            .Stroke("M-28,-60L-84,-44M-28,-60L-58,-10", 4, Tone.Shade(skin, 1.5))
            .Stroke(arm, 14).Stroke(arm, 6, c)
            .Shape("M-34,-62L-30,-84L-20,-64Z", Bone, 4);
        return
        [
            new("wing_far", new Ink().Group("scale(-.8 .94)", i => Wing(i, Tone.Shade(membrane, .8)))),
            new("wing_near", Wing(new Ink(), membrane)),
            new("tail", new Ink()
                .Shape("""
                    M10,-14C-14,-10 -30,6 -52,4C-62,4 -66,-6 -62,-14L-84,-10L-76,14L-62,12C-44,26 -14,22 12,12Z
                    """, c)),
            new("leg_1", new Ink().Shape("M-9,-12C-12,4 -8,14 -4,20L-12,30H14L10,18C14,8 12,-6 9,-12Z", dark)),
            new("leg_2", new Ink().Shape("M-10,-12C-13,4 -9,14 -5,20L-14,30H14L10,18C14,8 13,-6 10,-12Z", c)),
            new("body", new Ink()
                .Shape("M-42,8C-46,-20 -18,-36 8,-34C36,-32 48,-10 40,14C30,36 -28,38 -42,8Z", c)
                .Mark("M-22,26C-6,20 14,6 34,-14C46,0 36,24 20,30C4,34 -14,32 -22,26Z", belly)
                .Stroke("M2,28C6,20 12,14 20,8M18,28C22,20 28,14 36,8", 3.5, Tone.Shade(belly, 1.2))),
            new("neck", new Ink()
                .Shape("M-16,16C-18,-8 -4,-24 4,-38L34,-26C26,-12 22,2 22,20C10,28 -10,26 -16,16Z", c)
                .Mark("M12,18C14,0 18,-14 28,-26L32,-25C24,-10 20,4 20,18Z", belly)),
            new("head", new Ink()
                .Shape("M-18,-34C-38,-44 -44,-62 -38,-78C-28,-66 -14,-60 -2,-54Z", Bone)
                .Shape("M8,-44C0,-58 4,-74 16,-82C18,-68 24,-60 28,-48Z", Bone)
                .Shape("""
                    M-28,-18C-32,-44 -8,-56 14,-52C34,-50 42,-38 46,-28C62,-28 74,-20 72,-8C66,10 34,14 8,12
                    C-14,10 -26,0 -28,-18Z
                    """, c)
                .Mark(Oval(62, -18, 3, 4), Tone.Line)),
            Moody(look => GlaringEyes(new Ink(), look, 6, 32, -24, 9, "#ffe23e")
                .Stroke("M14,2Q40,8 68,-4", 4)
                .Flat(Poly(1, 38, 4, 47, 3, 43, 14), White, 3)
                .Flat(Poly(1, 56, 1, 64, -1, 61, 9), White, 3)),
        ];
    }
}
