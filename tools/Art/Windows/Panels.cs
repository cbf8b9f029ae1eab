using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Windows;

/// <summary>Containers: windows, titles, fields, rows, tooltips, bubbles.</summary>
public static class Panels
{
    private const string Paper = "#fff3d8", Sunken = "#f7e3bb", Frame = "#dc9652";

    public static IEnumerable<Slice> All()
    {
        yield return WindowSkin.Even("panel", 128, 56, (w, h) => Panel(w, h, Frame, Paper));
        yield return WindowSkin.Even("panel_blue", 128, 56, (w, h) => Panel(w, h, "#6f8fdc", "#eef3ff"));
        yield return WindowSkin.Even("panel_red", 128, 56, (w, h) => Panel(w, h, "#ee6a55", "#ffece2"));
        yield return WindowSkin.Even("panel_dark", 128, 56, (w, h) => Panel(w, h, "#7a5f9e", "#5b4a7a"));
        yield return WindowSkin.Even("panel_inner", 60, 26, (w, h) => Inner(w, h, Sunken, "#e2c594"));
        yield return WindowSkin.Even("panel_inner_dark", 60, 26, (w, h) => Inner(w, h, "#4a3a66", "#3a2c54"));
        yield return new("title", 132, 96, 62, 48, 62, 48, Title);
        foreach (var (name, paper, edge) in rows)
            yield return WindowSkin.Even(name, 60, 26, (w, h) => Row(w, h, paper, edge));
        yield return new("hud", 72, 60, 32, 30, 32, 30, (w, h) => Capsule(w, h, "#4a3a66", "#65538a"));
        yield return new("hud_red", 72, 60, 32, 30, 32, 30, (w, h) => Capsule(w, h, "#a83a48", "#c8596a"));
        yield return new("toast", 96, 76, 46, 36, 46, 36, (w, h) => Capsule(w, h, "#3b2a4f", "#55406f"));
        yield return new("name_plate", 76, 56, 34, 28, 34, 28, (w, h) => Capsule(w, h, "#a05c34", "#c07c4e"));
        yield return WindowSkin.Even("tooltip", 76, 34, (w, h) => Bubble(w, h, "#fffaf0", "#ecd9b4"));
        yield return WindowSkin.Whole("tooltip_arrow", 44, 28, () => Arrow("#fffaf0"));
        yield return new("talk", 92, 84, 42, 40, 42, 40, (w, h) => Bubble(w, h, "#ffffff", "#dfe4f2"));
        yield return WindowSkin.Whole("talk_tail", 40, 34, Tail);
        yield return new("input", 64, 64, 28, 30, 28, 30, Input);
        yield return new("line", 24, 6, 8, 3, 8, 3, (w, h) => new Ink().Mark(Rect(0, 0, w, h, 3), "#e2c594")
            .ToString());
        yield return WindowSkin.Even("veil", 60, 26, (w, h) => new Ink().Raw("<g opacity='.55'>")
            .Mark(Rect(0, 0, w, h, 22), "#2f2440").Raw("</g>").ToString());
    }

    /// <summary>List rows: plain, done, to be claimed, the player's own, and one that stands out.</summary>
    private static readonly (string Name, string Paper, string Edge)[] rows =
    [
        ("row", "#fffaf0", "#ecd9b4"), ("row_done", "#e6ddd0", "#cfc2b0"), ("row_claim", "#e6f8c8", "#b5dd7c"),
        ("item_bg_yellow", "#fff0b0", "#f2cf6a"), ("item_bg_blue", "#e6f1ff", "#bcd4f4"),
    ];

    private static string Panel(double w, double h, string frame, string paper) => new Ink { Line = 6 }
        .Box(Rect(3, 3, w - 6, h - 6, 40), Tone.Shade(frame), pen => pen
            .Mark(Rect(3, -10, w - 6, h - 4, 38), frame).Mark(Rect(30, 9, w - 60, 5, 2.5), Tone.Light(frame, .9)))
        .Box(Rect(19, 19, w - 38, h - 40, 26), paper,
            pen => pen.Mark(Rect(19, 19, w - 38, 9, 0), Tone.Shade(paper, .35)), 4)
        .ToString();

    private static string Inner(double w, double h, string field, string edge) =>
        new Ink().Mark(Rect(0, 0, w, h, 22), edge).Mark(Rect(4, 7, w - 8, h - 10, 19), field).ToString();

    /// <summary>A board with two nails; it hangs over the upper edge of a window.</summary>
    private static string Title(double w, double h)
    {
        var pen = new Ink { Line = 6 }.Box(Rect(3, 3, w - 6, h - 6, 28), "#b5533a", inside => inside
            .Mark(Rect(3, -6, w - 6, h - 8, 26), "#f0704f").Mark(Rect(24, 11, w - 48, 6, 3), "#ffb08e"));
        foreach (double x in new[] { 27, w - 27 })
            pen.Shape(Oval(x, h / 2 - 2, 8, 8), Palette.Gold, 4);
        return pen.ToString();
    }

    private static string Row(double w, double h, string paper, string edge) => new Ink().Box(
        Rect(2, 2, w - 4, h - 4, 22), paper, pen => pen.Mark(Rect(0, h - 12, w, 12, 0), edge), 4).ToString();

    private static string Capsule(double w, double h, string colour, string shine) => new Ink().Box(
        Rect(2, 2, w - 4, h - 4, 27), colour, pen => pen.Mark(Rect(0, 0, w, 16, 0), shine), 4).ToString();

    private static string Bubble(double w, double h, string colour, string edge) => new Ink().Box(
        Rect(3, 3, w - 6, h - 6, 30), colour, pen => pen.Mark(Rect(0, h - 13, w, 13, 0), edge)).ToString();

    /// <summary>Points up; its foot covers the outline of the tooltip.</summary>
    private static string Arrow(string colour) =>
        new Ink().Flat("M2,30L22,4L42,30Z", colour).Mark("M6,25H38V31H6Z", colour).ToString();

    private static string Tail() => new Ink().Flat("M4,-4Q6,18 -2,30Q26,26 36,-4Z", "#ffffff")
        .Mark("M6,-6H34V3H6Z", "#ffffff").ToString();

    private static string Input(double w, double h) => new Ink().Box(
        Rect(2, 2, w - 4, h - 4, 18), "#ffffff", pen => pen.Mark(Rect(0, 0, w, 12, 0), "#e4d8c8"), 4).ToString();
}
