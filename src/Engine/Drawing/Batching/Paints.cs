using SkiaSharp;

namespace Kelvory.Engine.Drawing.Batching;

/// <summary>The few paints that everything is drawn with. Tints are vertex colours, so they need no paint.</summary>
internal static class Paints
{
    private static readonly SKPaint Normal = new() { Color = SKColors.White };
    private static readonly SKPaint Fading = new();
    private static readonly SKPaint Additive = new() { Color = SKColors.White, BlendMode = SKBlendMode.Plus };

    private static readonly SKPaint Grey = new()
    {
        Color = SKColors.White,
        ColorFilter = SKColorFilter.CreateColorMatrix(
        [
            .3f, .59f, .11f, 0, 0,
            .3f, .59f, .11f, 0, 0,
            .3f, .59f, .11f, 0, 0,
            0, 0, 0, 1, 0,
        ]),
    };

    /// <summary>Keeps only the covered part of the destination.</summary>
    public static SKPaint Keep { get; } = new() { BlendMode = SKBlendMode.DstIn };

    /// <summary>Erases the covered part of the destination.</summary>
    public static SKPaint Erase { get; } = new() { BlendMode = SKBlendMode.DstOut };

    /// <summary>Composites a layer with an opacity; valid until the next call.</summary>
    public static SKPaint Fade(float opacity)
    {
        Fading.ColorF = new SKColorF(1, 1, 1, opacity);
        return Fading;
    }

    public static SKPaint For(Look look) => look switch
    {
        Look.Grey => Grey,
        Look.Additive => Additive,
        _ => Normal,
    };

    /// <summary>The blend mode between vertex colours and texture.</summary>
    public static SKBlendMode TintFor(Look look) => look == Look.Silhouette ? SKBlendMode.DstIn : SKBlendMode.Modulate;
}
