using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Clothes, weapons and shields of the heroes.</summary>
public static partial class Wardrobe
{
    // ---------- worn over the body

    /// <summary>Wound round the neck; its ends fly behind.</summary>
    public static Part[] Scarf(string c) =>
    [
        new("body", new Ink().Shape("M-22,-47C-8,-38 12,-38 25,-47L27,-35C12,-25 -8,-25 -25,-34Z", c, 4.5)),
        new("back", new Ink()
            .Shape("""
                M-16,-38C-34,-48 -48,-34 -66,-42C-72,-44 -78,-42 -84,-38C-78,-28 -70,-22 -62,-24
                C-46,-20 -32,-30 -16,-26Z
                """, c)
            .Shape("""
                M-16,-34C-30,-32 -40,-16 -56,-18C-62,-18 -66,-14 -70,-8C-62,-2 -52,-2 -46,-6
                C-32,-8 -24,-18 -14,-22Z
                """, Tone.Shade(c, .7))),
    ];

    public static Part LaceCollar() => new("body", new Ink()
        .Shape("""
            M-24,-46C-10,-40 14,-40 27,-46L30,-34L22,-30L14,-35L6,-29L-3,-34L-11,-29L-18,-34L-26,-31Z
            """, White, 4));

    public static Part Mantle(string c, string clasp) => new("body", new Ink()
        .Shape("""
            M-24,-45C-8,-38 12,-38 25,-45C34,-32 37,-14 36,2L24,-4L12,4L0,-3L-12,4L-24,-4L-35,2
            C-35,-14 -33,-32 -24,-45Z
            """, c)
        .Front(i => i.Flat("M8,-40A9,9 0 1 0 13,-26A7,7 0 1 1 8,-40Z", clasp, 3.5)));

    /// <summary>Bare chest and a belt that tells who is champion.</summary>
    public static Part ChampionBelt(string skin, string shorts) => new("body", Torso(skin)
        .Front(i => i.Stroke("M-12,-25Q-4,-19 3,-24M7,-24Q14,-19 20,-25", 3.5, Tone.Shade(skin, 1.6)))
        .Shape("M-28,-6Q0,2 29,-6L29,8Q0,16 -28,8Z", shorts, 4)
        .Shape("M-29,-13Q0,-3 30,-13L30,-3Q0,7 -29,-3Z", Dark, 4)
        .Front(i => i.Shape(Oval(4, -5, 15, 11), Gold, 4).Mark(Star(4, -5, 7), White)));

    public static Part SheriffVest(string shirt, string vest, string scarf) => new("body", Torso(shirt)
        .Shape("M-22,-41C-12,-44 -8,-44 -6,-43L-3,8Q-18,10 -28,6C-29,-10 -27,-28 -22,-41Z", vest, 4)
        .Shape("M23,-41C19,-44 15,-44 13,-44L14,8Q22,8 29,6C29,-10 27,-28 23,-41Z", vest, 4)
        .Front(i => i.Shape(Star(-15, -22, 8), Gold, 3))
        .Shape("M-24,-46Q2,-38 26,-46L22,-36L6,-22L-16,-35Z", scarf, 4)
        .Belt(Leather, Gold));

    public static Part Toga(string skin, string c) => new("body", Torso(skin)
        .Shape("M-22,-42C-14,-46 -6,-46 0,-45C14,-34 26,-20 30,-6V8Q0,16 -29,8C-30,-10 -28,-28 -22,-42Z", c, 4.5)
        .Stroke("M-2,-44C12,-34 24,-20 28,-6", 6, Gold)
        .Stroke("M-14,-34C-2,-22 8,-8 10,6M-20,-20C-12,-12 -6,-2 -6,8", 3.5, Tone.Shade(c, .9))
        .Stroke("M-28,7Q0,15 29,7", 5, Gold));

    public static Part Barrel(string c, string glow) => new("body", new Ink()
        .Shape("M-24,-42Q2,-50 26,-42Q36,-18 28,8Q0,16 -27,8Q-35,-18 -24,-42Z", c)
        .Stroke("M-31,-6Q0,4 32,-6", 4, Tone.Shade(c, 1.7))
        .Front(i => i.Flat(Oval(3, -22, 12, 12), "#35405f", 4).Mark(Oval(3, -22, 6, 6), glow)));

    public static Part LeafDress(string c) => new("body", Torso(c)
        .Shape("M-22,-38Q2,-28 24,-38L27,-24L14,-16L2,-22L-11,-16L-26,-23Z", Tone.Light(c, .7), 4)
        .Shape("M-29,-8Q0,2 30,-8L33,10L20,6L10,16L0,7L-11,16L-20,6L-33,10Z", Tone.Shade(c, .6), 4)
        .Shape("M-29,-12Q0,-3 30,-12L30,-4Q0,5 -29,-4Z", Gold, 3.5));

