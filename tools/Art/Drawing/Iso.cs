using Corner = (double X, double Y, double Z);

namespace Kelvory.Art.Drawing;

/// <summary>
/// Solids seen from above at 2:1: x runs right-down, y left-down, z up. Faces towards y are lit, faces towards x lie
/// in shade. Nothing is sorted: draw what stands further back (smaller x + y) first.
/// </summary>
/// <param name="centreX">The point of the ground that becomes 0,0 of the picture: the middle of the footprint.</param>
/// <param name="centreY">See <paramref name="centreX"/>.</param>
public sealed class Iso(double centreX = 0, double centreY = 0)
{
    private const double Wide = 1.41421; // a circle on the ground is an ellipse that much wider than its radius
    private static int faces;

    public Ink Pen { get; } = new() { Line = 4.5 };

    /// <summary>Where a point of the ground plan lies on the screen, before any centring.</summary>
    public static (double X, double Y) Project(double x, double y, double z = 0) => (x - y, (x + y) / 2 - z);

    /// <summary>Where a point lies in this picture.</summary>
    public (double X, double Y) At(double x, double y, double z = 0) => Project(x - centreX, y - centreY, z);

    public string Path(double rounding, params Corner[] corners) =>
        Ink.Poly(rounding, corners.Select(c => At(c.X, c.Y, c.Z)).SelectMany(p => new[] { p.X, p.Y }).ToArray());

    /// <summary>A flat face, skipped when it looks away.</summary>
    /// <param name="tone">1 top, 0 lit side, -1 side in shade.</param>
    /// <param name="frame">Origin, one unit to the right and one unit down of the space that paint draws in.</param>
    public Iso Face(
        string colour, int tone, double rounding, Action<Ink>? paint, Corner[]? frame, params Corner[] corners)
    {
        if (!FacesViewer(corners))
            return this;
        string path = Path(rounding, corners);
        string flat = tone > 0 ? Tone.Light(colour, .55) : tone < 0 ? Tone.Shade(colour, .85) : colour;
        Pen.Flat(path, flat, 0);
        if (paint != null && frame != null)
        {
            string clip = $"f{Interlocked.Increment(ref faces):x}";
            Pen.Raw($"<clipPath id='{clip}'><path d='{path}'/></clipPath><g clip-path='url(#{clip})'>");
            Pen.Group(Matrix(frame), paint).Raw("</g>");
        }

        Pen.Stroke(path, Pen.Line);
        return this;
    }

    /// <summary>
    /// A block. The actions paint its faces: 0,0 is a face's top left corner, x runs right, y down, in ground units.
    /// </summary>
    public Iso Box(
        double x, double y, double z, double w, double d, double h, string colour,
        Action<Ink>? left = null, Action<Ink>? right = null, Action<Ink>? top = null,
        double rounding = 3, string? topColour = null)
    {
        double X = x + w, Y = y + d, Z = z + h;
        Face(topColour ?? colour, 1, rounding, top, [(x, y, Z), (x + 1, y, Z), (x, y + 1, Z)],
            (x, y, Z), (X, y, Z), (X, Y, Z), (x, Y, Z));
        Face(colour, 0, rounding, left, [(x, Y, Z), (x + 1, Y, Z), (x, Y, Z - 1)],
            (x, Y, Z), (X, Y, Z), (X, Y, z), (x, Y, z));
        return Face(colour, -1, rounding, right, [(X, Y, Z), (X, Y - 1, Z), (X, Y, Z - 1)],
            (X, Y, Z), (X, y, Z), (X, y, z), (X, Y, z));
    }

    /// <summary>Free drawing on an upright plane that faces left-down, for signs, awnings and inner walls.</summary>
    public Iso OnLeft(double x, double y, double z, Action<Ink> draw) => Placed(x, y, z, "matrix(1 .5 0 1 ", draw);

    /// <summary>The same on a plane that faces right-down.</summary>
    public Iso OnRight(double x, double y, double z, Action<Ink> draw) => Placed(x, y, z, "matrix(1 -.5 0 1 ", draw);

    /// <summary>Flat drawing on the ground.</summary>
    public Iso OnGround(double x, double y, double z, Action<Ink> draw) => Placed(x, y, z, "matrix(1 .5 -1 .5 ", draw);

