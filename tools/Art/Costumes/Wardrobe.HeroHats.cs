using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static System.FormattableString;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>What the heroes wear on their heads. Each hero must be recognisable by it from afar.</summary>
public static partial class Wardrobe
{
    /// <summary>Swept back in spikes, for the young and eager.</summary>
    public static Part HairSpiky(string c) => new("hat", new Ink()
        .Shape("""
            M-42,-12C-54,-22 -57,-34 -55,-44L-74,-48L-57,-64L-74,-80L-51,-83L-56,-104L-34,-97L-26,-119L-8,-104
            L12,-122L18,-104L40,-112L39,-94L58,-90L51,-74C59,-62 59,-50 55,-40C50,-46 46,-54 44,-62
            C38,-52 30,-50 24,-62C16,-50 6,-48 0,-61C-6,-50 -16,-48 -22,-54C-23,-40 -27,-30 -31,-24
            C-33,-16 -37,-12 -42,-12Z
            """, c)
        .Stroke("M-40,-66L-26,-84L-8,-90", 4.5, Tone.Light(c, 1.3)));

    /// <summary>Padded, with the hair standing up through the top.</summary>
    public static Part HeadGuard(string c, string hair) => new("hat", new Ink()
        .Shape("M-24,-92L-30,-112L-14,-106L-4,-122L8,-108L24,-120L28,-104L44,-108L38,-90Z", hair)
        .Shape("""
            M-46,-10C-58,-40 -54,-78 -30,-94C-8,-106 24,-106 42,-92C60,-78 62,-52 57,-30C55,-14 49,-4 43,2L39,-16
            C45,-28 46,-44 42,-54C24,-62 -6,-62 -20,-54C-24,-42 -22,-28 -15,-16L-20,4C-32,6 -42,0 -46,-10Z
            """, c)
        .Shape("M-46,-74C-22,-92 36,-92 56,-76L57,-62C32,-76 -20,-76 -47,-58Z", White, 4)
        .Front(i => i.Mark(Star(14, -78, 7.5), c))
        .Stroke("M-40,-50Q-42,-30 -36,-14", 4, Tone.Shade(c, 1.4)));

    public static Part CowboyHat(string c, string band, string hair) => new("hat", new Ink()
        .Raw(HairBowl(hair).Draw)
        .Shape("""
            M-40,-68C-40,-100 -36,-124 -14,-126C-4,-126 0,-116 9,-116C18,-116 22,-126 33,-124
            C54,-121 56,-100 58,-70C30,-78 -14,-78 -40,-68Z
            """, c)
        .Shape("M-41,-80C-14,-90 32,-90 58,-82L59,-68C30,-78 -16,-76 -41,-66Z", band, 4)
        .Shape("""
            M-88,-80C-78,-92 -66,-84 -52,-72C-24,-80 42,-80 68,-72C80,-84 94,-92 102,-80C98,-60 70,-50 40,-52
            C16,-57 0,-57 -24,-52C-54,-50 -82,-58 -88,-80Z
            """, c)
        .Front(i => i.Shape(Star(10, -81, 12), Gold, 4)));

    /// <summary>A wide brim, turned up at the side, under one enormous feather.</summary>
    public static Part PlumedHat(string c, string feather, string hair) => new("hat", new Ink()
        .Raw(HairFringe(hair).Draw)
        .Shape("M-36,-66C-38,-94 -18,-106 8,-106C36,-106 54,-94 52,-66C24,-76 -12,-76 -36,-66Z", c)
        .Shape("M-37,-78C-12,-88 30,-88 52,-78L53,-66C26,-76 -14,-76 -37,-65Z", Gold, 4)
        .Shape("""
            M-70,-70C-60,-82 -44,-74 -30,-72C0,-78 34,-78 58,-70C76,-66 88,-72 92,-84C100,-62 80,-48 54,-52
            C20,-60 -10,-58 -32,-52C-54,-48 -72,-54 -70,-70Z
            """, c)
        .Shape("""
            M22,-84C4,-84 -16,-92 -24,-108C-44,-102 -66,-108 -76,-90C-92,-92 -100,-76 -94,-62C-86,-72 -78,-68 -72,-74
            C-60,-64 -48,-76 -38,-72C-26,-62 2,-72 22,-76Z
            """, feather)
        .Stroke("M12,-80C-20,-78 -56,-92 -84,-80", 3.5, Tone.Shade(feather, 1.6)));

