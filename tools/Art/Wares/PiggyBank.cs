using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Wares;

/// <summary>
/// The jewel jar: a pig with a round window, in three layers so that the game can fill it. The window's middle is 0,0.
/// </summary>
internal static class PiggyBank
{
    public const int WindowRadius = 120;

    /// <summary>Clay, silver and gold.</summary>
    public static readonly string[] Colours = ["#f7a091", Palette.Steel, Palette.Gold];

    private const string Jewel = "#38c6ff";

    private static string Window => Oval(0, 0, WindowRadius, WindowRadius);

    public static string Body(string colour) => Pig(colour, line: 7)
        .Shape(Oval(0, 0, WindowRadius + 16, WindowRadius + 16), Palette.Cream, rim: .4)
        .Flat(Window, "#4a3a66").ToString();

    private static Ink Pig(string colour, double line)
    {
        var pen = new Ink { Line = line, ShadeRim = (12, 18), LightRim = (10, 12) };
        string shade = Tone.Shade(colour), tail = "M-196-20C-262-10-262-84-228-72C-204-60-232-20-270-44";
        return pen.Stroke(tail, 12 + 2 * line).Stroke(tail, 12, colour)
            .Shape(Rect(-74, 120, 66, 92, 22), shade, rim: .4).Shape(Rect(126, 100, 62, 108, 22), shade, rim: .4)
            .Shape(Poly(16, 80, -150, 104, -236, 170, -130), shade, rim: .4)
            .Shape(Rect(-136, 110, 72, 112, 24), colour, rim: .6).Shape(Rect(62, 120, 72, 102, 24), colour, rim: .6)
            .Shape(Oval(30, 0, 232, 180), colour)
            .Shape(Poly(16, 128, -140, 190, -220, 220, -96), colour, rim: .5)
            .Shape(Rect(226, -34, 66, 96, 30), Tone.Mix(colour, "#ff7f8f", .35), rim: .5)
            .Mark(Oval(252, 14, 6, 13), Tone.Line).Mark(Oval(274, 14, 6, 13), Tone.Line)
            .Mark(Oval(190, -44, 14, 19), Tone.Line).Mark(Oval(186, -52, 5, 6), Palette.White)
            .Mark(Oval(182, 14, 24, 15), "#ff5d6c", .5).Stroke("M176 62Q194 84 218 76", 6)
            .Flat(Rect(-46, -164, 110, 16, 8), Tone.Line, 0);
    }

    /// <summary>The window full of jewels. The game shows as much of it, from below, as the jar holds.</summary>
    public static string Jewels() => new Ink { Line = 4 }.Box(Window, Tone.Shade(Jewel, 1.5), pen =>
    {
        for (int row = 0; row < 8; row++)
        {
            for (int column = 0; column < 6; column++)
            {
                int x = column * 52 - 140 + row % 2 * 26, y = row * 34 - 116, turn = (row * 47 + column * 83) % 70 - 35;
                pen.Group($"translate({x} {y}) rotate({turn})", Gem);
            }
        }
    }, line: 0).ToString();

    public static string Glass() => new Ink()
        .Stroke("M-92-30A98 98 0 0 1-30-92", 14, "#ffffff").Mark(Oval(-96, 4, 7, 7), Palette.White)
        .Stroke(Window, 7).ToString();

    /// <summary>At this size the window would be all there is to see: a jewel drops into the slot instead.</summary>
    public static string Icon()
    {
        string jewel = new Ink { Line = 6 }.Group("translate(8 -196) scale(3.4)", Gem).ToString();
        return $"<g transform='translate(58 70) scale(.212)'>{jewel}{Pig(Colours[0], line: 20)}</g>";
    }

    private static void Gem(Ink pen) => pen
        .Flat(Poly(3, -17, -20, 17, -20, 29, -5, 0, 26, -29, -5), Jewel)
        .Mark(Poly(1, -15, -17, 15, -17, 24, -6, -24, -6), Tone.Light(Jewel, 1.6))
        .Mark(Poly(1, 9, -6, 24, -6, 0, 21), Tone.Shade(Jewel));
}
