using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static System.FormattableString;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Bodies for the giants' skeleton: small heads, wide shoulders, fists like anvils.</summary>
public static partial class Wardrobe
{
    public static IEnumerable<Part> GiantBase(string skin, string sleeve, string trouser, string shoe) =>
    [
        GiantLeg(far: true, trouser, shoe), GiantLeg(far: false, trouser, shoe),
        GiantArm(far: true, sleeve), GiantFist(far: true, skin), GiantArm(far: false, sleeve),
        GiantFist(far: false, skin),
    ];

    public static Part GiantChest(string c, string? belt = null, string buckle = Bone)
    {
        var ink = new Ink().Shape("""
            M-44,-74C-20,-86 22,-86 46,-76C58,-56 54,-26 42,4C24,16 -22,16 -42,4C-56,-26 -58,-54 -44,-74Z
            """, c);
        ink.Front(i => i.Stroke("M-24,-46Q-8,-36 4,-45M10,-46Q22,-38 34,-48", 4, Tone.Shade(c, 1.6)));
        if (belt != null)
        {
            ink.Shape("M-46,-12Q0,2 48,-12L44,4Q0,18 -42,4Z", belt, 4.5)
                .Front(i => i.Shape(Oval(4, 0, 13, 11), buckle, 4));
        }

        return new("trunk", ink);
    }

    public static Part Shoulder(bool far, string c) => new(far ? "arm_far" : "arm_near", new Ink()
        .Shape(far ? "M-2,-20L8,-38L14,-18Z" : "M2,-20L-8,-38L-14,-18Z", Bone, 4.5)
        .Shape(far
            ? "M-18,4C-18,-18 -4,-26 8,-22C22,-18 26,-4 24,12Q4,16 -18,4Z"
            : "M18,4C18,-18 4,-26 -8,-22C-22,-18 -26,-4 -24,12Q-4,16 18,4Z",
            c));

    /// <summary>Two heads fit the giants: a man-like one, scaled to sit between the shoulders.</summary>
    public static Part Smaller(Part head, double scale = .78)
    {
        string Scale(string drawing) =>
            Invariant($"<g transform='translate(0 4) scale({scale})'>{drawing}</g>\n");
        return new(head.Slot, Scale(head.Draw)) { Looks = head.Looks.ToDictionary(l => l.Key, l => Scale(l.Value)) };
    }

    public static Part GreatClub() => new("weapon", new Ink()
        .Shape("M-8,18C-9,0 -10,-20 -15,-44C-28,-78 -22,-112 0,-112C24,-112 28,-78 16,-44C10,-20 9,0 8,18Z", Wood)
        .Shape(Poly(2, -19, -72, -36, -82, -20, -92), Bone, 4.5).Shape(Poly(2, 20, -66, 38, -74, 22, -86), Bone, 4.5)
        .Shape(Poly(2, 0, -108, 6, -126, 12, -106), Bone, 4.5)
        .Stroke("M-4,-30Q-8,-48 -8,-66", 4, Tone.Shade(Wood, 1.7)));

    public static Part GreatAxe() => new("weapon", new Ink()
        .Shape(Rect(-6, -96, 12, 118, 5), "#8d5a3a")
        .Shape("M5,-102C24,-116 40,-116 54,-110C62,-88 60,-66 50,-50C34,-62 20,-66 5,-62Z", Iron)
        .Shape("M-5,-102C-24,-116 -40,-116 -50,-108C-58,-88 -56,-66 -46,-52C-34,-62 -20,-66 -5,-62Z", Iron)
        .Shape(Oval(0, -82, 10, 10), Red, 4.5));

    // ---------- rock that walks

    /// <summary>He has stood still for so long that things grow on him.</summary>
    public static Part RockChest(string c, string moss, string glow) => new("trunk", new Ink()
        .Shape(Poly(9, -48, -70, -14, -88, 30, -84, 58, -56, 52, -16, 34, 12, -28, 14, -54, -20), c)
        .Stroke("M-30,-56L-14,-44L-20,-28M30,-22L40,-12L34,2", 4, Tone.Shade(c, 1.9))
        .Front(
            i => i.Stroke("M14,-34C8,-40 18,-48 24,-40C32,-30 20,-18 8,-24C-6,-32 0,-52 18,-54", 8, Tone.Shade(c, 1.9))
            .Stroke("M14,-34C8,-40 18,-48 24,-40C32,-30 20,-18 8,-24C-6,-32 0,-52 18,-54", 4, glow))
        .Shape("""
            M-50,-66C-38,-86 -8,-94 8,-86C2,-76 -6,-78 -12,-70C-20,-76 -26,-64 -36,-66C-42,-58 -48,-60 -50,-66Z
            """, moss, 4.5)
        .Shape(Rect(-42, -94, 9, 20, 4), Cream, 4)
        .Shape("M-56,-90C-54,-108 -22,-108 -20,-90Q-38,-84 -56,-90Z", Red, 4.5)
        .Mark(Oval(-44, -97, 3.5, 3) + Oval(-32, -98, 3, 2.6), White));

