namespace Kelvory.Engine.Tween;

/// <summary>The functions behind <see cref="Ease"/>.</summary>
public static class Easing
{
    /// <summary>With this the back eases swing a tenth past their end.</summary>
    public const float UsualOvershoot = 1.70158f;

    private const int Flashes = 3;

    /// <summary>The progress after a fraction of the time: exactly 0 at 0 and 1 at 1.</summary>
    public static float At(this Ease ease, float time, float overshoot = UsualOvershoot)
    {
        if (time >= 1 || ease == Ease.Jump)
            return 1;
        if (time <= 0)
            return 0;
        return ease switch
        {
            Ease.Unset => Ease.OutQuad.At(time),
            >= Ease.InSine and <= Ease.InOutBounce => OfFamily(ease, time, overshoot),
            >= Ease.Flash and <= Ease.InOutFlash => Flash(ease, time),
            _ => time,
        };
    }

    /// <summary>The eases come in threes: "out" is "in" turned round, "in and out" is half of each.</summary>
    private static float OfFamily(Ease ease, float time, float overshoot)
    {
        int form = (ease - Ease.InSine) % 3;
        var family = ease - form;
        if (form == 0)
            return In(family, time, overshoot, .3f);
        if (form == 1)
            return 1 - In(family, 1 - time, overshoot, .3f);
        // Each half covers half the way, so it swings wider and slower to look like the whole.
        float half = In(family, 1 - MathF.Abs(2 * time - 1), overshoot * 1.525f, .45f) / 2;
        return time < .5f ? half : 1 - half;
    }

    private static float In(Ease family, float t, float overshoot, float period) => family switch
    {
        Ease.InSine => 1 - MathF.Cos(t * MathF.PI / 2),
        Ease.InQuad => t * t,
        Ease.InCubic => t * t * t,
        Ease.InQuart => t * t * t * t,
        Ease.InQuint => t * t * t * t * t,
        Ease.InExpo => MathF.Pow(2, 10 * (t - 1)),
        Ease.InCirc => 1 - MathF.Sqrt(1 - t * t),
        Ease.InElastic => MathF.Pow(2, 10 * (t - 1)) * MathF.Cos((t - 1) * MathF.Tau / period),
        Ease.InBack => t * t * ((overshoot + 1) * t - overshoot),
        _ => 1 - Bounce(1 - t),
    };

    /// <summary>A fall and three hops, each a quarter as high as the one before.</summary>
    private static float Bounce(float time)
    {
        float t = time * 2.75f;
        var (middle, top) = t switch
        {
            < 1 => (0f, 0f),
            < 2 => (1.5f, .75f),
            < 2.5f => (2.25f, .9375f),
            _ => (2.625f, .984375f),
        };
        return (t - middle) * (t - middle) + top;
    }

    private static float Flash(Ease ease, float time)
    {
        float there = 1 - MathF.Abs(time * Flashes % 2 - 1);
        return ease == Ease.Flash ? there : (Ease.InQuad + (ease - Ease.InFlash)).At(there);
    }
}
