using SkiaSharp;

namespace Kelvory.Engine.Text.Glyphs;

/// <summary>The shape of one character in one font.</summary>
internal sealed class Glyph
{
    /// <summary>The font size at which shapes are read.</summary>
    public const float Em = 256;

    private readonly SKFont? font;
    private readonly ushort id;
    private SKPath? shape;

    public Glyph(SKFont font, ushort id)
    {
        this.font = font;
        this.id = id;
        Advance = font.MeasureText([id]) / Em;
    }

    private Glyph(float advance, SKPath shape)
    {
        Advance = advance;
        this.shape = shape;
    }

    /// <summary>A glyph without width or shape.</summary>
    public static Glyph Unseen { get; } = new(0, new SKPath());

    /// <summary>Wider than the Latin font's own, in which outlined words would touch.</summary>
    public static Glyph Space { get; } = new(.25f, Unseen.Shape);

    /// <summary>A hollow box, for a character that no font has.</summary>
    public static Glyph Missing { get; } =
        new(.7f, SKPath.ParseSvgPathData("M20 0V-180H160V0Z M40 -20H140V-160H40Z"));

    /// <summary>The room that it takes in its line, as a fraction of the font size.</summary>
    public float Advance { get; }

    /// <summary>Its outline, from the start of its baseline with y down.</summary>
    public SKPath Shape => shape ??= font!.GetGlyphPath(id) ?? Unseen.Shape;
}
