using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.Scenery;

/// <summary>The lucky wheel and the mole game.</summary>
public static class Fairground
{
    private const int Sectors = 6;
    private const string Soil = "#9a6238";

    public static readonly (string Name, int W, int H, Func<string> Draw)[] All =
    [
        ("spin_wheel", 820, 820, Wheel), ("spin_pointer", 110, 140, Pointer), ("spin_hub", 170, 170, Hub),
        ("mole", 200, 210, Mole), ("mole_hole", 270, 110, Hole), ("mole_mound", 270, 70, Mound),
        ("mole_lawn", 900, 800, Lawn),
    ];

    /// <summary>One sector is centred on the top. It is lit evenly, since it turns.</summary>
    private static string Wheel()
    {
        string[] colours = ["#ffe58a", "#bfe6ff", "#ffc9b8", "#c9f0a8", "#e2ccff", "#fff3d8"];
        var pen = new Ink { Line = 7 }.Flat(Oval(410, 410, 404, 404), Red)
            .Stroke(Oval(410, 410, 392, 392), 8, Tone.Light(Red)).Flat(Oval(410, 410, 356, 356), Gold, 5);
        for (int k = 0; k < Sectors; k++)
        {
            pen.Group($"rotate({k * 360 / Sectors} 410 410)",
                g => g.Flat("M410,410L239,114A342,342 0 0 1 581,114Z", colours[k], 5));
        }

        for (int k = 0; k < Sectors * 3; k++)
        {
            pen.Group($"rotate({k * 20 + 10} 410 410)",
                g => g.Flat(Oval(410, 31, 13, 13), k % 3 == 1 ? Gold : "#fff8d8", 4));
        }

        return pen.ToString();
    }

    private static string Pointer() => new Ink { Line = 6 }
        .Shape("M55,134L15,68A46,46 0 1 1 95,68Z", Gold).Flat(Oval(55, 48, 16, 16), Red, 4).ToString();

    private static string Hub() => new Ink { Line = 6 }
        .Shape(Oval(85, 85, 78, 78), Red).Shape(Star(85, 89, 54), Gold, 5).ToString();

    /// <summary>From the helmet down to the belly, which stays in the hole.</summary>
    private static string Mole()
    {
        const string Coat = "#8f6a5a", Pink = "#ff9fb0";
        return new Ink()
            .Shape("M26,220V112C26,10 174,10 174,112V220Z", Coat)
            .Mark(Oval(100, 204, 46, 40) + Oval(100, 132, 38, 27), "#ecd0b0")
            .Shape("M32,70C34,-8 166,-8 168,70Z", Gold).Shape(Rect(20, 60, 160, 18, 9), Gold)
            .Flat(Oval(100, 38, 17, 17), "#fff8d8", 4)
            .Mark(Oval(66, 104, 9, 11) + Oval(134, 104, 9, 11), Tone.Line)
            .Mark(Oval(63, 100, 3.5, 3.5) + Oval(131, 100, 3.5, 3.5), White)
            .Mark(Oval(48, 128, 12, 8) + Oval(152, 128, 12, 8), Pink, .8)
            .Flat(Rect(89, 138, 22, 18, 4), White, 3).Stroke("M78,134Q100,146 122,134M100,141V155")
            .Shape(Oval(100, 120, 16, 12), Pink, 4)
            .Shape(Oval(42, 176, 22, 16), Pink, 4).Shape(Oval(158, 176, 22, 16), Pink, 4).ToString();
    }

    private static string Hole() => new Ink()
        .Shape(Oval(135, 56, 128, 49), Soil).Flat(Oval(135, 54, 100, 32), "#3f2a30", 4).ToString();

    /// <summary>The near lip of the hole, which hides where the mole is cut off.</summary>
    private static string Mound() => new Ink()
        .Shape(Blob(1, 8, 22, 30, 8, 70, 20, 135, 26, 200, 20, 240, 8, 262, 22, 226, 52, 135, 65, 44, 52), Soil)
        .Mark(Oval(80, 40, 9, 5) + Oval(150, 47, 7, 4) + Oval(204, 37, 8, 5), Tone.Shade(Soil)).ToString();

    private static string Lawn() => new Ink().Box(Rect(3, 3, 894, 794, 28), "#8fd05a", pen =>
    {
        for (int row = 0; row < 4; row++)
            pen.Mark(Rect(0, 100 + row * 200, 900, 100, 0), "#84c651");
        for (int k = 0; k < 24; k++)
            pen.Tuft(40 + k * 197 % 830, 50 + k * 131 % 730, "#5fa83e");
    }).ToString();
}
