using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Windows;

/// <summary>Ribbons, corner tags and the small marks that sit on other parts.</summary>
public static class Marks
{
    private static readonly (string Name, string Colour)[] ribbons =
        [("red", Red), ("blue", Blue), ("gold", "#ffb52e"), ("purple", Purple), ("grey", "#9a8fa8")];

    public static IEnumerable<Slice> All()
    {
        foreach (var (name, colour) in ribbons)
        {
            yield return new($"ribbon_{name}", 120, 92, 52, 46, 52, 46, (w, h) => Ribbon(w, h, colour));
            yield return new($"tag_{name}", 72, 52, 34, 26, 24, 26, (w, h) => Tag(w, h, colour));
        }

        yield return WindowSkin.Whole(
            "dot_red", 36, 36, () => Dot().Mark(Rect(15, 8, 6, 12, 3) + Oval(18, 25, 3.2, 3.2), White)
            .ToString());
        yield return new("dot_count", 44, 40, 21, 20, 21, 20, Count);
        yield return WindowSkin.Whole(
            "check_on", 60, 60, () => Tick(Check("#e6f8c8"), "M16,30L27,41L46,18").ToString());
        yield return WindowSkin.Whole("check_off", 60, 60, () => Check("#fffaf0").ToString());
        yield return WindowSkin.Whole("radio_on", 56, 56, () => new Ink()
            .Shape(Oval(28, 28, 24, 24), "#fffaf0", light: false).Shape(Oval(28, 28, 12, 12), "#5bc846", 4)
            .ToString());
        yield return WindowSkin.Whole("radio_off", 56, 56, () => new Ink()
            .Shape(Oval(28, 28, 24, 24), "#fffaf0", light: false).ToString());
        yield return WindowSkin.Whole("burst_red", 132, 132, () => Burst(Red));
        yield return WindowSkin.Whole("burst_gold", 132, 132, () => Burst("#ffb52e"));
        yield return WindowSkin.Whole("rays", 640, 640, Rays);
        yield return WindowSkin.Whole("stamp_done", 168, 96, Stamp);
    }

    private static string Ribbon(double w, double h, string colour) => new Ink()
        .Flat($"M4,{h * .22}H40V{h - 4}H4L20,{h * .61}Z", Tone.Shade(colour, 1.3))
        .Flat($"M{w - 4},{h * .22}H{w - 40}V{h - 4}H{w - 4}L{w - 20},{h * .61}Z", Tone.Shade(colour, 1.3))
        .Box(Rect(24, 4, w - 48, h - 22, 14), colour, pen => pen
            .Mark(Rect(24, 4, w - 48, 12, 0), Tone.Light(colour))
            .Mark(Rect(24, h - 26, w - 48, 10, 0), Tone.Shade(colour)))
        .ToString();

    /// <summary>Hangs on the left edge of a row or card: "-30 %", "new", "VIP".</summary>
    private static string Tag(double w, double h, string colour) => new Ink().Box(
        $"M3,3H{w - 22}L{w - 4},{h / 2}L{w - 22},{h - 3}H3Z", colour,
        pen => pen.Mark(Rect(0, 0, w, 10, 0), Tone.Light(colour)), 4).ToString();

    private static Ink Dot() => new Ink { Line = 4 }.Shape(Oval(18, 18, 15, 15), Red);

    private static string Count(double w, double h) =>
        new Ink().Box(Rect(2, 2, w - 4, h - 4, 18), Red, pen => pen.Mark(Rect(0, 0, w, 10, 0), Tone.Light(Red)), 4)
            .ToString();

    private static Ink Check(string paper) => new Ink()
        .Box(Rect(4, 4, 52, 52, 14), paper, pen => pen.Mark(Rect(4, 4, 52, 10, 0), "#ddd0bb"));

    private static Ink Tick(Ink pen, string path) => pen.Stroke(path, 17).Stroke(path, 9, "#5bc846");

    private static string Burst(string colour)
    {
        var p = new double[48];
        for (int k = 0; k < 24; k++)
        {
            double turn = k * Math.PI / 12, r = k % 2 == 0 ? 62 : 50;
            (p[2 * k], p[2 * k + 1]) = (66 + r * Math.Cos(turn), 66 + r * Math.Sin(turn));
        }

        return new Ink().Shape(Poly(5, p), colour).ToString();
    }

    /// <summary>Light behind something won; the game turns it slowly.</summary>
    private static string Rays() => new Ink().Rays(320, 320, 320, "#fff3a8").ToString();

    private static string Stamp() => new Ink().Group("rotate(-12 84 48)", pen =>
        Tick(pen.Stroke(Rect(14, 18, 140, 60, 14), 7, "#5bc846"), "M62,48L78,62L108,32")).ToString();
}
