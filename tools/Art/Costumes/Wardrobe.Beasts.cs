using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>Whole beasts on four legs.</summary>
public static partial class Wardrobe
{
    // Cat and wolf heads were drawn small; this is how they sit on the beast's neck.
    private const string OnNeck = "translate(2 -8) scale(1.18)";

    public static Part[] Wolf()
    {
        const string fur = "#8f95b8", dark = "#6d7298", white = "#eef0fa";
        return
        [
            .. Legs(Paw, fur, dark),
            new("tail", new Ink()
                .Shape("M10,0C-14,10 -44,-2 -46,-34C-30,-38 -14,-24 6,-18Z", fur)
                .Shape("M-46,-34C-47,-20 -41,-9 -32,-3L-26,-12L-30,-20L-22,-28Z", white, 4)),
            new("body", new Ink()
                .Shape("M-56,4C-62,-26 -36,-40 0,-38C34,-44 56,-26 54,4C52,30 22,32 0,26C-22,34 -52,30 -56,4Z", fur)
                .Shape("M16,-36C38,-40 56,-26 54,2L46,20L38,8L28,22L20,6L10,14C4,-4 6,-24 16,-36Z", white, 4)),
            new("head", new Ink().Group(OnNeck, i => i
                .Shape(Poly(4, -28, -34, -26, -68, -2, -48), fur)
                .Shape(Poly(4, 12, -50, 30, -70, 36, -36), fur)
                .Shape("""
                    M-34,-16C-36,-46 -14,-54 6,-54C28,-54 38,-38 40,-24C56,-20 66,-12 64,-4
                    C60,12 30,14 10,14C-14,14 -32,6 -34,-16Z
                    """, fur)
                .Mark("M-16,12C-4,-4 20,-8 40,-18C56,-16 62,-10 61,-4C56,8 30,11 10,11Z", white)
                .Flat(Oval(60, -12, 8, 6.5), Dark, 4))),
            Moody(look => new Ink().Group(OnNeck, i => GlaringEyes(i, look, 4, 30, -22, 8.5, "#ffe66a")
                .Stroke("M18,4Q34,10 50,2", 3.5)
                .Flat(Poly(1, 34, 5, 42, 4, 39, 14), White, 3))),
        ];
    }

    public static Part[] Leopard()
    {
        const string fur = "#f7b544", dark = "#dd9230", white = "#fff3d8", spot = "#8a4f2a";
        return
        [
            .. Legs(Paw, fur, dark),
            new("tail", new Ink()
                .Shape("""
                    M8,2C-20,14 -50,4 -56,-22C-60,-40 -50,-56 -38,-56C-30,-56 -28,-46 -36,-42
                    C-42,-38 -44,-30 -40,-20C-34,-8 -14,-8 6,-14Z
                    """, fur)
                .Shape("M-55,-42C-53,-52 -46,-57 -38,-56C-30,-56 -28,-46 -36,-42C-40,-40 -42,-38 -43,-34Z", spot, 4)),
            new("body", new Ink()
                .Shape("M-56,2C-60,-24 -36,-36 0,-34C34,-40 56,-24 54,4C52,26 22,28 0,20C-22,30 -52,26 -56,2Z", fur)
                .Mark("M-40,20C-20,30 -10,20 2,18C24,26 44,24 51,12C40,12 20,16 0,10C-14,14 -28,18 -40,20Z", white)
                .Mark(Spots((-40, -10, 6), (-24, -20, 5), (-20, -2, 6), (-4, -16, 6), (10, -4, 5), (-36, 6, 4),
                    (18, -22, 5)), spot)),
            new("head", new Ink().Group(OnNeck, i => i
                .Shape(Oval(-22, -46, 12, 12), fur).Mark(Oval(-21, -44, 6, 6), "#ff9f7a")
                .Shape(Oval(28, -50, 11, 12), fur).Mark(Oval(28, -48, 5.5, 6), "#ff9f7a")
                .Shape("""
                    M-36,-14C-40,-42 -16,-56 6,-56C30,-56 46,-42 48,-22C58,-16 60,-6 56,0
                    C48,14 30,16 8,16C-16,16 -34,8 -36,-14Z
                    """, fur)
                .Mark("M12,15C4,4 10,-8 26,-10C42,-14 58,-8 56,-1C48,13 30,15 12,15Z", white)
                .Mark(Spots((-26, -22, 4), (-18, -36, 4), (4, -47, 4), (-24, -6, 3.5), (18, -44, 3)), spot)
                .Flat(Oval(50, -11, 7, 5), "#a8485a", 3.5))),
            Moody(look => new Ink().Group(OnNeck, i => GlaringEyes(i, look, 4, 32, -24, 9, "#c8f06a")
                .Stroke("M22,3Q36,11 50,1M50,-6V1", 3.5)
                .Flat(Poly(1, 28, 5, 35, 6, 31, 14), White, 3)
                .Flat(Poly(1, 43, 5, 49, 2, 47, 12), White, 3))),
        ];
    }

