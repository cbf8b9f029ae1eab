using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Clothes of people who do not fight, or no longer.</summary>
public static partial class Wardrobe
{
    public static Part Apron(string shirt, string apron) => new("body", Torso(shirt)
        .Front(i => i
            .Shape("M-12,-34H17L19,-12L24,10Q2,16 -21,10L-15,-12Z", apron, 4)
            .Stroke("M-12,-34L-18,-42M17,-34L21,-42", 4).Stroke("M-9,-3H14", 3.5, Tone.Shade(apron, 1.2)))
        .Stroke("M-28,-10Q-22,-8 -16,-8M20,-8Q26,-8 30,-10", 4));

    public static Part Robe(string c, string trim, string? sign = null)
    {
        var ink = Torso(c)
            .Shape("M-27,-2Q2,6 28,-2L33,26Q2,36 -31,26Z", c)
            .Stroke("M-30,24Q2,34 32,24", 4.5, trim).Front(i => i.Stroke("M3,-42V28", 5, trim));
        if (sign != null)
            ink.Front(i => i.Shape(Star(3, -22, 9), sign, 3.5));
        return new("body", ink);
    }

    public static Part Medals() => new("body", new Ink().Front(i => i
        .Shape(Rect(-18, -32, 8, 9, 2), Red, 3).Shape(Oval(-14, -19, 5, 5), Gold, 3)
        .Shape(Rect(-7, -32, 8, 9, 2), Blue, 3).Shape(Oval(-3, -19, 5, 5), Gold, 3)));

    public static Part Suit(string c, string tie) => new("body", Torso(c).Front(i => i
        .Shape("M-11,-44L3,-16L17,-44L8,-47H-4Z", White, 4).Shape("M0,-40H7L9,-24L3,-14L-2,-24Z", tie, 3.5)));

    public static Part[] Bundle(string c) =>
    [
        new("bag", new Ink()
            .Shape("M-40,-18C-56,-14 -66,2 -60,16C-54,30 -28,30 -22,16C-16,4 -26,-14 -40,-18Z", c)
            .Shape("M-46,-16L-52,-30L-40,-24L-30,-32L-34,-16Z", c, 4.5).Stroke("M-48,-16H-32", 5, Red)),
        new("strap", new Ink().Stroke("M-24,-14L16,-42", 10).Stroke("M-24,-14L16,-42", 5, Leather)),
    ];

    public static Part Cane() => new("weapon", new Ink()
        .Stroke("M0,44V-22Q0,-36 -12,-34", 12).Stroke("M0,44V-22Q0,-36 -12,-34", 6, Wood));

    public static Part Lute() => new("weapon", new Ink().Group("rotate(52)", i => i
        .Shape(Rect(-5, -66, 10, 50, 3), Wood, 4.5).Shape("M-10,-80H10L8,-62H-8Z", Leather, 4.5)
        .Shape("M0,-22C18,-22 24,0 22,14C18,30 -18,30 -22,14C-24,0 -18,-22 0,-22Z", "#e8a04a")
        .Mark(Oval(0, 4, 7, 7), Tone.Line).Stroke("M-2,-64V18M3,-64V18", 2, Cream)));

    // ---------- heads

    public static Part HairSides(string c) => new("hat", new Ink()
        .Shape("M-42,-10C-56,-22 -58,-46 -48,-58C-38,-60 -30,-50 -30,-38C-28,-24 -32,-12 -42,-10Z", c)
        .Shape("M51,-56C60,-52 62,-34 54,-24C48,-28 46,-46 51,-56Z", c)
        .Stroke("M-12,-78Q2,-84 16,-81", 5, White));

    public static Part Headscarf(string c, string hair) => new("hat", new Ink()
        .Raw(HairFringe(hair).Draw)
        .Shape("""
            M-52,-30C-58,-72 -34,-104 8,-104C46,-104 62,-76 57,-50C40,-74 -8,-80 -30,-60C-40,-52 -44,-40 -52,-30
            Z
            """, c)
        .Shape("M-46,-36C-62,-34 -70,-22 -72,-10C-60,-10 -48,-16 -42,-26Z", c)
        .Mark(Oval(-14, -88, 4, 4) + Oval(12, -94, 4, 4) + Oval(36, -84, 4, 4) + Oval(-36, -70, 4, 4), White));

    public static Part FurHood(string fur, string skin) => new("hat", new Ink().Shape("""
        M-50,4C-70,-40 -54,-108 6,-110C62,-108 74,-44 58,0C52,12 44,14 36,8C52,-10 54,-52 34,-62
        C14,-70 -12,-66 -22,-50C-32,-34 -30,-10 -16,6C-26,18 -42,16 -50,4Z
        """, skin)
        .Shape("""
            M-16,6C-26,10 -34,0 -32,-8C-42,-14 -42,-28 -35,-33C-40,-44 -32,-56 -23,-56C-20,-68 -6,-72 1,-67
            C10,-76 24,-74 28,-66C40,-68 50,-58 48,-48C58,-42 58,-26 52,-20C56,-8 48,6 38,8
            C50,-14 52,-50 34,-58C14,-66 -12,-62 -20,-48C-30,-32 -28,-10 -16,6Z
            """, fur, 4.5));

    public static Part TopHat(string c, string band, string hair) => new("hat", new Ink()
        .Raw(HairBowl(hair).Draw)
        .Shape("M-28,-72L-34,-128Q8,-138 50,-128L44,-72Q8,-84 -28,-72Z", c)
        .Shape("M-30,-84Q8,-96 46,-84L45,-70Q8,-82 -28,-70Z", band, 4)
        .Shape("""
            M-62,-66C-50,-78 -20,-82 8,-82C36,-82 66,-78 78,-66C58,-58 36,-66 8,-66C-20,-66 -42,-58 -62,-66Z
            """, c));

    public static Part HardHat(string c, string hair) => new("hat", new Ink()
        .Raw(HairBowl(hair).Draw)
        .Shape("M-44,-60C-46,-94 -22,-110 6,-110C38,-110 58,-92 56,-60C30,-70 -20,-70 -44,-60Z", c)
        .Shape("M-6,-110C0,-114 12,-114 18,-110L20,-68H-6Z", Tone.Light(c, .6), 4)
        .Shape("M-50,-62C-26,-76 36,-78 72,-58C60,-48 40,-58 8,-60C-16,-60 -36,-54 -50,-62Z", c));

    public static Part Glasses() => new("face", new Ink()
        .Stroke(Oval(5, -31, 15, 15) + Oval(35, -31, 13, 15), 4).Stroke("M20,-32H22M-10,-33L-34,-37", 4)
        .Stroke("M-3,-38L3,-43M28,-38L33,-43", 3.5, White));

    public static Part SkullMask() => new("hat", new Ink()
        .Raw(HairWild("#5a4a5a").Draw)
        .Shape("M-50,-66C-70,-92 -66,-118 -44,-132C-50,-110 -44,-96 -30,-88Z", Bone)
        .Shape("M46,-88C58,-98 64,-112 58,-132C80,-118 84,-90 62,-66Z", Bone)
        .Shape("M-36,-60C-46,-92 -20,-112 8,-112C38,-112 58,-92 50,-60L34,-66L24,-54L8,-64L-8,-54L-20,-66Z", Bone)
        .Front(i => i.Mark(Oval(-8, -84, 8, 9) + Oval(26, -84, 8, 9), Tone.Line)
            .Mark(Poly(1, 8, -78, 13, -69, 3, -69), Tone.Line)));
}
