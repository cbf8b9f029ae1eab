using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Training gear that moves, and the goblins' catapult. World things stand on 0,0 like figures.</summary>
public static partial class Wardrobe
{
    private const string Straw = "#f2cf7a", Plank = "#d59a5c";

    /// <summary>The shield bearers push it up its track, and it slides back.</summary>
    public static Part[] PushingBlock(string pad) =>
    [
        new("frame", new Ink().Shape("M-34,-8L-26,-14H64L56,4H-40Z", Leather, 4.5)),
        new("mover", new Ink()
            .Shape(Rect(-26, -58, 52, 92, 9), Plank).Stroke("M-24,-28H24M-24,2H24", 4, Tone.Shade(Plank, 1.6))
            .Shape(Rect(-36, -42, 16, 58, 7), pad).Stroke("M-30,-30V4", 4, Tone.Light(pad, 1.2))
            .Shape(Oval(8, -44, 4, 4), Iron, 3.5).Shape(Oval(8, 20, 4, 4), Iron, 3.5)),
        new("wheel_1", Wheel(11)), new("wheel_2", Wheel(11)),
    ];

    public static Part[] Treadmill(string c) =>
    [
        new("frame", new Ink()
            .Shape("M-72,-16Q-78,-4 -68,0H62Q72,-4 66,-16Z", Dark).Shape("M52,-16L66,-88L78,-86L66,-14Z", Iron)
            .Shape("M50,-96L86,-90L84,-78L48,-84Z", c)),
        new("load", new Ink().Stroke("M-52,28H-40M-16,28H-4M20,28H32", 5, Tone.Light(Dark, 1.6))),
    ];

    public static Part[] Bullseye() =>
    [
        new("frame", new Ink().Shape("M-30,0L-10,-60H0L-18,0Z", Wood).Shape("M30,0L12,-60H2L18,0Z", Wood)),
        new("mover", new Ink()
            .Shape(Oval(0, -34, 42, 44), White).Mark(Oval(0, -34, 32, 34), Red).Mark(Oval(0, -34, 21, 23), White)
            .Mark(Oval(0, -34, 10, 11), Red)),
    ];

    /// <summary>A fist on a spring.</summary>
    public static Part[] PunchingPost() =>
    [
        new("frame", new Ink().Shape(Rect(-13, -84, 26, 88, 7), Wood)
            .Stroke("M-4,-70V-30M5,-50V-12", 4, Tone.Shade(Wood, 1.6))
            .Shape(Rect(-17, -90, 34, 16, 5), Iron)),
        new("mover", new Ink()
            .Stroke("M4,-8L14,-18L18,-2L28,-18L32,-2L42,-18L46,-6", 9)
            .Stroke("M4,-8L14,-18L18,-2L28,-18L32,-2L42,-18L46,-6", 4, Steel)
            .Shape("M44,-24C60,-30 76,-24 76,-8C76,6 60,12 46,6C40,-2 38,-16 44,-24Z", Red)
            .Stroke("M52,-14Q62,-12 62,-2", 4)),
    ];

    /// <summary>Head, arms and legs of the straw man that runs against the shooters.</summary>
    public static IEnumerable<Part> StrawMan(string scarf) =>
    [
        Leg(far: true, Straw, Straw), Leg(far: false, Straw, Straw), Arm(far: true, Straw), Arm(far: false, Straw),
        Hand(far: true, Plank), Hand(far: false, Plank),
        new("body",
            Torso(Straw).Stroke("M-18,-28L-10,-18M10,-34L16,-22M-6,-6L0,2M18,-8L22,0", 4, Tone.Shade(Straw, 1.5))
            .Belt(Leather)),
        new("head", new Ink()
            .Shape("""
                M-38,-38C-40,-70 -20,-84 6,-84C34,-84 52,-68 50,-38C50,-13 34,3 6,3C-24,3 -38,-13 -38,-38Z
                """, Plank)
            .Stroke("M-30,-54L-20,-46M-24,-14L-14,-8", 4, Tone.Shade(Plank, 1.6))),
        new("hat", new Ink().Shape("M-20,-80L-26,-108L-8,-94L0,-116L12,-94L30,-110L30,-80Q6,-90 -20,-80Z", Straw)
            .Shape("M-42,-62C-20,-76 34,-78 52,-62L52,-50C32,-64 -20,-62 -41,-46Z", scarf, 4)),
    ];

