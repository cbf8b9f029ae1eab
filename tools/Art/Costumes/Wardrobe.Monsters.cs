using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static System.FormattableString;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Heads and faces of monsters that walk like men.</summary>
public static partial class Wardrobe
{
    private const string Sclera = "#fff7c2", Maw = "#7a2438";

    public static Part GoblinHead(string c) => new("head", new Ink()
        .Shape("M-30,-44C-52,-62 -74,-62 -86,-56C-76,-40 -56,-22 -34,-22Z", c)
        .Shape("M44,-40C58,-56 72,-58 82,-54C76,-40 64,-26 50,-22Z", c)
        .Shape("M-41,-36C-41,-66 -22,-80 6,-80C34,-80 52,-64 52,-36C52,-12 34,3 6,3C-24,3 -41,-12 -41,-36Z", c));

    public static Part GoblinFace(string skin = "#8fcf4f") =>
        Moody(look => GlaringEyes(new Ink(), look, 3, 34, -34, 12)
        .Flat("M0,-16Q20,-8 42,-17Q38,0 20,0Q4,0 0,-16Z", Maw, 4)
        .Flat(Poly(1, 6, -14, 14, -13, 10, -4), White, 2.5)
        .Flat(Poly(1, 28, -13, 36, -14, 33, -5), White, 2.5)
        .Shape(Oval(22, -22, 7, 5.5), Tone.Shade(skin, 1.2), 4));

    /// <summary>A head with a protruding jaw.</summary>
    public static Part OrcHead(string c) => new("head", new Ink()
        .Shape("M-34,-40C-50,-54 -62,-52 -70,-46C-62,-34 -50,-24 -36,-24Z", c)
        .Shape("""
            M-38,-40C-38,-68 -20,-84 6,-84C34,-84 50,-68 50,-40C58,-30 60,-12 50,-2C38,8 -18,8 -32,-4
            C-44,-14 -44,-30 -38,-40Z
            """, c));

    public static Part OrcFace() => Moody(look => GlaringEyes(new Ink(), look, 4, 33, -40, 9.5)
        .Flat("M-12,-14Q18,-22 46,-15Q46,0 18,1Q-10,1 -12,-14Z", Maw, 4)
        .Shape("M-8,0C-12,-12 -12,-22 -8,-30C0,-24 4,-14 4,0Z", Bone, 4)
        .Shape("M32,0C34,-12 38,-22 44,-28C48,-18 46,-8 42,0Z", Bone, 4));

    public static Part OrcHair(string c) => new("hat", new Ink()
        .Shape("M-8,-80C-18,-104 -12,-128 -32,-138C-6,-142 22,-134 26,-108C28,-96 26,-88 22,-80Q8,-88 -8,-80Z", c)
        .Shape(Rect(-10, -92, 34, 12, 5), Gold, 4));

    public static Part IronCap(string c) => new("hat", new Ink()
        .Shape("M-4,-106L6,-134L16,-106Z", Bone)
        .Shape("M-44,-58C-46,-94 -22,-110 6,-110C36,-110 58,-94 54,-58C30,-72 -18,-72 -44,-58Z", c)
        .Stroke("M-40,-66Q6,-84 52,-66", 4, Tone.Shade(c, 1.6)));

    public static Part SkullHead() => new("head", new Ink()
        .Shape("""
            M-40,-44C-40,-72 -20,-86 6,-86C34,-86 52,-70 52,-44C52,-30 46,-22 40,-18L38,0Q14,8 -12,0L-14,-14
            C-30,-16 -40,-28 -40,-44Z
            """, Bone)
        .Mark(Oval(4, -40, 12, 13) + Oval(35, -40, 10.5, 13), Tone.Line)
        .Mark(Poly(1, 21, -26, 27, -17, 16, -17), Tone.Line)
        .Stroke("M2,-4V-10M14,-2V-9M26,-3V-10", 4));

    /// <summary>Lights in the eye sockets; they go out when it dies.</summary>
    public static Part SkullLights(string glow) => Moody(look => look switch
    {
        "blink" => new Ink().Stroke("M1,-38H11M31,-38H41", 4, glow),
        "hurt" => new Ink().Stroke("M1,-43L10,-38L1,-33M41,-43L32,-38L41,-33", 4, glow),
        "dead" => new Ink(),
        _ => new Ink().Mark(Oval(6, -38, 4.5, 5.5) + Oval(36, -38, 4.5, 5.5), glow),
    });

    public static Part DarkCrown(string gem) => new("hat", new Ink()
        .Shape("M-42,-70L-50,-118L-26,-94L-12,-128L6,-96L26,-128L38,-94L60,-118L54,-70Q6,-88 -42,-70Z", Gold)
        .Stroke("M-40,-78Q6,-96 53,-78", 4, Tone.Shade(Gold, 1.4))
        .Front(i => i.Shape(Poly(2, 6, -104, 14, -93, 6, -82, -2, -93), gem, 4)));

    /// <summary>A mask with lenses and a filter.</summary>
    public static Part GasMask(string c) => Moody(look =>
    {
        var ink = new Ink()
            .Shape("""
                M-32,-50C-10,-60 38,-60 50,-48C56,-30 52,-8 36,-2C16,4 -14,2 -24,-8C-34,-18 -36,-36 -32,-50Z
                """, c, 4.5);
        ink.Shape(Oval(0, -34, 14, 13), "#ffd23e", 4, shade: false)
            .Shape(Oval(35, -34, 12, 13), "#ffd23e", 4, shade: false);
        if (look is "hurt" or "dead")
            ink.Stroke("M-5,-39L5,-29M5,-39L-5,-29M31,-39L40,-29M40,-39L31,-29", 3.5);
        return ink.Shape(Oval(20, -8, 14, 11), Iron, 4.5).Stroke("M13,-10H27M14,-5H26", 3);
    });

    /// <summary>A face that can also be hurt and dead.</summary>
    private static Part Moody(Func<string, Ink> draw)
    {
        string[] looks = ["blink", "hurt", "dead"];
        return new("face", draw("")) { Looks = looks.ToDictionary(l => l, l => draw(l).ToString()) };
    }

    /// <summary>Round yellow eyes under a brow that means trouble; x1 and x2 are their middles.</summary>
    private static Ink GlaringEyes(Ink ink, string look, double x1, double x2, double y, double r, string iris = Sclera)
    {
        foreach (double x in new[] { x1, x2 })
        {
            double side = x == x1 ? 1 : -1, a = r * .65;
            ink = look switch
            {
                "blink" => ink.Stroke(Invariant($"M{x - r * .8},{y}Q{x},{y + r * .6} {x + r * .8},{y}"), 4.5),
                "hurt" => ink.Stroke(Lines((x - a * side, y - a), (x + a * side, y), (x - a * side, y + a)), 4.5),
                "dead" =>
                    ink.Stroke(Lines((x - a, y - a), (x + a, y + a)) + Lines((x + a, y - a), (x - a, y + a)), 4.5),
                _ => ink.Flat(Oval(x, y, r * (x == x1 ? 1 : .9), r), iris, 4)
                    .Mark(Oval(x + r * .3, y + 1, r * .42, r * .55), Tone.Line),
            };
        }

        if (look is "hurt" or "dead")
            return ink;
        double high = y - r * 1.55, low = y - r * .75;
        return ink.Stroke(
            Lines((x1 - r * 1.2, high), (x1 + r * .9, low)) + Lines((x2 - r * .7, low), (x2 + r * 1.15, high)), 6);
    }
}
