using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.SpecialEffects;

/// <summary>Single pictures that the game places, fills or turns itself, by the names that it asks for.</summary>
public static partial class Effects
{
    public static IEnumerable<(string Name, Ink Drawing)> Stills() =>
        [.. Bullets(), .. Rings(), ("crit_mark", CriticalMark()), .. Lights(), .. Bits()];

    private static IEnumerable<(string, Ink)> Rings() =>
    [
        ("蓝色品质", QualityRing(Blue, 0)), ("紫色品质", QualityRing("#a45cf0", 6)), ("橙色品质", QualityRing("#ff9a2e", 12)),
        // The ring over a working person: the second picture is shown as far as the work is done.
        ("work_circle_back", new Ink { Line = 5 }.Flat(Oval(0, 0, 30, 30), "#4a3a66")
            .Flat(Oval(0, 0, 15, 15), Cream, 4)),
        ("work_circle_fill", new Ink().Stroke(Oval(0, 0, 22.5, 22.5), 10, Gold)
            .Stroke(Oval(0, 0, 24.5, 24.5), 3, "#fff0a0")),
    ];

    private static Ink CriticalMark() => new Ink().Shape(Star(0, 0, 40, 11, .68), "#ff5a4a")
        .Mark(Star(0, 0, 27, 11, .7), "#ffd23e").Flat("M-6,-20H6L4,5H-4Z", White, 4)
        .Flat(Oval(0, 13, 5, 5), White, 4);

    private static IEnumerable<(string, Ink)> Lights()
    {
        yield return ("light_rays", new Ink().Rays(0, 0, 190, "#fff3a0"));
        yield return ("light_glow", new Ink().Mark(Oval(0, 0, 90, 90), "#fff3a0", .22)
            .Mark(Oval(0, 0, 68, 68), "#fff3a0", .3)
            .Mark(Oval(0, 0, 44, 44), "#fffbe0", .6));
        yield return ("light_beam", new Ink().Mark("M-40,0L-70,-200H70L40,0Q0,18 -40,0Z", "#fff3a0", .45)
            .Mark("M-20,0L-34,-200H34L20,0Q0,10 -20,0Z", "#fffbe0", .6));
    }

    /// <summary>What particles are made of.</summary>
    private static IEnumerable<(string, Ink)> Bits() =>
    [
        ("bit_spark", Spark(Sun, 15)), ("bit_spark_blue", Spark(Ice, 15)), ("bit_star", StarBadge(Gold)),
        ("bit_smoke", Puff("#e8e0ee", 22)),
        ("bit_dust", Puff(Dust, 18)), ("bit_ember", Dot(Fire, 7)), ("bit_glow", new Ink()
            .Mark(Oval(0, 0, 14, 14), "#fff3a0", .5).Mark(Oval(0, 0, 7, 7), White)),
        ("bit_leaf", Leaflet(Leaf)), ("bit_snow", Dot("#eaf6ff", 6)), ("bit_feather", Feather(White)),
        ("bit_coin", new Ink { Line = 4 }.Shape(Oval(0, 0, 16, 16), Gold)
            .Flat(Oval(0, 0, 10, 10), "#ffdf6a", 3).Mark(Star(0, 0, 7), "#e8962a")),
        ("bit_jewel", new Ink { Line = 4 }.Shape(Poly(2, -15, -6, -8, -14, 8, -14, 15, -6, 0, 16), "#5ac8ff")
            .Mark("M-7,-11L-2,-4L-9,-5ZM2,-11H7L9,-5H3Z", White)),
        .. Enumerable.Range(0, 6).Select(i => ($"bit_confetti_{i}", Confetto(i))),
    ];

    /// <summary>Under a hero on the home map; the better he is, the more it shines.</summary>
    private static Ink QualityRing(string c, int rays)
    {
        var ink = new Ink();
        for (int i = 0; i < rays; i++)
        {
            double a = i * 2 * Math.PI / rays + .2;
            (double, double) At(double turn, double reach) =>
                (Math.Cos(a + turn) * reach, Math.Sin(a + turn) * reach * .4);
            ink.Mark(Lines(At(-.12, 52), At(0, 84), At(.12, 52)) + "Z", c, .7);
        }

        return ink.Mark(Oval(0, 0, 62, 25), c, .4).Stroke(Oval(0, 0, 60, 24), 9, Tone.Shade(c, 1.2))
            .Stroke(Oval(0, 0, 60, 24), 4.5, Tone.Light(c, 1.2));
    }
}
