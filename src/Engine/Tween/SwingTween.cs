using System.Numerics;

namespace Kelvory.Engine.Tween;

/// <summary>A punch or a shake: swings about a value, each eased by itself, and comes to rest where it began.</summary>
internal sealed class SwingTween(Func<Vector2> read, Action<Vector2> write, Vector2[] swings, float seconds)
    : Tween(seconds)
{
    private Vector2 rest;

    /// <summary>Out by the strength, then to and fro, less each time.</summary>
    /// <param name="vibrato">Swings a second.</param>
    /// <param name="elasticity">How far it swings back past its rest: 0 not at all, 1 as far as forth.</param>
    public static Vector2[] Punch(Vector2 strength, float seconds, int vibrato, float elasticity)
    {
        var swings = Room(seconds, vibrato);
        for (int i = 0; i < swings.Length - 1; i++)
            swings[i] = strength * (1 - (float)i / swings.Length) * (i % 2 == 0 ? 1 : -Math.Clamp(elasticity, 0, 1));
        return swings;
    }

    /// <summary>To and fro in ever new directions.</summary>
    /// <param name="randomness">Degrees by which a swing may miss the opposite of the one before.</param>
    public static Vector2[] Shake(Vector2 strength, float seconds, int vibrato, float randomness, bool fadeOut)
    {
        var swings = Room(seconds, vibrato);
        float angle = Chance.Range(0, 360f);
        for (int i = 0; i < swings.Length - 1; i++)
        {
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            swings[i] = strength * new Vector2(cos, sin) * (fadeOut ? 1 - (float)i / swings.Length : 1);
            angle += 180 + Chance.Range(-randomness, randomness);
        }

        return swings;
    }

    private protected override void Begin() => rest = read();

    private protected override void Show(float time, long lapsBefore, bool tell)
    {
        int swing = Math.Min((int)(time * swings.Length), swings.Length - 1);
        var from = swing == 0 ? Vector2.Zero : swings[swing - 1];
        var offset = Vector2.Lerp(from, swings[swing], Eased(time * swings.Length - swing));
        write(rest + (Snaps ? Vector2.Round(offset) : offset));
    }

    private static Vector2[] Room(float seconds, int vibrato) => new Vector2[Math.Max(2, (int)(seconds * vibrato))];
}
