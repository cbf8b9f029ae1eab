using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Kelvory.Art.Drawing;

/// <summary>
/// Builds SVG text. Every closed shape gets the same treatment: flat colour, a light rim towards the light, a shade rim
/// away from it, a dark outline.
/// </summary>
public sealed partial class Ink
{
    private const string Round = "stroke-linecap='round' stroke-linejoin='round'";
    private const string Everywhere = "M-3000-3000H3000V3000H-3000Z";
    private readonly StringBuilder svg = new();

    /// <summary>Outline width in drawing units.</summary>
    public double Line { get; set; } = 5;

    /// <summary>Width of the shade rim.</summary>
    public (double X, double Y) ShadeRim { get; set; } = (4, 6);

    /// <summary>Width of the light rim.</summary>
    public (double X, double Y) LightRim { get; set; } = (5, 5);

    public Ink Raw(string text)
    {
        svg.Append(text).Append('\n');
        return this;
    }

    /// <summary>A filled shape; <paramref name="rim"/> scales both of its rims.</summary>
    public Ink Shape(
        string path, string fill, double? line = null, bool shade = true, bool light = true, double rim = 1)
    {
        double width = line ?? Line;
        OpenClip(path);
        svg.Append($"<path d='{path}' fill='{(light ? Tone.Light(fill) : fill)}'/>");
        if (light)
        {
            svg.Append($"<path d='{path}' fill='{fill}'")
                .Append($" transform='translate({Point(LightRim.X * rim, LightRim.Y * rim)})'/>");
        }

        if (shade)
        {
            svg.Append($"<path d='{Everywhere}{path}' fill-rule='evenodd' fill='{Tone.Shade(fill)}'")
                .Append($" transform='translate({Point(-ShadeRim.X * rim, -ShadeRim.Y * rim)})'/>");
        }

        Raw("</g>");
        return width > 0 ? Raw(Outline(path, width)) : this;
    }

    /// <summary>A filled shape with an outline but without rims, for what is small or lies flat.</summary>
    public Ink Flat(string path, string fill, double? line = null)
    {
        double width = line ?? Line;
        string outline = width > 0
            ? $" stroke='{Tone.Line}' stroke-width='{Number(width)}' stroke-linejoin='round'" : "";
        return Raw($"<path d='{path}' fill='{fill}'{outline}/>");
    }

    /// <summary>A filled shape whose inner marks cannot cross its outline.</summary>
    public Ink Box(string path, string fill, Action<Ink> inside, double? line = null)
    {
        OpenClip(path);
        svg.Append($"<path d='{path}' fill='{fill}'/>");
        inside(this);
        Raw("</g>");
        return (line ?? Line) > 0 ? Stroke(path, line ?? Line) : this;
    }

    /// <summary>A flat mark without outline (spots, folds, blush, highlights).</summary>
    public Ink Mark(string path, string fill, double opacity = 1) =>
        Raw($"<path d='{path}' fill='{fill}'{(opacity < 1 ? $" opacity='{Number(opacity, 2)}'" : "")}/>");

    /// <summary>A drawn line (seams, brows, mouths, strings).</summary>
    public Ink Stroke(string path, double width = 3, string colour = Tone.Line) =>
        Raw($"<path d='{path}' fill='none' stroke='{colour}' stroke-width='{Number(width)}' {Round}/>");

    public Ink Group(string transform, Action<Ink> draw)
    {
        svg.Append($"<g transform='{transform}'>");
        draw(this);
        return Raw("</g>");
    }

    /// <summary>What only the front shows (badges, buckles): <see cref="SeenFromBehind"/> leaves it out.</summary>
    public Ink Front(Action<Ink> draw)
    {
        svg.Append("<!--front-->");
        draw(this);
        return Raw("<!--/front-->");
    }

    public static string SeenFromBehind(string drawing) => FrontOnly().Replace(drawing, "");

    public override string ToString() => svg.ToString();

    public static string Oval(double cx, double cy, double rx, double ry)
    {
        string arc = $"A{Point(rx, ry)} 0 1 1 ";
        return $"M{Point(cx - rx, cy)}{arc}{Point(cx + rx, cy)}{arc}{Point(cx - rx, cy)}Z";
    }

