using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Windows;

/// <summary>What only the tutorial's overlay needs.</summary>
public static class TutorialParts
{
    public static IEnumerable<Slice> All() => [WindowSkin.Even("guide_hole", 128, 60, Hole)];

    /// <summary>A bright ring. Its corners have the shade in which the overlay dims the rest of the screen.</summary>
    private static string Hole(double w, double h)
    {
        string ring = Rect(8, 8, w - 16, h - 16, 48);
        string corners = Rect(0, 0, w, h, 0) + ring;
        return new Ink()
            .Raw($"<path d=\"{corners}\" fill=\"#2a1a3a\" fill-opacity=\".55\" fill-rule=\"evenodd\"/>")
            .Stroke(ring, 11, "#ffc62e").Stroke(ring, 4, "#fff3b0").ToString();
    }
}
