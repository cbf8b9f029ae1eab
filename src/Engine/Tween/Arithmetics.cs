/*
 * Gives each kind of value its own mixing, adding and rounding. Angle replaces just the mixing of
 * Float: from 350 to 10 the remainder of -340 is 20, so the value runs on to 370.
 */
using System.Numerics;
using Kelvory.Engine.Drawing;

namespace Kelvory.Engine.Tween;

/// <summary>The kinds of value that can be tweened.</summary>
internal static class Arithmetics
{
    /// <summary>
    /// The share is not clamped, so an ease that overshoots goes past the end: 0 to 10 at 1.1 gives
    /// 11.
    /// </summary>
    public static Arithmetic<float> Float { get; } = new((a, b, t) => a + (b - a) * t, (a, b) => a + b, MathF.Round);

    public static Arithmetic<double> Double { get; } = new((a, b, t) => a + (b - a) * t, (a, b) => a + b, Math.Round);

    public static Arithmetic<Vector2> Vector { get; } = new((a, b, t) => a + (b - a) * t, Vector2.Add, Vector2.Round);

    /// <summary>
    /// Rounding leaves a colour as it is.
    /// </summary>
    public static Arithmetic<Color> Colors { get; } =
        new(Color.Lerp, (a, b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A), color => color);

    public static Arithmetic<Rect> Rects { get; } = new(
        (a, b, t) => new(Vector2.Lerp(a.Min, b.Min, t), Vector2.Lerp(a.Max, b.Max, t)),
        (a, b) => new(a.Min + b.Min, a.Max + b.Max),
        rect => new(Vector2.Round(rect.Min), Vector2.Round(rect.Max)));

    /// <summary>Degrees, the short way round.</summary>
    public static Arithmetic<float> Angle { get; } =
        Float with { Mix = (a, b, t) => a + MathF.IEEERemainder(b - a, 360) * t };
}