    public static string Rect(double x, double y, double w, double h, double r = 4)
    {
        r = Math.Min(r, Math.Min(w, h) / 2);
        double right = x + w, bottom = y + h;
        return $"M{Point(x + r, y)}H{Number(right - r)}Q{Point(right, y)} {Point(right, y + r)}" +
            $"V{Number(bottom - r)}Q{Point(right, bottom)} {Point(right - r, bottom)}" +
            $"H{Number(x + r)}Q{Point(x, bottom)} {Point(x, bottom - r)}" +
            $"V{Number(y + r)}Q{Point(x, y)} {Point(x + r, y)}Z";
    }

    /// <summary>Straight lines from point to point.</summary>
    public static string Lines(params (double X, double Y)[] points) =>
        "M" + string.Join('L', points.Select(p => Point(p.X, p.Y)));

    /// <summary>Polygon with rounded corners.</summary>
    public static string Poly(double r, params double[] p)
    {
        int n = p.Length / 2;
        var path = new StringBuilder();
        for (int i = 0; i < n; i++)
        {
            double x = p[2 * i], y = p[2 * i + 1];
            (double x, double y) Towards(int corner)
            {
                double dx = p[2 * corner] - x, dy = p[2 * corner + 1] - y;
                double length = Math.Max(.01, Math.Sqrt(dx * dx + dy * dy));
                double cut = Math.Min(r, length / 2) / length;
                return (x + dx * cut, y + dy * cut);
            }

            var from = Towards((i + n - 1) % n);
            var to = Towards((i + 1) % n);
            path.Append(i == 0 ? 'M' : 'L')
                .Append($"{Point(from.x, from.y)}Q{Point(x, y)} {Point(to.x, to.y)}");
        }

        return path.Append('Z').ToString();
    }

    /// <summary>A star with rounded tips; inner is the depth of its notches.</summary>
    public static string Star(double x, double y, double r, int tips = 5, double inner = .5)
    {
        var p = new double[tips * 4];
        for (int i = 0; i < tips * 2; i++)
        {
            double angle = -Math.PI / 2 + i * Math.PI / tips, reach = i % 2 == 0 ? r : r * inner;
            p[2 * i] = x + reach * Math.Cos(angle);
            p[2 * i + 1] = y + reach * Math.Sin(angle);
        }

        return Poly(1.5, p);
    }

    /// <summary>Closed smooth curve through the points; t is the roundness.</summary>
    public static string Blob(double t, params double[] p) => Smooth(p, t, closed: true);

    public static string Curve(double t, params double[] p) => Smooth(p, t, closed: false);

    private static string Smooth(double[] p, double t, bool closed)
    {
        int n = p.Length / 2;
        double k = t / 6;
        (double x, double y) At(int i)
        {
            int j = closed ? (i + n) % n : Math.Clamp(i, 0, n - 1);
            return (p[2 * j], p[2 * j + 1]);
        }

        var path = new StringBuilder($"M{Point(p[0], p[1])}");
        for (int i = 0; i < (closed ? n : n - 1); i++)
        {
            var (before, from, to, after) = (At(i - 1), At(i), At(i + 1), At(i + 2));
            path.Append($"C{Point(from.x + (to.x - before.x) * k, from.y + (to.y - before.y) * k)} ")
                .Append($"{Point(to.x - (after.x - from.x) * k, to.y - (after.y - from.y) * k)} {Point(to.x, to.y)}");
        }

        return closed ? path.Append('Z').ToString() : path.ToString();
    }

    /// <summary>"x,y" as paths and transforms spell it.</summary>
    private static string Point(double x, double y) => $"{Number(x)},{Number(y)}";

    private static string Number(double value, int digits = 1) =>
        Math.Round(value, digits).ToString(CultureInfo.InvariantCulture);

    private static string Outline(string path, double width) =>
        $"<path d='{path}' fill='none' stroke='{Tone.Line}' stroke-width='{Number(width)}' stroke-linejoin='round'/>";

    /// <summary>The name of a clip comes from its path, so equal drawings have equal text.</summary>
    private void OpenClip(string path)
    {
        ulong hash = 14695981039346656037;
        foreach (char ch in path)
            hash = (hash ^ ch) * 1099511628211;
        svg.Append($"<clipPath id='k{hash:x}'><path d='{path}'/></clipPath><g clip-path='url(#k{hash:x})'>");
    }

    [GeneratedRegex("<!--front-->.*?<!--/front-->", RegexOptions.Singleline)]
    private static partial Regex FrontOnly();
}
