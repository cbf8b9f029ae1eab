using Kelvory.Art.Drawing;
using static Kelvory.Art.Drawing.Ink;
using static Kelvory.Art.Drawing.Palette;

namespace Kelvory.Art.SpecialEffects;

/// <summary>Things that fly. They point up, because the game turns their upper side towards the target.</summary>
public static partial class Effects
{
    /// <summary>Bullets by their number in the attack table.</summary>
    private static readonly string[] bullets =
        ["arrow", "night", "bolt", "bullet", "time", "javelin", "lightning", "stone", "dark", "rifle", "fire"];

    public static IEnumerable<(string Name, Ink Drawing)> Bullets() =>
        bullets.Select((kind, i) => ($"bullet_{i + 1}", BulletDrawing(kind, 0)));

    private static Ink BulletDrawing(string kind, double glow) => kind switch
    {
        "arrow" => Arrow(Steel, Red),
        "night" => new Ink().Mark(Oval(0, 0, 13, 34), "#8a5ae0", .45).Raw(Arrow("#d8c8ff", "#8a5ae0").ToString()),
        "bolt" => new Ink { Line = 4 }.Shape(Rect(-3, -14, 6, 34, 2), Wood)
            .Shape(Poly(1, 0, -28, 8, -12, -8, -12), Steel)
            .Shape(Poly(1, -9, 22, -3, 10, 3, 10, 9, 22), "#4f9a4a"),
        "bullet" => Tracer(26, Gold),
        "rifle" => Tracer(40, "#ffe27a"),
        "time" => new Ink().Mark(Star(0, 0, 30, 8, .7), "#7fe8ff", .6).Shape(Oval(0, 0, 17, 17), "#d8f8ff", 4)
            .Stroke("M0,0V-10M0,0L7,3", 4),
        "javelin" => new Ink { Line = 4 }.Shape(Rect(-3, -24, 6, 66, 2), Wood)
            .Shape(Poly(1, 0, -46, 8, -26, 0, -18, -8, -26), Steel)
            .Shape(Rect(-5, -20, 10, 7, 2), Leaf),
        "lightning" => new Ink().Mark(Oval(0, 0, 20, 38), "#fff3a0", .5)
            .Shape(Poly(1, 3, -42, -14, -4, -3, -6, -8, 36, 14, -10, 3, -8, 13, -42), "#ffe23e", 4.5),
        "stone" => new Ink().Shape(Poly(6, -20, 6, -12, -18, 10, -20, 21, -2, 12, 18, -10, 19), Stone),
        "dark" => new Ink().Mark(Star(0, 0, 32, 7, .66), "#ff6ad8", .5).Shape(Oval(0, 0, 17, 17), "#5a3f7a", 4.5)
            .Mark(Oval(-5, -5, 6, 6), "#ff9ae6"),
        "fire" => new Ink()
            .Mark("""
                M0,-30C22,-30 28,-8 18,8C14,18 18,28 10,42C6,32 2,34 -2,48C-6,34 -10,32 -14,40
                C-16,26 -12,18 -18,8C-28,-8 -22,-30 0,-30Z
                """, Fire)
            .Mark("M0,-22C14,-22 18,-6 11,4C8,12 6,16 2,26C-4,16 -8,12 -11,4C-18,-6 -14,-22 0,-22Z", Ember)
            .Mark(Oval(0, -10, 7, 8), White),
        _ => throw new ArgumentException($"nothing called {kind} flies"),
    };

    private static Ink Arrow(string head, string feathers) => new Ink { Line = 4 }
        .Shape(Rect(-2.5, -20, 5, 50, 2), Wood).Shape(Poly(1, 0, -36, 8, -18, -8, -18), head)
        .Shape(Poly(1, -9, 32, -8, 20, 0, 14, 8, 20, 9, 32, 0, 27), feathers);

    /// <summary>A bullet is too fast to be seen; its light is not.</summary>
    private static Ink Tracer(double length, string c) => new Ink()
        .Mark($"M0,{-length * .5:0}C8,{-length * .2:0} 6,0 0,{length:0}C-6,0 -8,{-length * .2:0} 0,{-length * .5:0}Z",
            c)
        .Mark(Oval(0, -length * .14, 4, 8), White);
}
