using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Buildings;

/// <summary>Doors, windows and counters, drawn in face space.</summary>
public static class Opening
{
    /// <summary>A door that stands on a wall's foot.</summary>
    /// <param name="x">Left edge of the door.</param>
    /// <param name="floor">Height of the wall: the door's lower edge.</param>
    public static void Door(
        Ink pen, Era era, double x, double floor, double w = 26, double h = 38, string? colour = null)
    {
        double X = x + w, top = floor - h, middle = x + w / 2;
        if (era.Stone)
        {
            string hide = colour ?? "#e8774a";
            string arch = $"M{x},{top + 12}Q{middle},{top - 10} {X},{top + 12}";
            pen.Flat($"{arch}V{floor}H{x}Z", era.Glass)
                .Shape($"{arch}L{X - 4},{top + 30}Q{X - 14},{top + 16} {x + 6},{floor - 8}Z", hide, 4);
            return;
        }

        if (era.Modern)
        {
            pen.Flat(Rect(x - 3, top - 4, w + 6, h + 8, 3), colour ?? era.Beam)
                .Shape(Rect(x + 2, top + 1, w - 4, h, 2), era.Glass, 3.5, shade: false)
                .Stroke($"M{middle},{top}V{floor}", 3.5);
            return;
        }

        pen.Flat($"M{x - 4},{floor + 3}V{top + 10}Q{middle},{top - 14} {X + 4},{top + 10}V{floor + 3}Z", era.Base, 4)
            .Shape($"M{x + 1},{floor + 3}V{top + 14}Q{middle},{top - 6} {X - 1},{top + 14}V{floor + 3}Z",
                colour ?? "#b5673a", 4)
            .Stroke($"M{middle},{top + 6}V{floor}", 3)
            .Mark(Oval(middle + 6, floor - h / 2 + 4, 2.6, 2.6), Gold);
    }

    public static void Window(Ink pen, Era era, double x, double y, double w = 20, double h = 22)
    {
        if (era.Stone)
        {
            pen.Flat(Oval(x + w / 2, y + h / 2, w / 2, h / 2), era.Glass, 4.5);
            return;
        }

        pen.Flat(Rect(x - 3, y - 3, w + 6, h + 6, 4), era.Modern ? era.Trim : era.Beam, 4)
            .Shape(Rect(x + 1, y + 1, w - 2, h - 2, 2), era.Glass, 3.5, shade: false);
        if (!era.Modern)
            pen.Stroke($"M{x + w / 2},{y + 1}v{h - 2}M{x + 1},{y + h / 2}h{w - 2}", 3);
        else
            pen.Stroke($"M{x + 5},{y + h - 6}L{x + w - 6},{y + 5}", 3.5, White);
    }

    /// <summary>Windows side by side, evenly spread over a wall.</summary>
    public static void Windows(Ink pen, Era era, int count, double wall, double y, double w = 20, double h = 22)
    {
        double gap = (wall - count * w) / (count + 1);
        for (int k = 0; k < count; k++)
            Window(pen, era, gap + k * (w + gap), y, w, h);
    }

    /// <summary>A wide door to queue at, with an awning in stripes.</summary>
    public static void Entrance(Ink pen, Era era, double x, double floor, string colour, double w = 42, double h = 54)
    {
        pen.Flat(Rect(x, floor - h, w, h + 6, 3), era.Modern ? era.Glass : "#6b4350", 4);
        if (era.Modern)
            pen.Stroke($"M{x + w / 2},{floor - h}V{floor}", 3.5);
        Awning(pen, x - 6, floor - h - 8, w + 12, colour);
    }

    /// <summary>Striped cloth with a scalloped edge.</summary>
    public static void Awning(Ink pen, double x, double y, double w, string colour, double h = 18)
    {
        int folds = Math.Max(2, (int)Math.Round(w / 14));
        double step = w / folds;
        string fold = FormattableString.Invariant($"q{-step / 2:0.##},9 {-step:0.##},0");
        string edge = string.Concat(Enumerable.Repeat(fold, folds));
        string path = FormattableString.Invariant($"M{x:0.#},{y:0.#}h{w:0.##}v{h:0.#}{edge}Z");
        pen.Box(path, White, inside =>
        {
            for (int k = 0; k < folds; k += 2)
                inside.Mark(Rect(x + k * step, y - 4, step, h + 14, 0), colour);
            inside.Mark(Rect(x, y, w, 5, 0), "#ffffff", .45);
        }, 4);
    }
}
