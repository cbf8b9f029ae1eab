using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Wares;

/// <summary>A chest from the front, 270 wide, with the middle of its foot at 0,0.</summary>
/// <param name="Wood">The colour of its planks.</param>
/// <param name="Metal">The colour of its bands.</param>
/// <param name="Gem">The colour of the stone on its lid.</param>
internal sealed record TreasureChest(string Wood, string Metal, string Gem)
{
    private const double Rim = -118;
    private const string Dome = "M-128-118V-150Q-128-218-66-218H66Q128-218 128-150V-118Z";
    private const string Inside = "M-118-122L-134-246Q-136-286-84-286H84Q136-286 134-246L118-122Z";

    public static TreasureChest Silver { get; } = new(Palette.Blue, Palette.Steel, "#7fe6ff");

    public static TreasureChest Gold { get; } = new("#e8602f", Palette.Gold, Palette.Purple);

    public string Closed(double line)
    {
        var pen = Body(new Ink { Line = line, ShadeRim = (6, 8) });
        pen.Shape(Dome, Wood).Stroke("M-124-166H124M-110-196H110", line * .7, Tone.Shade(Wood, 1.6));
        foreach (int x in (int[])[-92, 92])
            pen.Shape(Rect(x - 16, -220, 32, 104, 12), Metal, rim: .7);
        Band(pen, Rim - 22);
        pen.Shape(Poly(4, 0, -212, 20, -188, 0, -162, -20, -188), Gem, rim: .7);
        return Lock(pen, Rim - 30).ToString();
    }

    public string Open(double line)
    {
        var pen = new Ink { Line = line, ShadeRim = (6, 8) };
        pen.Shape(Inside, Metal).Group(
            "translate(0 -26) scale(.86)", lid => lid.Flat(Inside, Tone.Shade(Wood, 2.2), line / .86));
        pen.Mark(Oval(0, Rim - 20, 100, 84), "#ffe98a", .35).Mark(Oval(0, Rim - 10, 84, 56), "#ffe98a", .6);
        foreach (var (x, lift) in ((int, int)[])[(-26, 28), (22, 32), (-62, 14), (60, 16), (-92, 4), (92, 4), (-4, 12)])
            pen.Shape(Oval(x, Rim - lift, 23, 21), Palette.Gold, line * .8, rim: .6);
        return Lock(Body(pen), Rim + 4).ToString();
    }

    private Ink Body(Ink pen)
    {
        pen.Shape(Poly(12, -126, Rim, 126, Rim, 116, -4, -116, -4), Wood)
            .Stroke("M-120-72H120M-117-42H117", pen.Line * .7, Tone.Shade(Wood, 1.6));
        foreach (int x in (int[])[-92, 92])
        {
            pen.Shape(Rect(x - 16, Rim, 32, 114, 8), Metal, rim: .7)
                .Flat(Oval(x, -58, 5, 5), Palette.White, pen.Line / 2);
        }

        pen.Shape(Rect(-124, -24, 248, 24, 10), Metal, rim: .7);
        return Band(pen, Rim);
    }

    private Ink Band(Ink pen, double top) => pen.Shape(Rect(-135, top, 270, 24, 10), Metal, rim: .7);

    private Ink Lock(Ink pen, double top) => pen
        .Shape(Poly(14, -32, top, 32, top, 32, top + 54, 0, top + 80, -32, top + 54), Metal, rim: .8)
        .Mark(Oval(0, top + 29, 10, 10), Tone.Line)
        .Mark(Poly(2, -4, top + 32, 4, top + 32, 8, top + 54, -8, top + 54), Tone.Line);
}
