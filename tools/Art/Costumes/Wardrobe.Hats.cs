using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Hats of the soldiers, eras 1 to 4. Badges are marked as front, for the looks from behind.</summary>
public static partial class Wardrobe
{
    public static Part FeatherBand(string hair, string band, string feather) => new("hat", new Ink()
        .Shape("M-40,-70C-62,-86 -62,-108 -54,-122C-42,-114 -32,-98 -31,-78Z", feather)
        .Stroke("M-52,-112Q-46,-92 -36,-76", 3, Tone.Shade(feather, 1.6))
        .Raw(HairBowl(hair).Draw)
        .Shape("M-50,-54C-30,-76 30,-80 58,-58L57,-46C30,-66 -26,-62 -48,-42Z", band, 4));

    public static Part SkullHat(string hair) => new("hat", new Ink()
        .Raw(HairWild(hair).Draw)
        .Shape("""
            M-36,-62C-44,-96 -20,-116 10,-116C40,-116 58,-94 50,-62L42,-56L36,-64L29,-57L22,-65L14,-57L7,-65
            L0,-57L-7,-65L-14,-56L-22,-64L-29,-55Z
            """, Bone)
        .Front(i => i.Mark(Oval(6, -88, 8, 9) + Oval(34, -88, 7, 9) + Poly(1, 20, -79, 25, -71, 16, -71), Tone.Line)));

    public static Part ShellHat(string hair, string c) => new("hat", new Ink()
        .Raw(HairWild(hair).Draw)
        .Shape("M-46,-56C-48,-98 -20,-118 6,-118C36,-118 62,-96 58,-56C30,-68 -20,-68 -46,-56Z", c)
        .Stroke("""
            M-16,-112L-8,-94L20,-94L28,-112M-8,-94L-20,-74L-40,-72M20,-94L34,-74L52,-72M-20,-74L-16,-62M34,-74
            L34,-63
            """, 3.5, Tone.Shade(c, 1.9)));

    public static Part Helmet(string c, string plume, string trim = Gold) => new("hat", new Ink()
        .Shape("M-6,-98C-30,-132 -62,-116 -68,-86C-60,-92 -50,-92 -44,-84C-42,-92 -28,-98 -6,-92Z", plume)
        .Shape("""
            M-47,-14C-56,-66 -34,-104 6,-104C46,-104 62,-72 56,-38L49,-36L46,-54C26,-62 -4,-60 -20,-54L-22,-18
            C-30,-8 -42,-8 -47,-14Z
            """, c)
        .Shape("M-48,-52C-26,-72 36,-76 57,-56L56,-44C34,-62 -22,-58 -47,-40Z", trim, 4)
        .Shape(Oval(4, -103, 7, 6), trim, 4));

    public static Part Hood(string c) => new("hat", new Ink()
        .Shape("""
            M-46,6C-62,-20 -64,-52 -52,-74C-66,-76 -76,-70 -82,-60C-82,-86 -58,-108 -28,-106
            C14,-118 62,-94 58,-44C57,-28 54,-16 48,-8C50,-40 44,-62 20,-65C-8,-68 -26,-52 -26,-28
            C-26,-12 -20,0 -10,6C-22,16 -38,14 -46,6Z
            """, c)
        .Stroke("M-36,-84Q-44,-60 -42,-40", 4, Tone.Shade(c, 1.2)))
    {
        Looks = Behind(new Ink()
            .Shape("""
                M-46,6C-62,-20 -64,-52 -52,-74C-66,-76 -76,-70 -82,-60C-82,-86 -58,-108 -28,-106
                C14,-118 62,-94 58,-44C57,-28 54,-16 48,-8C36,10 -26,20 -46,6Z
                """, c)
            .Stroke("M-36,-84Q-44,-60 -42,-40M0,-96Q6,-60 2,-20", 4, Tone.Shade(c, 1.2))),
    };

    /// <summary>For hats that the back shows quite differently.</summary>
    private static Dictionary<string, string> Behind(Ink drawing) => new() { ["behind"] = drawing.ToString() };

    public static Part KettleHat(string c) => new("hat", new Ink()
        .Shape("""
            M-42,-20C-50,-40 -46,-56 -40,-64L-24,-58C-28,-44 -26,-30 -28,-20C-32,-12 -38,-12 -42,-20Z
            """, Iron)
        .Shape("M-34,-66C-38,-100 -14,-112 8,-112C32,-112 52,-98 48,-66Z", c)
        .Shape("""
            M-62,-50C-52,-66 -26,-74 8,-74C42,-74 66,-66 72,-50C52,-58 36,-60 8,-60C-20,-60 -44,-58 -62,-50Z
            """, c)
        .Stroke("M8,-110V-76", 3.5, Tone.Shade(c, 1.5)));