    /// <summary>Old iron: a dent, a rivet and a spike that has seen better days.</summary>
    public static Part OldHelm(string c) => new("hat", new Ink()
        .Shape("M0,-104L5,-126L13,-106Z", c)
        .Shape("M-46,-46C-50,-90 -24,-112 6,-112C38,-112 62,-90 57,-48C34,-62 -20,-62 -46,-46Z", c)
        .Shape("M-52,-44C-30,-66 40,-68 62,-48L61,-35C36,-56 -24,-54 -50,-31Z", Tone.Shade(c, 1.1), 4.5)
        .Mark(Oval(-34, -45, 3, 3) + Oval(-8, -54, 3, 3) + Oval(24, -55, 3, 3) + Oval(49, -48, 3, 3), Tone.Light(c, 1))
        .Front(i => i.Stroke("M-20,-96L-12,-86L-20,-80L-10,-72", 3.5, Tone.Shade(c, 1.9))));

    public static Part RangerHat(string c, string feather, string hair) => new("hat", new Ink()
        .Raw(HairBowl(hair).Draw)
        .Shape("M-8,-84C-34,-96 -62,-124 -90,-122C-88,-104 -56,-80 -12,-74Z", feather)
        .Stroke("M-78,-114C-58,-108 -38,-92 -16,-80", 3.5, Tone.Shade(feather, 1.6))
        .Shape("M-42,-64C-40,-96 -14,-116 14,-112C34,-108 50,-90 55,-64C26,-74 -14,-74 -42,-64Z", c)
        .Shape("""
            M-56,-62C-58,-80 -44,-88 -26,-78C10,-82 46,-76 96,-78C82,-56 52,-48 22,-54C-6,-60 -22,-56 -38,-50
            C-48,-48 -55,-52 -56,-62Z
            """, Tone.Shade(c, .9)));

    public static Part DwarfHelm(string c) => new("hat", new Ink()
        .Shape("M-47,-42C-52,-88 -24,-108 6,-108C38,-108 62,-88 57,-44C34,-58 -20,-58 -47,-42Z", c)
        .Shape("M-3,-108H17L18,-60L7,-50L-4,-60Z", Gold, 4.5)
        .Shape("M-50,-46C-28,-66 38,-68 60,-48L59,-34C36,-56 -22,-54 -48,-30Z", Gold, 4.5)
        .Front(i => i.Shape(Poly(2, 7, -92, 14, -82, 7, -70, 0, -82), Red, 3.5)));

    public static Part WingHelm(string c, string hair)
    {
        static Ink Wing(Ink ink) => ink
            .Shape("""
                M4,6C-22,2 -40,-18 -42,-52C-30,-50 -24,-44 -18,-34C-18,-46 -14,-54 -8,-62C2,-44 10,-20 14,2Z
                """, White)
            .Stroke("M-28,-30C-20,-18 -10,-8 2,-4M-8,-38C-4,-26 2,-14 8,-8", 3.5, "#c9d3ea");
        return new("hat", new Ink()
            .Raw(HairFringe(hair).Draw)
            .Group("translate(46 -72) scale(-.86 .94) rotate(-8)", i => Wing(i))
            .Shape("M-46,-54C-47,-92 -22,-110 6,-110C38,-110 60,-92 56,-54C30,-70 -20,-70 -46,-54Z", c)
            .Shape("M-49,-52C-24,-74 34,-74 58,-54L57,-42C32,-62 -20,-60 -48,-40Z", Gold, 4)
            .Front(i => i.Shape(Poly(2, 16, -86, 27, -66, 16, -54, 5, -66), Gold, 4).Mark(Oval(16, -68, 4, 5), Red))
            .Group("translate(-34 -68)", i => Wing(i)));
    }

    /// <summary>An open helmet under a crown, with a lion's mane of a plume.</summary>
    public static Part RoyalHelm(string c, string plume) => new("hat", new Ink()
        .Shape("""
            M4,-108C-16,-142 -52,-136 -58,-112C-80,-112 -86,-86 -74,-72C-84,-54 -74,-36 -58,-34
            C-50,-44 -50,-60 -44,-70C-36,-92 -18,-104 4,-108Z
            """, plume)
        .Stroke("M-52,-104C-62,-92 -64,-76 -62,-62M-34,-116C-46,-104 -52,-92 -54,-80", 4, Tone.Shade(plume, 1.5))
        .Shape("""
            M-47,-12C-56,-66 -34,-104 6,-104C46,-104 62,-72 56,-36C57,-22 52,-12 46,-6L44,-42
            C42,-54 34,-60 18,-61C-2,-62 -18,-58 -22,-46L-22,-14C-30,-2 -42,-2 -47,-12Z
            """, c)
        .Shape("M-38,-82L-40,-108L-22,-96L-12,-118L6,-100L26,-118L34,-97L50,-108L52,-80Q6,-98 -38,-82Z", Gold)
        .Front(i => i.Mark(Oval(6, -95, 4.5, 5), Red).Mark(Oval(-20, -92, 3.5, 4) + Oval(32, -92, 3.5, 4), Blue)));