    public static Part FeatherCape(string c) => new("back", new Ink()
        .Shape("""
            M-18,-42C-46,-22 -56,6 -54,26L-42,22L-38,36L-24,28L-14,38L0,30L12,38L22,28L36,34C40,16 32,-20 20,-42
            Z
            """, c)
        .Stroke("M-40,2L-42,18M-26,8L-28,22M-32,-16L-34,-4", 4, Tone.Shade(c, 1)));

    /// <summary>A wind-up key.</summary>
    public static Part WindUpKey(string c) => new("back", new Ink()
        .Shape(Rect(-48, -24, 26, 9, 3), Iron)
        .Shape("M-46,-20C-60,-44 -76,-34 -70,-20C-76,-6 -60,4 -46,-20Z", c)
        .Mark(Oval(-62, -20, 5, 7), Tone.Shade(c, 2)));

    public static Part JavelinQuiver(string c) => new("back", new Ink()
        .Shape(Rect(-43, -92, 7, 52, 3), Wood, 4).Shape(Poly(1, -40, -112, -31, -92, -48, -92), Steel, 4)
        .Shape(Rect(-29, -98, 7, 52, 3), Wood, 4).Shape(Poly(1, -26, -118, -17, -98, -34, -98), Steel, 4)
        .Shape("M-50,-52L-18,-60L-6,-8L-28,-2Z", c));

    // ---------- in the near hand, or "weapon2" in the far one

    public static Part Rapier(string hilt = Gold) => new("weapon", new Ink()
        .Shape("M-4,-12L-3.5,-92L0,-104L3.5,-92L4,-12Z", Steel, 4.5)
        .Shape("M-15,-6C-16,-18 16,-18 15,-6C8,-2 -8,-2 -15,-6Z", hilt, 4.5)
        .Stroke("M12,-4C18,6 12,16 4,16", 7).Stroke("M12,-4C18,6 12,16 4,16", 3, hilt)
        .Shape(Rect(-4, -4, 8, 18, 4), Leather, 4));

    public static Part Pistol(string slot) => Firing(slot, new Ink()
        .Shape("M-9,-4L-16,17L-3,19L2,0Z", Wood, 4.5)
        .Shape("M-14,-16H18V-3H4L-6,-1Z", Iron, 4.5)
        .Shape(Rect(14, -17, 30, 9, 3), Steel, 4.5)
        .Stroke("M4,-1Q8,7 2,8", 4), 44, -12);

    public static Part Crossbow() => Firing("weapon", new Ink()
        .Stroke("M32,-32L14,-9L32,14", 3, "#fff6dc")
        .Shape("M-34,-13H44V-2H-10L-30,8L-38,6Z", Wood)
        .Shape("M28,-37C44,-28 49,-17 47,-8C49,1 44,12 28,21L25,13C36,6 39,0 37,-8C39,-16 36,-22 25,-29Z", Iron)
        .Shape(Rect(6, -18, 46, 5, 2), Tone.Light(Wood, .8), 3.5)
        .Shape(Poly(1, 50, -22, 64, -15, 50, -8), Steel, 4), 60, -15);

    public static Part SmithHammer() => new("weapon", new Ink()
        .Shape(Rect(-5, -52, 10, 70, 4), Wood)
        .Shape("M-26,-80H14L30,-68L14,-52H-26Z", Iron).Stroke("M-14,-78V-54", 4, Tone.Shade(Iron, 1.5)));

    public static Part GoldSpear() => new("weapon", new Ink()
        .Shape(Rect(-4, -66, 8, 112, 4), "#d8a05a")
        .Shape("M0,-112C14,-94 16,-80 6,-66H-6C-16,-80 -14,-94 0,-112Z", Gold)
        .Stroke("M0,-100V-72", 3.5, Tone.Shade(Gold, 1.3)).Shape(Rect(-9, -70, 18, 9, 4), White, 4));

    public static Part Mace(string c) => new("weapon", new Ink()
        .Shape(Rect(-4.5, -50, 9, 68, 4), Leather)
        .Shape(Star(0, -66, 27, 8, .74), c).Shape(Oval(0, -66, 10, 10), Tone.Light(c, .8), 4));

    public static Part ClockStaff() => Glowing(new Ink()
        .Shape(Rect(-4.5, -66, 9, 112, 4), Wood)
        .Shape(Oval(0, -88, 25, 25), Gold).Shape(Oval(0, -88, 16, 16), "#c9f6ff", 4)
        .Stroke("M0,-88V-99M0,-88L8,-84", 4), 0, -88, "#8ff0ff");

    public static Part Axe(string slot) => new(slot, new Ink()
        .Shape(Rect(-4.5, -70, 9, 88, 4), Wood)
        .Shape("M4,-74C16,-82 28,-84 36,-80C42,-62 40,-46 32,-36C24,-44 14,-48 4,-46Z", Steel)
        .Shape("M-4,-70L-16,-62L-4,-52Z", Steel, 4.5));

