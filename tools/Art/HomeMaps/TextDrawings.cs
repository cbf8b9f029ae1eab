using System.Globalization;
using System.Text.RegularExpressions;
using Kelvory.Art.Buildings;
using Kelvory.Art.Drawing;

namespace Kelvory.Art.HomeMaps;

/// <summary>Small drawings kept as text ("things.txt", "drawn.txt"); the header of those files explains how.</summary>
/// <param name="line">Width of the outline.</param>
/// <param name="files">The text files. A drawing may use those of any of them.</param>
public sealed partial class TextDrawings(double line, params string[] files)
{
    private sealed record Cut(string Kind, string Colour, double Width, string Path);

    private sealed record Drawing(double Shadow, List<Cut> Cuts);

    private readonly Dictionary<string, Drawing> drawings = Read(files);

    public IEnumerable<string> Names => drawings.Keys;

    /// <param name="tint">What the colour "tint" stands for.</param>
    /// <param name="it">The drawing that "use it" stands for.</param>
    public string Draw(string name, Era era, string tint = "", string it = "")
    {
        var drawing = drawings[name];
        var pen = new Ink { Line = line };
        if (drawing.Shadow > 0)
        {
            string shadow = Ink.Oval(3, 0, drawing.Shadow, drawing.Shadow * .42);
            pen.Raw("<g opacity='.25'>").Mark(shadow, "#2a1a3a").Raw("</g>");
        }

        foreach (var cut in drawing.Cuts)
        {
            if (cut.Kind == "use")
                pen.Group(cut.Path, g => g.Raw(Draw(cut.Colour == "it" ? it : cut.Colour, era, tint, it)));
            else
                Add(pen, cut, Colour(cut.Colour, era, tint));
        }

        return pen.ToString();
    }

    private void Add(Ink pen, Cut cut, string colour)
    {
        double thin = line - 1;
        switch (cut.Kind)
        {
            case "shape": pen.Shape(cut.Path, colour); break;
            case "thin": pen.Shape(cut.Path, colour, thin); break;
            case "flat": pen.Flat(cut.Path, colour, thin); break;
            case "mark": pen.Mark(cut.Path, colour); break;
            case "line": pen.Stroke(cut.Path, cut.Width, colour); break;
            case "rod": pen.Stroke(cut.Path, cut.Width + line * 1.6).Stroke(cut.Path, cut.Width, colour); break;
            default: throw new FormatException($"unknown cut '{cut.Kind}'");
        }
    }

    /// <summary>A name, lighter by +n or darker by -n: "wood-1.5".</summary>
    private static string Colour(string text, Era era, string tint)
    {
        var match = ColourText().Match(text);
        string name = match.Groups[1].Value;
        string colour = name == "tint" ? tint : name[0] == '#' ? name : era.Colour(name);
        if (match.Groups[2].Value == "")
            return colour;
        double amount = double.Parse(match.Groups[2].Value, CultureInfo.InvariantCulture);
        return amount > 0 ? Tone.Light(colour, amount) : Tone.Shade(colour, -amount);
    }

    private static Dictionary<string, Drawing> Read(string[] files)
    {
        var drawings = new Dictionary<string, Drawing>();
        Drawing? current = null;
        var lines = files.SelectMany(file => File.ReadLines(Checkout.Source(file))).Select(l => l.Trim());
        foreach (string text in lines.Where(l => l != "" && l[0] != ';'))
        {
            string[] word = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (word[0] == "thing")
            {
                double shadow = word.Length > 2 ? double.Parse(word[2], CultureInfo.InvariantCulture) : 0;
                drawings.Add(word[1], current = new(shadow, []));
                continue;
            }

            bool wide = word[0] is "line" or "rod";
            double width = wide ? double.Parse(word[2], CultureInfo.InvariantCulture) : 0;
            string rest = string.Join(' ', word.Skip(wide ? 3 : 2));
            current!.Cuts.Add(new(word[0], word[1], width, word[0] == "use" ? rest : Written(rest)));
        }

        return drawings;
    }

    /// <summary>Writes out the short forms o(), r(), p(), b(), c() and s() as path text.</summary>
    private static string Written(string path) => ShortForm().Replace(path, match =>
    {
        double[] n = [.. match.Groups[2].Value.Split(' ', ',')
            .Select(v => double.Parse(v, CultureInfo.InvariantCulture))];
        return match.Groups[1].Value switch
        {
            "o" => Ink.Oval(n[0], n[1], n[2], n[3]),
            "r" => Ink.Rect(n[0], n[1], n[2], n[3], n[4]),
            "p" => Ink.Poly(n[0], n[1..]),
            "b" => Ink.Blob(n[0], n[1..]),
            "s" => Star(n[0], n[1], n[2]),
            _ => Ink.Curve(n[0], n[1..]),
        };
    });

    private static string Star(double x, double y, double radius)
    {
        var points = new double[20];
        for (int k = 0; k < 10; k++)
        {
            double turn = k * Math.PI / 5 - Math.PI / 2, r = k % 2 == 0 ? radius : radius * .52;
            (points[2 * k], points[2 * k + 1]) = (x + r * Math.Cos(turn), y + r * Math.Sin(turn));
        }

        return Ink.Poly(radius * .06, points);
    }

    [GeneratedRegex(@"([orpbcs])\(([^)]*)\)")]
    private static partial Regex ShortForm();

    [GeneratedRegex(@"^(#[0-9a-f]{6}|[a-z_]+)([+-][\d.]+)?$")]
    private static partial Regex ColourText();
}
