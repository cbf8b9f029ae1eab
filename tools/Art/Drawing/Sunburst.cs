using static System.FormattableString;

namespace Kelvory.Art.Drawing;

/// <summary>Rays of light around a glow. They fade towards their tips and their edges.</summary>
public static class Sunburst
{
    private const int Count = 12;

    /// <summary>A ray is this many faint wedges, each narrower than the last.</summary>
    private const int Layers = 7;

    public static Ink Rays(this Ink pen, double x, double y, double radius, string colour)
    {
        string id = Invariant($"rays{colour[1..]}_{x:0}_{y:0}_{radius:0}");
        pen.Raw(Invariant($"<radialGradient id='{id}' gradientUnits='userSpaceOnUse' cx='{x}' cy='{y}' r='{radius}'>"));
        foreach (var (offset, opacity) in new[] { (0, 1), (.4, .8), (.75, .28), (1, 0) })
            pen.Raw(Invariant($"<stop offset='{offset}' stop-color='{colour}' stop-opacity='{opacity}'/>"));
        pen.Raw("</radialGradient>").Mark(Ink.Oval(x, y, radius, radius), $"url(#{id})", .22);

        (double, double) Tip(double ray) =>
            (x + Math.Cos(ray * Math.Tau / Count) * radius, y + Math.Sin(ray * Math.Tau / Count) * radius);
        for (int layer = 1; layer <= Layers; layer++)
        {
            double half = .08 + .26 * layer / Layers;
            var wedges = Enumerable.Range(0, Count).Select(k => Ink.Lines((x, y), Tip(k - half), Tip(k + half)) + "Z");
            pen.Mark(string.Concat(wedges), $"url(#{id})", .16);
        }

        return pen;
    }
}
