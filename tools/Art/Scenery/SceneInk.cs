using Kelvory.Art.Drawing;
using static System.FormattableString;

namespace Kelvory.Art.Scenery;

/// <summary>What all scenes draw with.</summary>
internal static class SceneInk
{
    /// <summary>A drawing on its foot; mirrored, it looks to the left.</summary>
    public static Ink Put(
        this Ink pen, string drawing, double x, double y, double scale = 1, bool left = false, double turn = 0) =>
        pen.Group(
            Invariant($"translate({x:0.#} {y:0.#}) rotate({turn}) scale({(left ? -scale : scale)} {scale})"),
            g => g.Raw(drawing));

    /// <summary>A sky as wide as the picture, down to the horizon.</summary>
    public static Ink Sky(this Ink pen, string top, string low, double w, double h)
    {
        string id = $"sky{top[1..]}{low[1..]}";
        return pen.Raw($"<defs><linearGradient id='{id}' x1='0' y1='0' x2='0' y2='1'>")
            .Raw($"<stop offset='0' stop-color='{top}'/><stop offset='1' stop-color='{low}'/></linearGradient></defs>")
            .Raw(Invariant($"<rect width='{w}' height='{h}' fill='url(#{id})'/>"));
    }

    /// <summary>Three blades of grass.</summary>
    public static Ink Tuft(this Ink pen, double x, double y, string colour) =>
        pen.Stroke($"M{x - 9},{y - 9}L{x - 3},{y}L{x},{y - 13}L{x + 4},{y}L{x + 10},{y - 9}", 4, colour);
}