    public static Part[] Boar()
    {
        const string fur = "#9a6a5a", dark = "#7a5048", snout = "#f0a59a";
        return
        [
            .. Legs(Hoof, fur, dark),
            new("tail", new Ink().Stroke("M6,-4C-6,-8 -14,0 -8,6C-2,10 2,0 -10,-6", 9)
                .Stroke("M6,-4C-6,-8 -14,0 -8,6C-2,10 2,0 -10,-6", 4, fur)),
            new("body", new Ink()
                .Shape("M-44,-30L-36,-50L-24,-40L-14,-58L-2,-44L10,-60L20,-44L34,-54L40,-26Z", dark)
                .Shape("M-58,4C-64,-28 -38,-44 0,-44C36,-48 60,-26 58,4C54,32 22,34 0,28C-22,34 -54,32 -58,4Z", fur)
                .Stroke(
                    "M-38,-14Q-34,-6 -38,0M-18,-24Q-14,-16 -18,-10M-22,6Q-18,12 -22,18", 4.5, Tone.Shade(fur, 1.6))),
            new("head", new Ink()
                .Shape("M-26,-56L-18,-82L-6,-66L6,-86L14,-64L28,-74L26,-50Z", dark)
                .Shape("M-34,-44C-48,-62 -44,-74 -36,-76C-24,-70 -16,-60 -12,-48Z", fur)
                .Shape("""
                    M-40,-18C-46,-50 -18,-66 8,-64C30,-62 44,-50 50,-36L70,-32C84,-30 86,0 72,4L48,8
                    C34,24 0,24 -18,16C-32,10 -38,-2 -40,-18Z
                    """, fur)
                .Shape(Oval(76, -14, 10, 17), snout).Mark(Oval(76, -20, 2.6, 4) + Oval(76, -8, 2.6, 4), Tone.Line)
                .Shape("M34,10C38,-8 50,-14 54,-30C64,-16 62,6 46,16C42,18 36,16 34,10Z", Bone)),
            Moody(look => GlaringEyes(new Ink(), look, 8, 36, -32, 9)),
        ];
    }

    public static Part[] Mammoth()
    {
        const string fur = "#a8694a", dark = "#8a5240";
        return
        [
            .. Legs(Column, fur, dark),
            new("tail", new Ink().Shape("M6,-6C-10,-4 -18,10 -18,26L-8,26C-6,14 2,8 10,6Z", dark)),
            new("body", new Ink()
                .Shape("""
                    M-62,6C-74,-42 -40,-70 6,-70C48,-70 66,-40 62,4L52,26L40,14L28,32L14,16L0,34L-14,16
                    L-28,32L-40,14L-54,26Z
                    """, fur)
                .Stroke("""
                    M-42,-24Q-38,-14 -42,-4M-18,-40Q-14,-30 -18,-20M-26,-4Q-22,4 -26,12M4,-8Q8,2 4,10
                    """, 4.5, Tone.Shade(fur, 1.7))),
            new("head", new Ink()
                .Shape("M-24,-40C-54,-54 -72,-28 -58,0C-50,16 -30,14 -18,4Z", dark)
                .Shape("""
                    M10,-4C14,22 20,46 46,50C66,52 78,38 74,26C70,18 60,20 60,28C58,34 50,34 46,28
                    C42,18 44,8 46,-8Z
                    """, fur)
                .Shape("""
                    M-36,-22C-42,-62 -12,-82 16,-78C48,-76 62,-44 56,-14C52,14 24,22 2,20C-20,18 -34,2 -36,-22Z
                    """, fur)
                .Shape("""
                    M-22,-58C-32,-84 -14,-96 -4,-90C2,-106 24,-102 24,-90C38,-96 50,-78 40,-62C34,-66 30,-64 26,-58
                    C18,-64 12,-62 8,-56C0,-62 -10,-62 -22,-58Z
                    """, dark)
                .Shape("M-8,6C-12,36 16,54 46,40C32,38 16,28 16,6Z", Bone)
                .Shape("M40,4C42,26 62,34 84,18C72,20 60,14 58,0Z", Bone)),
            Moody(look => look == ""
                ? new Ink()
                    .Mark(Oval(6, -28, 7.5, 10) + Oval(37, -28, 6.5, 9.5), Tone.Line)
                    .Mark(Oval(4, -33, 3.2, 3.8) + Oval(35, -33, 2.8, 3.6), White)
                    .Stroke("M-8,-48L14,-40M30,-40L48,-48", 6.5, "#5a3340")
                : GlaringEyes(new Ink(), look, 6, 37, -28, 10)),
        ];
    }

    private static IEnumerable<Part> Legs(Func<string, Ink> leg, string near, string far) =>
        [new("leg_3", leg(far)), new("leg_4", leg(far)), new("leg_1", leg(near)), new("leg_2", leg(near))];

    private static Ink Paw(string c) => new Ink()
        .Shape("M-14,-14C-14,6 -12,20 -12,32C-12,42 16,42 17,36C18,28 11,28 11,22C11,8 15,0 14,-14Z", c);

    private static Ink Hoof(string c) => new Ink()
        .Shape("M-15,-14C-15,6 -11,16 -11,26H11C11,16 15,6 15,-14Z", c).Shape("M-12,25H12L14,38H-14Z", Dark, 4.5);

    private static Ink Column(string c) => new Ink()
        .Shape("M-20,-14C-21,10 -21,26 -20,36Q0,45 20,36C21,26 21,10 20,-14Z", c)
        .Mark(Oval(-8, 36, 4, 3.5) + Oval(2, 38, 4, 3.5) + Oval(11, 36, 3.5, 3.5), Bone);

    private static string Spots(params (double x, double y, double r)[] spots) =>
        string.Concat(spots.Select(s => Oval(s.x, s.y, s.r, s.r * .78)));
}
