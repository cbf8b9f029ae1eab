using System.Globalization;

namespace Kelvory.Maps;

/// <summary>A position in map units: 1 unit = 100 pixels at the closest view, y goes up.</summary>
public readonly record struct Spot(double X, double Y)
{
    public static Spot operator +(Spot a, Spot b) => new(a.X + b.X, a.Y + b.Y);

    public static Spot operator *(Spot a, double k) => new(a.X * k, a.Y * k);

    /// <summary>Parses "x,y".</summary>
    public static Spot Parse(string text)
    {
        int comma = text.IndexOf(',');
        return new(Number(text[..comma]), Number(text[(comma + 1)..]));
    }

    /// <summary>Parses "x,y,height x,y,height ...".</summary>
    public static IEnumerable<(Spot Foot, double Height)> ParseRaised(string text) =>
        text.Split(' ').Select(t => (Parse(t[..t.LastIndexOf(',')]), Number(t[(t.LastIndexOf(',') + 1)..])));

    /// <summary>Parses "x,y x,y ...".</summary>
    public static Spot[] ParseAll(string? text) =>
        [.. (text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Parse)];

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
