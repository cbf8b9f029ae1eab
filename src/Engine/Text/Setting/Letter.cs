using System.Text;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Text.Glyphs;

namespace Kelvory.Engine.Text.Setting;

/// <summary>One character or picture of a text, with what its tags made of it.</summary>
/// <param name="Index">Where it stands in the text, tags counted.</param>
/// <param name="Scale">Its size as a fraction of the label's.</param>
/// <param name="Color">None for the label's own.</param>
/// <param name="MayBeginLine">Whether a line may break before it.</param>
internal readonly record struct Letter(
    Rune Character, int Index, Glyph Glyph, Sprite? Sprite, float Scale, Color? Color, bool MayBeginLine)
{
    /// <summary>Pictures are a little higher than the letters, as a fraction of the font size.</summary>
    public const float PictureHeight = 1.15f;

    private const float PictureGap = .12f;

    /// <summary>The room that it takes in its line, as a fraction of the label's size.</summary>
    public float Advance { get; } =
        Scale * (Sprite == null ? Glyph.Advance : PictureHeight * Sprite.Size.X / Sprite.Size.Y + PictureGap);
}
