using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Windows;

/// <summary>Everything that is pressed: buttons of one and two lines, round ones, tabs and menu entries.</summary>
public static class Buttons
{
    public static readonly (string Name, string Colour)[] Colours =
    [
        ("green", "#5bc846"), ("yellow", "#ffbd2e"), ("blue", "#42a0fa"), ("red", "#f2604a"), ("grey", "#a79fb4"),
    ];

    public static IEnumerable<Slice> All()
    {
        foreach (var (name, colour) in Colours)
        {
            yield return new($"btn_single_line_{name}", 84, 96, 40, 44, 40, 40, (w, h) => Button(w, h, colour));
            yield return new($"btn_double_line_{name}", 84, 132, 40, 44, 40, 40, (w, h) => Button(w, h, colour));
            yield return WindowSkin.Whole($"btn_round_{name}", 92, 96, () => Round(colour));
        }

        yield return WindowSkin.Whole("btn_close", 76, 76, Close);
        yield return new("tab_on", 80, 84, 38, 40, 38, 4, (w, h) => Tab(w, h, on: true));
        yield return new("tab_off", 80, 84, 38, 50, 38, 4, (w, h) => Tab(w, h, on: false));
        yield return new("ty_selectImg", 72, 76, 32, 34, 32, 34, (w, h) => Pill(w, h, "#ffcf4a", "#fff0a8"));
        yield return new("ty_unselectImg", 72, 76, 32, 34, 32, 34, (w, h) => Pill(w, h, "#b98350", "#dbae7e"));
        yield return WindowSkin.Whole("day_normal", 120, 136, () => Day("#42a0fa", "#fffaf0"));
        yield return WindowSkin.Whole("day_selected", 120, 136, () => Day("#f2604a", "#ffe27a"));
        yield return new("menu_bar", 40, 158, 16, 40, 16, 40, MenuBar);
        yield return new("menu_on", 84, 150, 40, 60, 40, 40, (w, h) => Button(w, h, "#ffbd2e"));
    }

    private static string Button(double w, double h, string colour) => new Ink().Box(
        Rect(3, 3, w - 6, h - 6, 26), Tone.Shade(colour, 1.7), pen => pen
            .Mark(Rect(3, 0, w - 6, h - 14, 24), colour)
            .Mark(Rect(3, 0, w - 6, 40, 22), Tone.Light(colour, .45))
            .Mark(Rect(20, 11, w - 40, 6, 3), "#ffffff", .75)).ToString();

    private static string Round(string colour) => new Ink()
        .Flat(Oval(46, 50, 42, 42), Tone.Shade(colour, 1.7))
        .Shape(Oval(46, 45, 42, 42), colour).Mark("M16,32Q26,12 48,11Q30,17 24,34Z", "#ffffff", .7).ToString();

    private static string Close() => new Ink().Shape(Oval(38, 38, 34, 34), Palette.Red)
        .Stroke("M26,26L50,50M50,26L26,50", 15).Stroke("M26,26L50,50M50,26L26,50", 8, Palette.White).ToString();

    /// <summary>Open below, where it stands on its window.</summary>
    private static string Tab(double w, double h, bool on)
    {
        double top = on ? 3 : 15;
        string path = $"M3,{h}V{top + 26}Q3,{top} 29,{top}H{w - 29}Q{w - 3},{top} {w - 3},{top + 26}V{h}";
        return new Ink().Mark(path + "Z", on ? "#ffcf4a" : "#b98350")
            .Mark(Rect(18, top + 7, w - 36, 6, 3), on ? "#fff0a8" : "#dbae7e").Stroke(path, 5).ToString();
    }

    private static string Pill(double w, double h, string colour, string shine) => new Ink().Box(
        Rect(3, 3, w - 6, h - 6, 30), Tone.Shade(colour), pen => pen
            .Mark(Rect(3, 0, w - 6, h - 10, 28), colour).Mark(Rect(22, 10, w - 44, 6, 3), shine)).ToString();

    /// <summary>A leaf of a calendar, hanging on two rings.</summary>
    private static string Day(string head, string leaf) => new Ink()
        .Box(Rect(3, 13, 114, 120, 22), Tone.Shade(leaf), pen => pen
            .Mark(Rect(3, 0, 114, 124, 20), leaf).Mark(Rect(0, 0, 120, 62, 0), head))
        .Flat(Rect(26, 3, 14, 22, 7), "#e9e2f2").Flat(Rect(80, 3, 14, 22, 7), "#e9e2f2").ToString();

    private static string MenuBar(double w, double h) => new Ink()
        .Mark(Rect(0, 0, w, h, 0), "#c98246").Mark(Rect(0, 10, w, 12, 0), "#e6a765")
        .Mark(Rect(0, 0, w, 10, 0), Tone.Line)
        .ToString();
}
