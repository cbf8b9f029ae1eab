using System.Globalization;
using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;
using Kelvory.Maps;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.HomeMaps;

/// <summary>
/// Paints the ground of a base as one picture. It has no ink outlines, so that everything that stands on it stands
/// out.
/// </summary>
public sealed class GroundPainter(MapLayout map)
{
    private const double NearShallows = .5;

    private readonly MapGround ground = map.Ground;
    private readonly Era era = Town.EraOf(map.Era);
    private readonly Spot corner = Spot.Parse(map.Ground.At);
    private readonly Ink pen = new();
    private int clips;

    /// <summary>The picture in its own pixels, ready for <see cref="Png"/>.</summary>
    public string Paint()
    {
        var size = Spot.Parse(ground.Size);
        string land = string.Concat(ground.Shores.Select(s => Closed(Spot.ParseAll(s))));
        string[] beaches = [.. ground.Beaches.Select(b => Closed(Spot.ParseAll(b)))];
        Water(land, beaches);
        Land(land);
        Clipped(land, () =>
        {
            Grass(size);
            foreach (string hill in ground.Hills)
                Hill(hill);
            foreach (string field in ground.Fields)
                Field(field);
        });
        foreach (string beach in beaches)
            Beach(beach);
        Clipped(land + string.Concat(beaches), () =>
        {
            foreach (string river in ground.Water)
                Banks(river);
        });
        foreach (string river in ground.Water)
            River(river);
        Roads();
        return Png.Svg(0, 0, size.X * Unit, size.Y * Unit, pen.ToString(), ground.Sea);
    }

    private double Unit => ground.PixelsPerUnit;

    private double[] Pixels(IEnumerable<Spot> spots) =>
        [.. spots.SelectMany(s => new[] { (s.X - corner.X) * Unit, (corner.Y - s.Y) * Unit })];

    private string Closed(Spot[] spots) => Blob(1, Pixels(spots));

    private static (double Width, Spot[] Line) Wide(string text)
    {
        int colon = text.IndexOf(':');
        return (double.Parse(text[..colon], CultureInfo.InvariantCulture), Spot.ParseAll(text[(colon + 1)..]));
    }

    private void Clipped(string path, Action draw)
    {
        string id = $"land{++clips}";
        pen.Raw($"<clipPath id='{id}'><path d='{path}'/></clipPath><g clip-path='url(#{id})'>");
        draw();
        pen.Raw("</g>");
    }

    /// <summary>Shallow water in two steps and a line of foam around everything that is dry.</summary>
    private void Water(string land, string[] beaches)
    {
        string all = land + string.Concat(beaches);
        foreach (var (width, tone) in new[] { (3.4, .22), (1.9, NearShallows), (.62, 1.0) })
            pen.Stroke(all, width * Unit, Shallow(tone));
    }

    private string Shallow(double tone) => Tone.Mix(ground.Sea, "#f4ffff", tone * .8);

    /// <summary>The island rises above the sea: a band of earth shows along its lower shores.</summary>
    private void Land(string land)
    {
        pen.Group(FormattableString.Invariant($"translate(0 {Unit * .42})"), pen => pen.Mark(land, "#a8694a"));
        pen.Group(FormattableString.Invariant($"translate(0 {Unit * .24})"), pen => pen.Mark(land, "#c98a5e"));
        pen.Mark(land, Tone.Light(era.Ground, .5));
        pen.Group(FormattableString.Invariant($"translate(0 {-Unit * .1})"), pen => pen.Mark(land, era.Ground));
    }

    private void Beach(string beach) => pen.Mark(beach, "#e8c98c")
        .Group(FormattableString.Invariant($"translate(0 {-Unit * .12})"), pen => pen.Mark(beach, "#f7e2ad"));

    private void Grass(Spot size)
    {
        var random = new Random(map.Era * 7);
        string light = Tone.Light(era.Ground, .2), dark = Tone.Shade(era.Ground, .16),
            blade = Tone.Shade(era.Ground, 1);
        for (int k = 0; k < size.X * size.Y * .34; k++)
        {
            double x = random.NextDouble() * size.X * Unit, y = random.NextDouble() * size.Y * Unit;
            double r = Unit * (.3 + random.NextDouble() * .8);
            pen.Mark(Oval(x, y, r, r * .45) + Oval(x + r * .7, y + r * .3, r * .6, r * .27), k % 3 == 0 ? dark : light);
        }

        string[] petals = ["#fff6dc", "#ffd24a", "#f8a5c2"];
        for (int k = 0; k < size.X * size.Y * .62; k++)
        {
            double x = Math.Round(random.NextDouble() * size.X * Unit),
                y = Math.Round(random.NextDouble() * size.Y * Unit);
            pen.Stroke($"M{x - 6},{y - 6}L{x - 2},{y}L{x},{y - 9}L{x + 3},{y}L{x + 7},{y - 6}", 3, blade);
            if (k % 4 == 0)
                pen.Mark(Oval(x + 15, y - 3, 4, 3.5), petals[k / 4 % 3]).Mark(Oval(x + 15, y - 3, 1.6, 1.5), "#f08a3a");
        }
    }

    /// <summary>Rising ground in three steps.</summary>
    private void Hill(string text)
    {
        var spots = Spot.ParseAll(text);
        var middle = new Spot(spots.Average(s => s.X), spots.Average(s => s.Y));
        for (int step = 0; step < 3; step++)
        {
            double shrink = 1 - step * .26, rise = step * .75;
            Spot[] ring =
                [.. spots.Select(s => middle + new Spot((s.X - middle.X) * shrink, (s.Y - middle.Y) * shrink + rise))];
            pen.Mark(Closed([.. ring.Select(s => s + new Spot(0, -.42))]), Tone.Shade(era.Ground, 1))
                .Mark(Closed(ring), Tone.Light(era.Ground, .22 * step));
        }
    }