    /// <summary>Something that always faces the viewer: a figure, a flag, a bush.</summary>
    public Iso Stand(double x, double y, double z, Action<Ink> draw, double scale = 1) =>
        Placed(x, y, z, FormattableString.Invariant($"matrix({scale} 0 0 {scale} "), draw);

    public Iso Stand(double x, double y, double z, string drawing, double scale = 1) =>
        Stand(x, y, z, pen => pen.Raw(drawing), scale);

    /// <summary>Soft shadow on the ground under a rectangle.</summary>
    public Iso Shadow(double x, double y, double w, double d, double rounding = 14)
    {
        Pen.Raw("<g opacity='.25'>").Mark(Slab(x, y, 0, w, d, rounding), "#2a1a3a").Raw("</g>");
        return this;
    }

    /// <summary>A slab that lies on the ground, lit along its back edges.</summary>
    public Iso Plate(double x, double y, double w, double d, string colour, double thick = 7, double rounding = 16)
    {
        Pen.Flat(Slab(x, y, -thick, w, d, rounding), Tone.Shade(colour, 1.5));
        return Rimmed((0, 0), (0, 5), () => Pen.Shape(Slab(x, y, 0, w, d, rounding), colour, shade: false));
    }

    /// <summary>
    /// Gable roof over a rectangle with its ridge along x. Slopes are painted in slope space: x along the eave, y
    /// down.
    /// </summary>
    public Iso Gable(
        double x, double y, double z, double w, double d, double h, string colour,
        double overhang = 8, double thick = 8, Action<Ink>? paint = null,
        string? gable = null, Action<Ink>? onGable = null, string? edge = null)
    {
        double X = x + w + overhang, x0 = x - overhang, Y = y + d + overhang, y0 = y - overhang;
        double middle = y + d / 2, Z = z + h, eave = z - h / (d / 2) * overhang;
        double run = Y - middle, fall = Z - eave, slope = Math.Sqrt(run * run + fall * fall);
        string trim = edge ?? Tone.Shade(colour);
        if (gable != null)
        {
            Face(gable, -1, 2, onGable, [(x + w, middle, Z), (x + w, middle - 1, Z), (x + w, middle, Z - 1)],
                (x + w, y + d, z), (x + w, middle, Z), (x + w, y, z));
        }

        Face(colour, -1, 3, paint,
            [(x0, middle, Z), (x0 + 1, middle, Z), (x0, middle - run / slope, Z - fall / slope)],
            (X, middle, Z), (x0, middle, Z), (x0, y0, eave), (X, y0, eave));
        Face(colour, 0, 3, paint,
            [(x0, middle, Z), (x0 + 1, middle, Z), (x0, middle + run / slope, Z - fall / slope)],
            (x0, middle, Z), (X, middle, Z), (X, Y, eave), (x0, Y, eave));
        Face(trim, 0, 2, null, null, (x0, Y, eave), (X, Y, eave), (X, Y, eave - thick), (x0, Y, eave - thick));
        Pen.Flat(
            Path(2, (X, Y, eave), (X, middle, Z), (X, y0, eave),
                (X, y0, eave - thick), (X, middle, Z - thick * 1.3), (X, Y, eave - thick)),
            Tone.Light(trim, .4));
        return this;
    }

    /// <summary>Four-sided roof with a point.</summary>
    public Iso Spire(
        double x, double y, double z, double w, double d, double h, string colour,
        double overhang = 7, Action<Ink>? paint = null)
    {
        double X = x + w + overhang, Y = y + d + overhang, x0 = x - overhang, y0 = y - overhang;
        double mx = x + w / 2, my = y + d / 2, Z = z + h;
        double left = Math.Sqrt((Y - my) * (Y - my) + h * h), right = Math.Sqrt((X - mx) * (X - mx) + h * h);
        Face(colour, 0, 3, paint, [(x0, my, Z), (x0 + 1, my, Z), (x0, my + (Y - my) / left, Z - h / left)],
            (mx, my, Z), (X, Y, z), (x0, Y, z));
        return Face(colour, -1, 3, paint, [(mx, Y, Z), (mx, Y - 1, Z), (mx + (X - mx) / right, Y, Z - h / right)],
            (mx, my, Z), (X, y0, z), (X, Y, z));
    }