    public static Part Shako(string c, string trim, string plume) => new("hat", new Ink()
        .Raw(HairBowl("#7a4630").Draw)
        .Shape(Blob(1, 16, -118, 6, -136, 16, -152, 28, -136), plume)
        .Shape("M-40,-60L-34,-118Q8,-128 50,-118L52,-60Q6,-74 -40,-60Z", c)
        .Shape("M-43,-62Q6,-80 56,-62L68,-50Q30,-60 -2,-58Q-30,-56 -42,-50Z", Dark, 4)
        .Front(i => i.Shape(Oval(18, -94, 11, 11), trim, 4))
        .Stroke("M-37,-108Q6,-98 51,-108", 4, trim));

    public static Part Tricorne(string c, string trim) => new("hat", new Ink()
        .Raw(HairBowl("#6a4a3a").Draw)
        .Shape("""
            M-66,-62C-66,-84 -44,-92 -28,-88C-20,-112 34,-112 42,-88C58,-92 76,-82 76,-62C50,-54 46,-76 8,-78
            C-28,-76 -40,-54 -66,-62Z
            """, c)
        .Stroke("M-58,-66C-40,-62 -30,-84 8,-86C42,-84 52,-62 68,-66", 4, trim));

    public static Part Bearskin(string c) => new("hat", new Ink()
        .Raw(HairBowl("#7a4630").Draw)
        .Shape("M-42,-56C-58,-110 -44,-146 6,-148C54,-146 68,-110 56,-56C36,-68 -18,-70 -42,-56Z", c)
        .Front(i => i.Shape("M0,-100L18,-108L36,-100L34,-80Q18,-70 2,-80Z", Gold, 4)));

    public static Part Beret(string c, string hair) => new("hat", new Ink()
        .Raw(HairBowl(hair).Draw)
        .Shape("M-50,-58C-66,-86 -40,-108 4,-108C44,-108 66,-86 58,-58C40,-72 -20,-74 -50,-58Z", c)
        .Shape("M-48,-60C-20,-78 38,-76 58,-60L57,-50C34,-66 -20,-66 -47,-48Z", Dark, 4)
        .Front(i => i.Shape(Star(28, -84, 13), Gold, 3.5)));

    public static Part Combat(string c, string strap, bool visor = false, bool goggles = true)
    {
        string patches = Blob(1, -26, -92, -12, -98, -6, -88, -18, -82)
            + Blob(1, 22, -100, 40, -92, 30, -84, 16, -88) + Blob(1, -40, -70, -28, -76, -26, -66, -36, -62);
        var ink = new Ink()
            .Shape("M-42,-16C-50,-34 -48,-50 -40,-58L-28,-54C-28,-40 -24,-26 -22,-16C-28,-6 -38,-8 -42,-16Z", strap)
            .Shape("""
                M-54,-46C-58,-90 -30,-112 6,-112C44,-112 66,-88 60,-50C44,-62 10,-64 -20,-60
                C-30,-58 -36,-48 -40,-38C-46,-36 -52,-40 -54,-46Z
                """, c)
            .Mark(patches, Tone.Shade(c, 1.2));
        if (goggles)
        {
            ink.Shape("M-50,-66C-24,-84 40,-86 61,-70L60,-62C36,-76 -22,-74 -49,-56Z", Dark, 4);
            ink.Front(i => i
                .Shape(Rect(-4, -90, 24, 17, 7), "#8fe0ff", 4)
                .Shape(Rect(23, -90, 21, 17, 7), "#8fe0ff", 4));
        }

        if (visor)
        {
            const string glass = """
                M-20,-62C6,-70 40,-68 60,-54C62,-34 58,-12 50,-2C30,-8 4,-8 -16,-4C-24,-22 -24,-46 -20,-62Z
                """;
            ink.Front(i => i.Mark(glass, "#a8e4ff", .38).Stroke(glass, 4).Stroke("M-8,-46L-12,-24", 5, White));
        }

        return new("hat", ink);
    }

    public static Part Cap(string c, string hair) => new("hat", new Ink()
        .Raw(HairBowl(hair).Draw)
        .Shape("M-46,-58C-50,-92 -24,-108 6,-108C38,-108 56,-90 54,-62C26,-72 -20,-72 -46,-58Z", c)
        .Shape("M18,-70C40,-76 76,-70 82,-56C66,-52 40,-54 16,-58Z", Tone.Shade(c), 4.5)
        .Shape(Oval(5, -107, 6, 5), c, 4));
}