    /// <summary>Trunk and limbs of the straw man's successors.</summary>
    public static IEnumerable<Part> MetalMan(string metal) =>
    [
        Leg(far: true, metal, Dark), Leg(far: false, metal, Dark), Arm(far: true, metal), Arm(far: false, metal),
        Hand(far: true, Red), Hand(far: false, Red), new("body", Torso(metal).Belt(Red)),
    ];

    public static Part StrawFace() => Moody(look => look is "hurt" or "dead"
        ? new Ink().Stroke("M-3,-38L11,-26M11,-38L-3,-26M28,-38L40,-26M40,-38L28,-26", 5)
            .Stroke("M12,-8Q20,-14 28,-8", 4)
        : new Ink().Mark(Oval(4, -32, 7, 9) + Oval(34, -32, 6.5, 9), Tone.Line)
            .Stroke("M8,-13L13,-9L18,-13L23,-9L28,-13L33,-9", 4));

    /// <summary>The goblins' catapult, with its crew of two.</summary>
    public static Part[] Catapult(string crew) =>
    [
        new("crew_behind", crew),
        new("frame", new Ink()
            .Shape(Rect(-62, -34, 124, 18, 6), Wood).Shape("M-2,-34L16,-92H30L40,-34Z", Wood)
            .Shape(Rect(8, -98, 30, 13, 5), Iron)),
        new("mover", new Ink()
            .Shape("M2,-10L-84,-6L-84,6L2,10Z", Plank)
            .Shape("M-74,-6C-74,-22 -112,-22 -112,-6C-110,14 -76,14 -74,-6Z", Leather)),
        new("load", new Ink().Shape(Poly(7, -108, -10, -100, -30, -82, -30, -76, -12, -90, -4), Stone)),
        new("wheel_1", Wheel(18)), new("wheel_2", Wheel(18)),
        new("frame_front", new Ink().Shape(Rect(-62, -30, 124, 9, 4), Tone.Light(Wood, .5), 4)),
    ];

    /// <summary>A crossbow on wheels: the shooter stands in it, walkers ride on it.</summary>
    public static Part[] CrossbowCart(string flag) =>
    [
        new("frame", new Ink()
            .Shape("M-66,-52Q-70,-24 -58,-18H58Q70,-24 66,-52Z", Plank).Stroke("M-62,-36H62", 4, Tone.Shade(Plank, 1.6))
            .Shape(Rect(-70, -58, 140, 12, 5), flag)),
        new("mover", new Ink()
            .Stroke("M30,-38L4,-14L30,12", 3.5, "#fff6dc")
            .Shape("M-20,-19H54V-9H-20Z", Wood)
            .Shape("""
                M26,-46C46,-34 50,-22 48,-14C50,-6 46,8 26,20L24,11C38,2 41,-6 39,-14C41,-22 38,-30 24,-37Z
                """, Iron)
            .Shape(Poly(1, 54, -22, 72, -14, 54, -6), Steel, 4.5)),
        new("wheel_1", Wheel(17)), new("wheel_2", Wheel(17)),
    ];

    private static Ink Wheel(double r) => new Ink().Shape(Oval(0, 0, r, r), Leather)
        .Shape(Oval(0, 0, r * .56, r * .56), Plank, 3.5)
        .Stroke($"M0,{-r * .8}V{r * .8}M{-r * .8},0H{r * .8}", 3.5).Shape(Oval(0, 0, 4, 4), Iron, 3);
}
