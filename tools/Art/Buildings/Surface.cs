using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.Buildings;

/// <summary>What walls and roofs are made of, painted in face space and cut off at the face's edge.</summary>
public static class Surface
{
    public static Action<Ink> Tiles(string colour, double w, double h, double row = 15, double tile = 17) => pen =>
    {
        for (int r = 1; r * row < h + row; r++)
        {
            string path = "";
            for (double x = -tile * (r % 2) / 2 - tile; x < w + tile; x += tile)
                path += FormattableString.Invariant($"M{x:0.#},{r * row:0.#}q{tile / 2:0.#},8 {tile:0.#},0");
            pen.Stroke(path, 3, Tone.Shade(colour, 1.7));
        }
    };

    /// <summary>A few stones that show; a wall full of them would only flicker.</summary>
    public static Action<Ink> Stones(string colour, double w, double h, int seed = 1) => pen =>
    {
        var random = new Random(seed);
        for (int k = 0; k < w * h / 900 + 2; k++)
        {
            double x = random.NextDouble() * (w - 22) + 3, y = random.NextDouble() * (h - 14) + 3;
            string tone = random.Next(2) == 0 ? Tone.Shade(colour, .7) : Tone.Light(colour, .6);
            pen.Mark(Rect(x, y, 14 + random.Next(8), 9, 4), tone);
        }
    };

    public static Action<Ink> Thatch(string colour, double w, double h) => pen =>
    {
        for (int r = 0; r * 17 < h; r++)
            for (int k = 0; k * 19 < w; k++)
                pen.Stroke($"M{k * 19 + r % 2 * 9 + 4},{r * 17 + 5}v10", 3.5, Tone.Shade(colour, 1.6));
    };

    /// <summary>Boards or logs; upright ones for gates and fences.</summary>
    public static Action<Ink> Boards(
        string colour, double w, double h, double wide = 14, bool upright = false) => pen =>
    {
        for (double at = wide; at < (upright ? w : h); at += wide)
            pen.Stroke(upright ? $"M{at},0V{h}" : $"M0,{at}H{w}", 3, Tone.Shade(colour, 1.8));
    };

    /// <summary>What a roof is covered with.</summary>
    public static Action<Ink> Cover(Era era, string colour, double w, double h) =>
        era.Stone ? Thatch(colour, w, h) : Tiles(colour, w, h);

    /// <summary>The plain wall of a house: logs, half-timbering or a coloured band, by era.</summary>
    public static Action<Ink> Wall(Era era, double w, double h, string? band = null) => pen =>
    {
        void Strip(double x, double y, double width, double height, string colour) =>
            pen.Flat(Rect(x, y, width, height, 1), colour, 3.5);

        switch (era.Number)
        {
            case 2:
                Boards(era.Wall, w, h)(pen);
                pen.Mark(Rect(w * .62, h * .3, 22, 16, 7), Tone.Shade(era.Wall, .5));
                break;
            case 3:
                Strip(-4, -4, w + 8, 12, era.Beam);
                Strip(-4, -4, 11, h + 8, era.Beam);
                Strip(w - 7, -4, 11, h + 8, era.Beam);
                Strip(-4, h - 16, w + 8, 22, era.Base);
                break;
            default:
                Strip(-4, h - 18, w + 8, 24, era.Base);
                pen.Stroke($"M0,{h - 26}H{w}", 5, band ?? era.Roof);
                break;
        }
    };
}
