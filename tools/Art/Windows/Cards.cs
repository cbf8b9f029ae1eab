using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Windows;

/// <summary>Frames by rarity: item slots, hero cards, plates for names and ranks.</summary>
public static class Cards
{
    /// <summary>Grey, green, blue, purple, orange.</summary>
    public static readonly string[] Rarity = ["#9fb4c8", "#56bf45", "#3f8ff5", "#a45cf0", "#ff9a2e"];

    private static readonly string[] names = ["grey", "green", "blue", "purple", "orange"];

    public static IEnumerable<Slice> All()
    {
        for (int k = 0; k < Rarity.Length; k++)
        {
            string colour = Rarity[k], name = names[k];
            yield return new($"ty_item_base_{name}", 72, 84, 30, 34, 30, 34, (w, h) => Slot(w, h, colour));
            yield return new($"ty_card{name}", 96, 128, 42, 46, 42, 60, (w, h) => Card(w, h, colour));
            yield return new($"ty_card_kuang{name}", 64, 64, 30, 30, 30, 30, (w, h) => Frame(w, h, colour));
            yield return new($"quality_{name}", 56, 46, 24, 20, 24, 20, (w, h) => Plate(w, h, colour));
        }

        yield return new("item_type8_bg", 72, 84, 30, 34, 30, 34, (w, h) => Slot(w, h, "#f58fb8"));
        yield return new("slot_empty", 72, 84, 30, 34, 30, 34, Empty);
        yield return new("slot_selected", 64, 64, 30, 30, 30, 30, (w, h) => Frame(w, h, "#fff27a"));
        yield return new("card_locked", 96, 128, 42, 46, 42, 60, (w, h) => Card(w, h, "#8d849c"));
    }

    private static string Slot(double w, double h, string colour) => new Ink().Box(
        Rect(3, 3, w - 6, h - 6, 24), Tone.Shade(colour, 1.2), pen => pen
            .Mark(Rect(3, -10, w - 6, h - 2, 22), colour)
            .Mark(Rect(12, 12, w - 24, h - 32, 16), Tone.Light(colour, 1.2))
            .Mark(Rect(12, 12, w - 24, 5, 0), Tone.Light(colour, .4))).ToString();

    /// <summary>The upper field shows the portrait, the lower band takes name and level.</summary>
    private static string Card(double w, double h, string colour) => new Ink().Box(
        Rect(3, 3, w - 6, h - 6, 30), Tone.Shade(colour, 1.3), pen => pen
            .Mark(Rect(3, -10, w - 6, h - 4, 28), colour)
            .Mark(Rect(13, 13, w - 26, h - 40, 20), Tone.Light(colour, 1.1))
            .Mark(Rect(13, h - 78, w - 26, 62, 20), Tone.Shade(colour, 1.1))
            .Mark(Rect(13, h - 78, w - 26, 22, 0), Tone.Light(colour, 1.1))).ToString();

    private static string Frame(double w, double h, string colour)
    {
        string path = Rect(7, 7, w - 14, h - 14, 22);
        return new Ink().Stroke(path, 14).Stroke(path, 7, colour).ToString();
    }

    private static string Plate(double w, double h, string colour) => new Ink().Box(
        Rect(2, 2, w - 4, h - 4, 18), colour,
        pen => pen.Mark(Rect(0, 0, w, 11, 0), Tone.Light(colour, .9)), 4).ToString();

    private static string Empty(double w, double h) =>
        new Ink().Mark(Rect(0, 0, w, h, 24), "#d9bd8c").Mark(Rect(5, 9, w - 10, h - 14, 20), "#eed7a8").ToString();
}