    public static Part StormHammer() => Glowing(new Ink()
        .Shape(Rect(-5.5, -58, 11, 78, 4), "#5a4a7a")
        .Shape(Rect(-38, -102, 76, 46, 10), "#7d8fc4")
        .Shape(Rect(-44, -98, 14, 38, 5), Gold, 4.5).Shape(Rect(30, -98, 14, 38, 5), Gold, 4.5)
        .Mark(Poly(1, 6, -98, -12, -76, -1, -76, -8, -60, 12, -82, 1, -82), "#8ff0ff"), 0, -79, "#8ff0ff");

    public static Part Javelin() => new("weapon", new Ink()
        .Shape(Rect(-3.5, -62, 7, 104, 3), Wood, 4.5)
        .Shape(Poly(2, 0, -92, 9, -70, 0, -58, -9, -70), Steel, 4.5).Shape(Rect(-6, -58, 12, 8, 3), Red, 4));

    /// <summary>A lightning bolt.</summary>
    public static Part Bolt() => Glowing(new Ink()
        .Shape(Poly(2, 4, -92, -22, -40, -6, -42, -16, 2, -8, 2, -14, 36, 22, -22, 5, -20, 24, -58, 6, -56, 20, -92),
            "#ffe23e")
        .Stroke("M8,-82L-10,-50", 5, White), 0, -34, "#fff3a0");

    public static Part ShortBlade(string slot) => new(slot, new Ink()
        .Shape("M-4,-10C-5,-34 -2,-58 9,-78C12,-54 9,-30 5,-10Z", Steel, 4.5)
        .Shape(Rect(-9, -13, 18, 7, 3), Gold, 4).Shape(Rect(-4.5, -8, 9, 22, 4), Dark, 4.5));

    public static Part Glove(bool far, string c) => new(far ? "hand_far" : "hand_near", new Ink()
        .Shape(Rect(-10, -11, 20, 12, 4), White, 4.5)
        .Shape("M-17,4C-18,-8 -6,-10 4,-9C16,-8 20,0 19,9C18,20 8,24 -2,23C-12,22 -16,14 -17,4Z", c)
        .Stroke("M-13,4C-8,0 0,2 2,8", 4));

    // ---------- shields

    /// <summary>A shield as tall as its bearer.</summary>
    public static Part TowerShield(string c) => new("shield", new Ink()
        .Shape("M-34,-50Q4,-66 42,-50L44,44Q4,56 -36,44Z", Iron)
        .Shape("M-25,-41Q4,-54 33,-41L35,36Q4,46 -27,36Z", c, 4)
        .Stroke("M4,-50V42M-27,-6Q4,2 35,-6", 12).Stroke("M4,-50V42M-27,-6Q4,2 35,-6", 6, Iron)
        .Shape(Oval(4, -3, 14, 14), Steel, 4.5));

    public static Part SmithShield() => new("shield", new Ink()
        .Shape(Oval(4, -6, 40, 42), Iron).Shape(Oval(4, -6, 30, 32), Wood, 4)
        .Stroke("M-24,-12H32M-22,6H30", 3.5, Tone.Shade(Wood, 1.6))
        .Shape("M-12,-16H24L18,-7H10V2L17,9H-9L-2,2V-7H-6Z", Steel, 4));

    /// <summary>A shield with the royal lion.</summary>
    public static Part LionShield(string c) => new("shield", new Ink()
        .Shape("M-34,-44Q4,-54 42,-44C46,0 32,28 4,42C-24,28 -38,0 -34,-44Z", Gold)
        .Shape("M-25,-36Q4,-44 33,-36C35,-2 25,20 4,31C-17,20 -27,-2 -25,-36Z", c, 4)
        .Shape(Star(4, -7, 24, 11, .78), "#ff9a2e", 3.5, shade: false, rim: .6)
        .Flat(Oval(4, -6, 14, 13), "#ffd98a", 3.5)
        .Mark(Oval(-1, -9, 2.4, 3) + Oval(9, -9, 2.4, 3), Tone.Line).Mark(Poly(1, 0, -4, 8, -4, 4, 0), Tone.Line)
        .Stroke("M4,0V2M4,2Q0,5 -2,2M4,2Q8,5 10,2", 2.5));

    public static Part GearShield(string c, string glow) => new("shield", new Ink()
        .Shape(Star(4, -6, 47, 12, .82), c).Shape(Oval(4, -6, 29, 29), Iron, 4.5)
        .Flat(Oval(4, -6, 15, 15), "#35405f", 4.5).Mark(Oval(4, -6, 8, 8), glow));

    public static Part SunShield() => new("shield", new Ink()
        .Shape("M-34,-46Q4,-56 42,-46C46,0 32,30 4,44C-24,30 -38,0 -34,-46Z", White)
        .Stroke("M-26,-38Q4,-46 34,-38C36,-2 26,21 4,33C-18,21 -28,-2 -26,-38Z", 4.5, Gold)
        .Shape(Star(4, -8, 23, 10, .64), Gold, 3.5, shade: false, rim: .6)
        .Flat(Oval(4, -8, 10, 10), "#fff3c0", 3.5));
}