    /// <summary>The bear looks out over the wearer's brow.</summary>
    public static Part BearHood(string fur)
    {
        string dark = Tone.Shade(fur, 1.7);
        return new("hat", new Ink()
            .Shape(Oval(-32, -112, 15, 15), fur).Mark(Oval(-31, -110, 7, 7), dark)
            .Shape(Oval(44, -112, 14, 15), fur).Mark(Oval(43, -110, 6.5, 7), dark)
            .Shape("""
                M-48,10C-68,-26 -64,-96 -22,-114C0,-122 26,-120 42,-110C64,-94 68,-60 58,-30L52,-12C52,-34 50,-48 44,-58
                L36,-46L28,-59L18,-47L8,-60L-2,-48L-12,-58L-22,-46C-24,-26 -20,-8 -14,4C-24,20 -40,22 -48,10Z
                """, fur)
            .Front(i => i
                .Mark(Oval(-2, -90, 5, 6) + Oval(34, -90, 5, 6), Tone.Line)
                .Shape(Oval(18, -78, 17, 12), Tone.Light(fur, 1.1), 4).Mark(Oval(20, -84, 7, 5), Tone.Line))
            .Stroke("M-50,-60Q-46,-30 -40,-10", 4, dark));
    }

    /// <summary>A crown of lightning over wild hair.</summary>
    public static Part StormCrown(string hair) => new("hat", new Ink()
        .Raw(HairSpiky(hair).Draw)
        .Shape("""
            M-44,-62L-50,-92L-36,-84L-32,-112L-16,-88L-4,-104L2,-88L20,-132L24,-90L38,-106L40,-88L56,-100L56,-64
            C30,-78 -18,-78 -44,-62Z
            """, Gold)
        .Front(i => i.Mark(Poly(1, 10, -92, 20, -92, 15, -82, 22, -82, 8, -68, 12, -78, 5, -78), "#6fe4ff")));

    /// <summary>Feathers like a rising sun.</summary>
    public static Part FeatherCrown(string hair)
    {
        var ink = new Ink();
        string[] colours = [Red, "#ff9a2e", "#ffe066", "#38b6a0", "#ffe066", "#ff9a2e", Red];
        for (int i = 0; i < colours.Length; i++)
        {
            double angle = -66 + i * 22;
            double length = 1 + .16 * Math.Cos((i - 3) * .8);
            ink.Group(Invariant($"translate(6 -68) rotate({angle}) scale({length:0.00})"), f => f
                .Shape("M-6,0C-16,-26 -14,-52 0,-72C14,-52 16,-26 6,0Z", colours[i])
                .Stroke("M0,-8V-56", 3, Tone.Shade(colours[i], 1.6)));
        }

        return new("hat", ink
            .Raw(HairFringe(hair).Draw)
            .Shape("M-50,-54C-30,-76 30,-80 58,-58L57,-44C30,-66 -26,-62 -48,-40Z", Gold, 4)
            .Front(i => i.Shape(Poly(2, 16, -80, 26, -66, 16, -54, 6, -66), "#38b6a0", 4)));
    }

    /// <summary>White curls under golden laurel.</summary>
    public static Part Laurel(string hair)
    {
        var ink = new Ink().Raw(HairWild(hair).Draw);
        foreach (var (x, y, turn) in new[] { (-44, -50, -30), (-36, -66, -8), (-21, -77, 14), (35, -78, 160),
            (49, -67, 184) })
        {
            ink.Group($"translate({x} {y}) rotate({turn})", i => i
                .Shape("M-2,2C2,-12 14,-18 27,-16C24,-3 12,4 -2,2Z", Gold, 3.5, rim: .6));
        }

        return new("hat", ink.Front(i => i.Shape(Oval(9, -79, 7, 7), Gold, 4).Mark(Oval(7, -81, 2.5, 2.5), White)));
    }

    /// <summary>White and gold, with the sun standing behind it.</summary>
    public static Part SunHelm(string c) => new("hat", new Ink()
        .Shape("""
            M-47,-12C-56,-66 -34,-104 6,-104C46,-104 62,-72 56,-36C57,-22 52,-12 46,-6L44,-42
            C42,-54 34,-60 18,-61C-2,-62 -18,-58 -22,-46L-22,-14C-30,-2 -42,-2 -47,-12Z
            """, c)
        .Shape("M-5,-104C4,-110 12,-110 20,-103L22,-62L8,-50L-6,-61Z", Gold, 4.5)
        .Stroke("M-44,-54C-24,-72 34,-74 54,-56", 6).Stroke("M-44,-54C-24,-72 34,-74 54,-56", 3, Gold)
        .Front(i => i.Shape(Oval(8, -78, 7, 7), "#ff8a3a", 3.5)));

    public static Part Halo() => new("hair_back", new Ink()
        .Shape(Star(6, -52, 84, 14, .76), "#ffe27a", 4.5)
        .Shape(Oval(6, -52, 58, 58), "#fff3c0", 4));
}
