using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Windows;

/// <summary>Progress bars, sliders and switches, rings and scroll bars.</summary>
public static class Bars
{
    private static readonly (string Name, string Colour)[] fills =
    [
        ("green", "#6bd84f"), ("yellow", "#ffc93c"), ("red", "#ff6a55"), ("blue", "#4db4ff"), ("purple", "#b77bf5"),
    ];

    public static IEnumerable<Slice> All()
    {
        yield return new("bar_back", 48, 36, 20, 18, 20, 18, Back);
        foreach (var (name, colour) in fills)
            yield return new($"bar_{name}", 36, 24, 16, 12, 16, 12, (w, h) => Fill(w, h, colour));
        yield return new("life_back", 36, 20, 16, 10, 16, 10, (w, h) => new Ink().Mark(Rect(0, 0, w, h, 10), Tone.Line)
            .ToString());
        yield return new("life_fill", 22, 12, 9, 6, 9, 6, Life);
        yield return WindowSkin.Whole("slider_knob", 60, 64, Knob);
        yield return WindowSkin.Whole("toggle_on", 116, 64, () => Toggle(on: true));
        yield return WindowSkin.Whole("toggle_off", 116, 64, () => Toggle(on: false));
        yield return WindowSkin.Whole("ring_back", 128, 128, () => new Ink().Stroke(Oval(64, 64, 50, 50), 26)
            .Stroke(Oval(64, 64, 50, 50), 16, "#5b4668").ToString());
        foreach (var (name, colour) in fills)
        {
            yield return WindowSkin.Whole(
                $"ring_{name}", 128, 128, () => new Ink().Stroke(Oval(64, 64, 50, 50), 14, colour)
                .ToString());
        }

        yield return new("scroll_back", 30, 48, 14, 16, 14, 16, (w, h) => new Ink()
            .Mark(Rect(0, 0, w, h, 9), "#e2c594").ToString());
        yield return new("scroll_knob", 30, 48, 14, 16, 14, 16, (w, h) => new Ink()
            .Mark(Rect(0, 0, w, h, 9), "#b8743c").ToString());
        yield return WindowSkin.Whole("bar_mark", 44, 48, () => new Ink().Shape(Oval(22, 24, 19, 19), "#fff3d8")
            .Shape(Oval(22, 24, 10, 10), Palette.Gold, 3.5).ToString());
    }

    private static string Back(double w, double h) => new Ink().Box(
        Rect(2, 2, w - 4, h - 4, 16), "#5b4668", pen => pen.Mark(Rect(0, 0, w, 11, 0), "#46344f"), 4).ToString();

    private static string Fill(double w, double h, string colour) => new Ink()
        .Box(Rect(0, 0, w, h, 12), colour, pen => pen
        .Mark(Rect(0, h - 6, w, 6, 0), Tone.Shade(colour, .9))
        .Mark(Rect(8, 4, w - 16, 5, 2.5), Tone.Light(colour, 1.6)), 0).ToString();

    /// <summary>White, because the game tints it.</summary>
    private static string Life(double w, double h) =>
        new Ink().Box(Rect(0, 0, w, h, 6), "#ffffff", pen => pen.Mark(Rect(0, h - 4, w, 4, 0), "#d4cfdc"), 0)
            .ToString();

    private static string Knob() => new Ink().Flat(Oval(30, 34, 26, 26), "#d8953a")
        .Shape(Oval(30, 30, 26, 26), "#ffcf4a").Flat(Oval(30, 30, 11, 11), "#fff3d8", 4).ToString();

    private static string Toggle(bool on) => new Ink()
        .Box(Rect(3, 3, 110, 54, 27), on ? "#5bc846" : "#a79fb4",
            pen => pen.Mark(Rect(3, 3, 110, 12, 0), on ? "#46a435" : "#8d849c"))
        .Shape(Oval(on ? 84 : 32, 32, 25, 25), "#fffaf0").ToString();
}
