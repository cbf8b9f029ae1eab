namespace Kelvory.Engine.Text.Setting;

/// <summary>
/// The letters of a paragraph from <paramref name="First"/> up to, but excluding, <paramref name="End"/>.
/// </summary>
/// <param name="Top">Distance from the top of the paragraph.</param>
/// <param name="FontSize">That of its largest letter.</param>
internal readonly record struct Line(int First, int End, float Width, float Top, float FontSize)
{
    /// <summary>The total leading above and below the letters, as a fraction of their size.</summary>
    public const float Air = .2f;

    /// <summary>How far the middle of digits and Chinese characters lies above the baseline, likewise.</summary>
    public const float Middle = .35f;

    public float Height => FontSize * (1 + Air);

    /// <summary>Distance from the top of the paragraph.</summary>
    public float Baseline => Top + Height / 2 + FontSize * Middle;
}
