using Kelvory.Art.Drawing;
using static System.FormattableString;
using static Kelvory.Art.Drawing.Ink;

namespace Kelvory.Art.SpecialEffects;

/// <summary>What effects are made of. Light has a coloured rim around a pale core, never ink.</summary>
public static partial class Effects
{
    private const string Sun = "#ffd23e", Fire = "#ff7a2e", Ice = "#7fe8ff", Night = "#8a5ae0", Leaf = "#6fc94f";
    private const string Dust = "#d9b88a", Ember = "#ffe27a";

    /// <summary>A star of light.</summary>
    private static Ink Flash(string c, double r, int tips = 8, double inner = .5) => new Ink()
        .Mark(Star(0, 0, r, tips, inner), c).Mark(Star(0, 0, r * .68, tips, inner), Palette.White);

    /// <summary>A small light with four tips.</summary>
    private static Ink Spark(string c, double r = 13) => Flash(c, r, 4, .36);

    private static Ink Dot(string c, double r = 6) => new Ink().Mark(Oval(0, 0, r, r), c)
        .Mark(Oval(-r * .25, -r * .25, r * .45, r * .45), Palette.White, .8);

    /// <summary>A ring of light; flat ones lie on the ground.</summary>
    private static Ink Ring(string c, double r, double width = 10, double flat = 1) => new Ink()
        .Stroke(Oval(0, 0, r, r * flat), width, c).Stroke(Oval(0, 0, r, r * flat), width * .35, Palette.White);

    /// <summary>Smoke or dust: round, with its own darker edge.</summary>
    private static Ink Puff(string c, double r = 20)
    {
        string cloud = Oval(-r * .56, r * .06, r * .52, r * .48) + Oval(r * .54, r * .02, r * .5, r * .46)
            + Oval(-r * .08, -r * .34, r * .6, r * .56) + Oval(r * .04, r * .34, r * .56, r * .44);
        return new Ink().Stroke(cloud, 4.5, Tone.Shade(c, 1.3)).Mark(cloud, c)
            .Mark(Oval(-r * .16, -r * .4, r * .34, r * .24), Tone.Light(c, 1.4));
    }

    /// <summary>A slash through the air, curved upwards.</summary>
    private static Ink Cut(string c, double length, double width)
    {
        string Blade(double l, double w) => Invariant(
            $"M{-l / 2:0.#},0Q0,{w:0.#} {l / 2:0.#},{-w * .3:0.#}Q0,{w * .3:0.#} {-l / 2:0.#},0Z");
        return new Ink().Mark(Blade(length, width), c).Mark(Blade(length * .84, width * .6), Palette.White);
    }

    /// <summary>Lightning that comes down onto 0,0.</summary>
    private static Ink Lightning(string c, double height)
    {
        double h = height / 100;
        string Zigzag(double w) => Poly(1,
            10 * w, -100 * h, -22 * w, -52 * h, -3 * w, -55 * h, -18 * w, -20 * h, -6 * w, -24 * h, 0, 0,
            20 * w, -36 * h, 6 * w, -32 * h, 24 * w, -66 * h, 7 * w, -63 * h, 26 * w, -100 * h);
        return new Ink().Stroke(Zigzag(1), 7, c).Mark(Zigzag(1), c).Mark(Zigzag(.5), Palette.White);
    }

    /// <summary>A flame that stands on 0,0, about twice as tall as r.</summary>
    private static Ink Flame(double r) => new Ink().Group(Invariant($"scale({r / 20})"), i => i
        .Mark("M-20,0C-26,-20 -10,-24 -10,-42C4,-36 6,-26 6,-20C12,-24 14,-28 14,-34C28,-20 26,0 0,6Z", Fire)
        .Mark("M-10,-1C-12,-12 -2,-14 0,-22C6,-16 14,-10 10,0Q0,6 -10,-1Z", Ember));

    /// <summary>The ground splits from 0,0.</summary>
    private static Ink Cracks(string c, double r, string? glow = null)
    {
        var ink = new Ink();
        string lines = "";
        for (int i = 0; i < 9; i++)
        {
            double a = i * 2 * Math.PI / 9 + .2, far = r * (i % 2 == 0 ? 1 : .66);
            (double x, double y) At(double part, double turn) =>
                (Math.Cos(a + turn) * far * part, Math.Sin(a + turn) * far * part * .5);
            var (near, mid, tip) = (At(.16, 0), At(.55, i % 2 == 0 ? .22 : -.2), At(1, 0));
            lines += Invariant($"M{near.x:0},{near.y:0}L{mid.x:0},{mid.y:0}L{tip.x:0},{tip.y:0}");
        }

        ink.Stroke(lines, 10, c);
        return glow == null ? ink : ink.Stroke(lines, 5, glow);
    }

    private static Ink Rock(string c, double r) => new Ink { Line = 4 }
        .Shape(Poly(r * .3, -r, r * .2, -r * .4, -r * .9, r * .6, -r * .8, r, r * .1, r * .4, r * .8, -r * .6, r * .7),
            c, rim: .5);

    private static Ink Feather(string c) => new Ink { Line = 3.5 }
        .Shape("M-18,6C-14,-8 4,-14 20,-12C16,0 2,10 -18,6Z", c, rim: .4)
        .Stroke("M-14,4C-4,0 8,-6 16,-10", 2, Tone.Shade(c, 1.4));

    private static Ink Leaflet(string c) => new Ink { Line = 3.5 }
        .Shape("M-19,7C-16,-14 6,-18 22,-12C18,6 0,18 -19,7Z", c, rim: .5);

    private static Ink Cog(string c, double r = 14) => new Ink { Line = 3.5 }
        .Shape(Star(0, 0, r, 8, .72), c, rim: .5)
        .Flat(Oval(0, 0, r * .34, r * .34), Palette.Dark, 3);

    private static Ink Plus(string c) => new Ink()
        .Mark("M-4,-12H4V-4H12V4H4V12H-4V4H-12V-4H-4Z", c).Mark("M-2,-9H2V-2H9V2H2V9H-2V2H-9V-2H-2Z", Palette.White);

    private static Ink UpArrow(string c) => new Ink { Line = 4 }
        .Shape("M0,-20L18,0H8V16H-8V0H-18Z", c, rim: .5);
}
