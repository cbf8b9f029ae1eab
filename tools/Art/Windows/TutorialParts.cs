using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Windows;

/// <summary>What the tutorial's overlay and the hints need.</summary>
public static class TutorialParts
{
    private const int HandSize = 160;

    public static IEnumerable<Slice> All() =>
    [
        WindowSkin.Even("guide_hole", 128, 60, Hole),
        WindowSkin.Whole("hand_up", HandSize, HandSize, () => Hand(1)),
        WindowSkin.Whole("hand_down", HandSize, HandSize, () => Hand(-1)),
    ];

    /// <summary>A white glove with a red cuff. The fingertip is at the edge, 22 left of the middle.</summary>
    /// <param name="direction">1 points up, -1 down. The light comes from above in both.</param>
    private static string Hand(int direction)
    {
        const string glove = """
            M-36,-62C-36,-81 -8,-81 -8,-62V-26C-4,-38 14,-36 16,-21C22,-31 38,-28 39,-13C46,-21 61,-17 61,-2V18
            C61,36 52,44 46,56H-22C-30,42 -48,30 -60,8C-68,-8 -50,-18 -42,-6L-36,4Z
            """;
        string hand = new Ink { Line = 6, ShadeRim = (6, 7 * direction), LightRim = (5, 5 * direction) }
            .Shape(glove, "#fffaf0").Stroke("M-8,-26V-6M16,-21V-3M39,-13V1M-36,4V14", 4.5)
            .Shape(Rect(-30, 50, 84, 26, 10), Palette.Red).Shape(Oval(36, 63, 6, 6), Palette.Gold, 3.5).ToString();
        return $"<g transform='translate({HandSize / 2} {HandSize / 2}) scale(1 {direction})'>{hand}</g>";
    }

    /// <summary>A bright ring, over the edge of the hole in the dimmed screen.</summary>
    private static string Hole(double w, double h)
    {
        string ring = Rect(8, 8, w - 16, h - 16, 48);
        return new Ink().Stroke(ring, 11, "#ffc62e").Stroke(ring, 4, "#fff3b0").ToString();
    }
}