    /// <summary>"colour: corners": a ploughed field in rows.</summary>
    private void Field(string text)
    {
        int colon = text.IndexOf(':');
        string crop = era.Colour(text[..colon]);
        var p = Spot.ParseAll(text[(colon + 1)..]);
        pen.Mark(Poly(14, Pixels(p)), "#a9754e");
        int rows = (int)Math.Round(Math.Abs(p[1].X - p[0].X) / .42);
        for (int k = 0; k < rows; k++)
        {
            double t = (k + .5) / rows;
            Spot a = p[0] * (1 - t) + p[1] * t, b = p[3] * (1 - t) + p[2] * t;
            string row = Curve(0, Pixels([a * .95 + b * .05, a * .05 + b * .95]));
            pen.Stroke(row, Unit * .24, Tone.Shade(crop, .8)).Stroke(row, Unit * .13, crop);
        }
    }

    private void Banks(string river)
    {
        var (width, line) = Wide(river);
        string path = Curve(1, Pixels(line));
        pen.Stroke(path, (width + .5) * Unit, Tone.Shade(era.Ground, .8))
            .Stroke(path, (width + .18) * Unit, era.Modern ? era.Base : "#c98a5e");
    }

    /// <summary>It runs from shore to shore and has the colour of the shallows, so its mouths have no edge.</summary>
    private void River(string text)
    {
        var (width, line) = Wide(text);
        pen.Stroke(Curve(1, Pixels(line)), width * Unit, Shallow(NearShallows));
        string channel = Curve(1, Pixels(line[1..^1]));
        for (int step = 1; step <= 4; step++)
            pen.Stroke(channel, width * (1 - step * .18) * Unit, Shallow(NearShallows - step * .1));
        foreach (var (a, b) in line.Zip(line.Skip(1)))
        {
            var middle = (a + b) * .5;
            string ripple = Curve(1, Pixels([middle + new Spot(-.3, .06), middle, middle + new Spot(.3, -.08)]));
            pen.Stroke(ripple, 5, "#e6fbff");
        }
    }

    /// <summary>All edges first, then all surfaces, so that crossings have no seams.</summary>
    private void Roads()
    {
        var roads = ground.Roads.Select(Wide).Select(r => (r.Width, Path: Curve(.8, Pixels(r.Line)), r.Line)).ToList();
        (double Wider, string Colour)[] layers =
            [(.3, Tone.Shade(era.Ground, .75)), (.08, Tone.Shade(era.Path, .9)), (-.1, era.Path)];
        foreach (var (wider, colour) in layers)
        {
            foreach (var road in roads)
                pen.Stroke(road.Path, (road.Width + wider) * Unit, colour);
            foreach (var (radius, at) in ground.Plazas.Select(Wide))
                pen.Mark(Disc(at[0], radius + wider / 2), colour);
        }

        foreach (var (radius, at) in ground.Plazas.Select(Wide))
            Rings(at[0], radius);
        var random = new Random(3);
        foreach (var road in roads)
            Surface(road.Width, road.Path, road.Line, random);
    }

    private string Disc(Spot at, double radius)
    {
        double[] p = Pixels([at]);
        return Oval(p[0], p[1], radius * Unit, radius * Unit / 2);
    }

    /// <summary>Paving stones of a square lie in circles.</summary>
    private void Rings(Spot at, double radius)
    {
        string joint = Tone.Shade(era.Path, .55);
        for (double r = .45; r < radius; r += .45)
        {
            pen.Stroke(Disc(at, r), 3, joint);
            int stones = (int)(r * 14);
            for (int k = 0; k < stones; k++)
            {
                double turn = (k + r) * Math.Tau / stones;
                Spot out1 = new(Math.Cos(turn), Math.Sin(turn) / 2);
                pen.Stroke(Curve(0, Pixels([at + out1 * r, at + out1 * Math.Min(radius - .08, r + .45)])), 3, joint);
            }
        }
    }

    /// <summary>Pebbles on a dirt road, cobbles in town, a dashed line on asphalt.</summary>
    private void Surface(double width, string path, Spot[] line, Random random)
    {
        if (era.Modern)
        {
            pen.Raw($"<path d='{path}' fill='none' stroke='#fffdf2' stroke-width='5' stroke-dasharray='26 24'/>");
            return;
        }

        double spacing = era.Stone ? .5 : .2;
        foreach (var (a, b) in line.Zip(line.Skip(1)))
        {
            double length = Math.Sqrt(Math.Pow(b.X - a.X, 2) + Math.Pow(b.Y - a.Y, 2));
            for (double at = 0; at < length; at += spacing)
            {
                double side = (random.NextDouble() - .5) * (width - .45), t = at / length;
                var spot = Pixels([a * (1 - t) + b * t + new Spot(-side * .45, side * .9)]);
                double r = era.Stone ? 3 + random.NextDouble() * 4 : 7 + random.NextDouble() * 3;
                string tone = random.Next(3) == 0
                    ? Tone.Light(era.Path, .8) : Tone.Shade(era.Path, era.Stone ? .7 : .4);
                pen.Mark(era.Stone ? Oval(spot[0], spot[1], r, r * .6) : Rect(spot[0], spot[1], r * 1.6, r, 4), tone);
            }
        }
    }
}