    public static Part RockHead(string c, string moss) => new("head", new Ink()
        .Shape(Poly(8, -38, -12, -40, -50, -16, -70, 28, -68, 50, -46, 50, -10, 26, 10, -20, 10), c)
        .Stroke("M-32,-36L-22,-28M-6,4L0,-4", 4, Tone.Shade(c, 1.9))
        .Shape("""
            M-42,-46C-42,-70 -14,-82 10,-78C32,-78 50,-66 52,-46C44,-52 36,-44 28,-52C18,-42 4,-54 -6,-44
            C-18,-52 -30,-42 -42,-46Z
            """, moss, 4.5)
        .Stroke("M16,-76C16,-88 22,-92 26,-98", 8).Stroke("M16,-76C16,-88 22,-92 26,-98", 4, moss)
        .Shape(Star(28, -102, 13, 5, .62), "#fff6fa", 4).Mark(Oval(28, -102, 4.5, 4.5), Gold));

    /// <summary>A face of rock with two glowing eyes.</summary>
    public static Part RockFace(string glow) => Moody(look => GlaringEyes(new Ink(), look, -2, 32, -26, 10.5, glow)
        .Stroke("M-2,-4L7,-8L15,-4L23,-8L32,-4", 5));

    public static Part LavaChest(string rock, string fire) => new("trunk", new Ink()
        .Box(Poly(9, -50, -70, -14, -90, 32, -86, 60, -56, 52, -16, 34, 12, -28, 14, -56, -20), rock, i => i
            .Mark("M-10,-96L4,-66L-8,-50L10,-34L2,-14L14,20L24,20L16,-14L26,-34L10,-52L20,-66L10,-96Z", "#ffe066")
            .Stroke("M-60,-40L-34,-50L-8,-50M10,-34L40,-44L66,-36M2,-14L-26,-8L-44,8", 8, fire)
            .Stroke("M-60,-40L-34,-50L-8,-50M10,-34L40,-44L66,-36M2,-14L-26,-8L-44,8", 3.5, "#ffe066")));

    public static Part LavaHead(string rock, string fire) => new("head", new Ink()
        .Shape("""
            M-36,-44C-52,-66 -40,-84 -44,-102C-26,-98 -20,-86 -18,-78C-14,-98 0,-110 2,-126C18,-114 24,-98 22,-82
            C30,-92 42,-94 50,-104C56,-84 56,-62 44,-44Z
            """, fire)
        .Mark("""
            M-22,-50C-30,-64 -24,-74 -26,-84C-10,-78 -8,-66 0,-64C2,-80 8,-88 8,-98C20,-86 16,-72 20,-64
            C28,-68 34,-74 40,-80C42,-66 38,-56 32,-48Z
            """, "#ffe066")
        .Shape(Poly(8, -36, -14, -36, -48, -10, -62, 28, -60, 48, -42, 48, -10, 24, 8, -18, 8), rock));

    /// <summary>Slits with a furnace behind them. It can go out.</summary>
    public static Part LavaFace(string fire)
    {
        const string grin = "M-4,-12L6,-16L14,-11L22,-16L30,-11L38,-14Q32,2 16,2Q2,2 -4,-12Z", light = "#ffe066";
        return Moody(look => look switch
        {
            "blink" => new Ink().Stroke("M-4,-32L10,-28M38,-32L24,-28", 4.5, light).Shape(grin, fire, 4, shade: false),
            "hurt" or "dead" => GlaringEyes(new Ink(), look, 2, 32, -30, 9)
                .Shape(grin, look == "dead" ? Dark : fire, 4),
            _ => new Ink().Mark("M-8,-40L12,-32L10,-22L-4,-26Z" + "M42,-40L22,-32L24,-22L38,-26Z", light)
                .Shape(grin, fire, 4, shade: false),
        });
    }

    public static IEnumerable<Part> RockLimbs(string c) =>
    [
        new("leg_far", new Ink().Shape(Poly(7, -16, -10, 16, -10, 20, 18, 26, 36, -18, 36, -16, 16), c)),
        new("leg_near", new Ink().Shape(Poly(7, -16, -10, 16, -10, 20, 18, 26, 36, -18, 36, -16, 16), c)),
        new("arm_far", new Ink().Shape(Poly(8, -14, -14, 12, -18, 22, 4, 20, 42, -6, 42, -12, 12), c)),
        new("hand_far", new Ink().Shape(Poly(8, -20, -6, 4, -14, 24, -2, 24, 20, 2, 30, -20, 18), c)),
        new("arm_near", new Ink().Shape(Poly(8, 14, -14, -12, -18, -22, 4, -20, 42, 6, 42, 12, 12), c)),
        new("hand_near", new Ink().Shape(Poly(8, 20, -6, -4, -14, -24, -2, -24, 20, -2, 30, 20, 18), c)
            .Stroke("M-8,18V8M6,20V10", 4, Tone.Shade(c, 1.8))),
    ];

    private static Part GiantLeg(bool far, string trouser, string shoe) => new(far ? "leg_far" : "leg_near", new Ink()
        .Shape(Rect(-15, -10, 30, 36, 9), trouser)
        .Shape("M-17,22C-17,14 14,14 18,18C30,20 32,38 24,38H-12C-18,38 -17,30 -17,22Z", shoe));

    private static Part GiantArm(bool far, string sleeve) => new(far ? "arm_far" : "arm_near", new Ink()
        .Shape(far ? "M-12,-14C4,-24 22,-12 22,8L20,46H-6Z" : "M12,-14C-4,-24 -22,-12 -22,8L-20,46H6Z", sleeve));

    private static Part GiantFist(bool far, string skin) => new(far ? "hand_far" : "hand_near", new Ink()
        .Shape(Oval(0, 6, 18, 17), skin)
        .Stroke(far ? "M-6,14V7M4,15V8" : "M-6,15V8M4,14V7", 3.5, Tone.Shade(skin, 1.7)));
}
