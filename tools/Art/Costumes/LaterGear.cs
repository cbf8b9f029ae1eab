using Kelvory.Art.Drawing;
using Kelvory.Art.Rigging;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Costumes;

/// <summary>
/// The parts by which moving training gear differs in the Middle Ages and today. The other parts stay those of the
/// stone age.
/// </summary>
public static class LaterGear
{
    public static Part[] MiddleAges(string machine) => machine switch
    {
        "block" =>
        [
            new("mover", new Ink()
                .Shape(Poly(3, -26, 34, -26, -66, -10, -66, -10, -54, 10, -54, 10, -66, 26, -66, 26, 34), Stone)
                .Stroke("M-24,-28H24M-24,2H24M6,-28V2", 4, Tone.Shade(Stone, 1.6))
                .Shape(Rect(-36, -42, 16, 58, 7), Blue)),
        ],
        "target" =>
        [
            new("mover", new Ink()
                .Shape("M-38,-74H38C44,-24 24,0 0,14C-24,0 -44,-24 -38,-74Z", Gold)
                .Mark(Oval(0, -38, 27, 28), Blue).Mark(Oval(0, -38, 18, 19), White).Mark(Oval(0, -38, 9, 10), Red)),
        ],
        "post" =>
        [
            new("frame", new Ink().Shape(Rect(-15, -84, 30, 88, 4), Stone).Shape(Rect(-20, -94, 40, 18, 3), Stone)
                .Flat("M-8,-70H8V-36L0,-28L-8,-36Z", Red, 3.5)),
            new("mover", new Ink().Shape(Rect(2, -13, 46, 10, 4), Wood).Shape(Star(58, -8, 24, 8, .66), Iron)),
        ],
        "cart" =>
        [
            new("frame", new Ink().Shape("M-66,-54L-60,-18H60L66,-54Z", Iron).Shape(Rect(-70, -58, 140, 11, 5), Gold)
                .Shape("M-16,-52H16C18,-30 8,-20 0,-14C-8,-20 -18,-30 -16,-52Z", Green, 4)),
        ],
        "treadmill" =>
        [
            new("frame", new Ink().Shape("M-72,-16Q-78,-4 -68,0H62Q72,-4 66,-16Z", Leather)
                .Shape("M52,-16L66,-88L78,-86L66,-14Z", Wood).Shape("M50,-96L86,-90L84,-78L48,-84Z", Gold)),
        ],
        "dummy" =>
        [
            new("hat", new Ink().Shape("M-38,-60C-38,-112 50,-112 50,-60Z", Steel)
                .Shape(Rect(-52, -66, 116, 14, 7), Iron)),
            .. Wardrobe.MetalMan(Iron).Where(part => part.Slot == "body"),
        ],
        _ => [],
    };

    public static Part[] Today(string machine) => machine switch
    {
        "block" =>
        [
            new("frame", new Ink().Shape("M-34,-8L-26,-14H64L56,4H-40Z", Dark, 4.5)),
            new("mover", new Ink().Shape(Rect(-26, -58, 52, 92, 9), Gold)
                .Stroke("M-14,-30L16,-46M-14,-4L16,-20M-14,22L16,6", 8, Dark).Shape(Rect(-36, -46, 18, 66, 8), Blue)),
            .. Tyres(11),
        ],
        "target" =>
        [
            new("frame", new Ink().Shape(Rect(-5, -60, 10, 58, 3), Steel).Shape(Rect(-24, -10, 48, 12, 5), Dark)),
            new("mover", new Ink().Shape(Rect(-34, -78, 68, 84, 8), White)
                .Mark("M-24,0V-24Q-24,-40 0,-40Q24,-40 24,-24V0Z" + Oval(0, -54, 14, 15), Dark)
                .Mark(Oval(0, -20, 11, 11), "#ff9a2e")),
        ],
        "post" =>
        [
            new("frame", new Ink().Shape(Rect(-15, -90, 30, 94, 9), White).Shape(Rect(-20, -14, 40, 18, 5), Dark)
                .Shape(Oval(0, -94, 10, 10), Gold, 4).Stroke("M-6,-34H6M-6,-46H6", 4, Blue)),
            new("mover", new Ink().Shape(Rect(2, -13, 50, 10, 3), Steel).Shape(Rect(48, -30, 28, 44, 11), Blue)),
        ],
        "cart" =>
        [
            new("frame", new Ink().Shape(Poly(6, -68, -56, 36, -56, 72, -40, 68, -18, -64, -18), "#86a85a")
                .Mark(Oval(-30, -42, 16, 6) + Oval(14, -34, 13, 6), "#5f8446").Shape(Oval(62, -36, 5, 6), Gold, 3.5)),
            new("mover", new Ink().Shape(Rect(20, -19, 50, 10, 3), Iron).Shape(Rect(-10, -26, 40, 24, 7), Dark)),
            .. Tyres(17),
        ],
        "dummy" =>
        [
            .. Wardrobe.MetalMan(Steel),
            new("head", new Ink().Shape(Rect(-38, -80, 88, 82, 20), White)
                .Flat(Rect(-14, -52, 60, 50, 12), "#8fdcff", 4)),
            new("hat", new Ink().Shape(Rect(2, -104, 8, 26, 3), Iron, 4).Shape(Oval(6, -108, 10, 10), Red)),
        ],
        _ => [],
    };

    private static Part[] Tyres(double radius)
    {
        var tyre = new Ink().Shape(Oval(0, 0, radius, radius), Dark).Flat(Star(0, 0, radius * .6, 5, .6), Steel, 0);
        return [new("wheel_1", tyre), new("wheel_2", tyre)];
    }
}