    /// <summary>A drum; its lid shows unless it narrows to a point.</summary>
    public Iso Round(
        double x, double y, double z, double radius, double h, string colour, double? topRadius = null,
        string? lid = null)
    {
        double top = topRadius ?? radius;
        Rimmed((radius * .55, 1), (Math.Min(7, radius * .3), 0),
            () => Pen.Shape(Drum(x, y, z, z + h, radius, top), colour));
        if (top <= 1)
            return this;
        var (cx, cy) = At(x, y, z + h);
        Pen.Flat(Ink.Oval(cx, cy, top * Wide, top * Wide / 2), Tone.Light(lid ?? colour, .55));
        return this;
    }

    /// <summary>A round roof, straight or thatched.</summary>
    public Iso Cone(double x, double y, double z, double radius, double h, string colour, bool thatch = false)
    {
        var (cx, cy) = At(x, y, z);
        double r = radius * Wide;
        string path = FormattableString.Invariant(
            $"M{cx:0.#},{cy - h:0.#}Q{cx - r * .32:0.#},{cy - h * .45:0.#} {cx - r:0.#},{cy:0.#}") +
            FormattableString.Invariant($"A{r:0.#},{r / 2:0.#} 0 0 0 {cx + r:0.#},{cy:0.#}") +
            FormattableString.Invariant($"Q{cx + r * .32:0.#},{cy - h * .45:0.#} {cx:0.#},{cy - h:0.#}Z");
        Rimmed((radius * .5, 3), (7, 4), () => Pen.Shape(path, colour));
        for (int k = -2; thatch && k <= 2; k++)
        {
            Pen.Stroke(
                Ink.Curve(0, cx + k * r * .34, cy + r * .28 - Math.Abs(k) * r * .05, cx + k * r * .24, cy - h * .18),
                3.5, Tone.Shade(colour, 1.6));
        }

        return this;
    }

    private Iso Placed(double x, double y, double z, string matrix, Action<Ink> draw)
    {
        var (px, py) = At(x, y, z);
        Pen.Group(FormattableString.Invariant($"{matrix}{px:0.##} {py:0.##})"), draw);
        return this;
    }

    private Iso Rimmed((double, double) shade, (double, double) light, Action draw)
    {
        var before = (Pen.ShadeRim, Pen.LightRim);
        (Pen.ShadeRim, Pen.LightRim) = (shade, light);
        draw();
        (Pen.ShadeRim, Pen.LightRim) = before;
        return this;
    }

    private string Slab(double x, double y, double z, double w, double d, double rounding) =>
        Path(rounding, (x, y, z), (x + w, y, z), (x + w, y + d, z), (x, y + d, z));

    private string Drum(double x, double y, double z0, double z1, double r0, double r1)
    {
        var (ax, ay) = At(x, y, z0);
        var (bx, by) = At(x, y, z1);
        double low = r0 * Wide, top = Math.Max(.1, r1 * Wide);
        return FormattableString.Invariant($"M{bx - top:0.#},{by:0.#}L{ax - low:0.#},{ay:0.#}") +
            FormattableString.Invariant($"A{low:0.#},{low / 2:0.#} 0 0 0 {ax + low:0.#},{ay:0.#}") +
            FormattableString.Invariant($"L{bx + top:0.#},{by:0.#}") +
            FormattableString.Invariant($"A{top:0.#},{top / 2:0.#} 0 0 1 {bx - top:0.#},{by:0.#}Z");
    }

    private string Matrix(Corner[] frame)
    {
        var (ox, oy) = At(frame[0].X, frame[0].Y, frame[0].Z);
        var (rx, ry) = At(frame[1].X, frame[1].Y, frame[1].Z);
        var (dx, dy) = At(frame[2].X, frame[2].Y, frame[2].Z);
        return FormattableString.Invariant(
            $"matrix({rx - ox:0.####} {ry - oy:0.####} {dx - ox:0.####} {dy - oy:0.####} {ox:0.#} {oy:0.#})");
    }

    private bool FacesViewer(Corner[] corners)
    {
        double area = 0;
        for (int i = 0; i < corners.Length; i++)
        {
            var (ax, ay) = At(corners[i].X, corners[i].Y, corners[i].Z);
            var next = corners[(i + 1) % corners.Length];
            var (bx, by) = At(next.X, next.Y, next.Z);
            area += ax * by - bx * ay;
        }

        return area > 0;
    }
}
