using System.Text.RegularExpressions;

namespace Kelvory.Art.Drawing;

/// <summary>Colours: one ink for all outlines, and for every flat colour its shade and its light.</summary>
public static partial class Tone
{
    public const string Line = "#3b2330";

    // Greys shade cool and colours shade warm, so that neither turns muddy.
    private static readonly double[] warmShade = [.88, .74, .79];
    private static readonly double[] coolShade = [.77, .78, .88];
    private static readonly double[] lightTint = [255, 246, 214];

    public static string Mix(string from, string to, double t)
    {
        var a = Channels(from);
        var b = Channels(to);
        return Hex(a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t, a[2] + (b[2] - a[2]) * t);
    }

    /// <summary>Darker; t = 1 is the normal shade.</summary>
    public static string Shade(string colour, double t = 1)
    {
        var c = Channels(colour);
        double saturation = Math.Min(1, 2.6 * (c.Max() - c.Min()) / Math.Max(1.0, c.Max()));
        double Channel(int i)
        {
            double full = coolShade[i] + (warmShade[i] - coolShade[i]) * saturation;
            return c[i] * (1 - (1 - full) * t);
        }

        return Hex(Channel(0), Channel(1), Channel(2));
    }

    /// <summary>Lighter; dark colours get less, so that hair and steel do not turn to fog.</summary>
    public static string Light(string colour, double t = 1)
    {
        var c = Channels(colour);
        double brightness = Brightness(c);
        double Channel(int i) =>
            c[i] * (1 + .22 * t) + Math.Max(0, lightTint[i] - c[i]) * .42 * t * (.25 + brightness);

        return Hex(Channel(0), Channel(1), Channel(2));
    }

    /// <summary>The same drawing in other colours. The outline stays.</summary>
    public static string Remap(string svg, Func<string, string> map) =>
        HexColour().Replace(svg, m => m.Value == Line ? Line : map(m.Value.ToLowerInvariant()));

    /// <summary>From 0 for black to 1 for white.</summary>
    public static double Brightness(string colour) => Brightness(Channels(colour));

    private static int[] Channels(string hex) =>
        [Convert.ToInt32(hex[1..3], 16), Convert.ToInt32(hex[3..5], 16), Convert.ToInt32(hex[5..7], 16)];

    private static double Brightness(int[] c) => (c[0] * .3 + c[1] * .59 + c[2] * .11) / 255;

    private static string Hex(double r, double g, double b)
    {
        static int Byte(double v) => (int)Math.Clamp(Math.Round(v), 0, 255);
        return $"#{Byte(r):x2}{Byte(g):x2}{Byte(b):x2}";
    }

    [GeneratedRegex("#[0-9a-fA-F]{6}")]
    private static partial Regex HexColour();
}
