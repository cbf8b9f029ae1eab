using Kelvory.Engine.Drawing;

namespace Kelvory.Engine.Text.Glyphs;

/// <summary>The line around the letters of a label.</summary>
/// <param name="Width">How far it reaches beyond them; 0 for a tenth of their size.</param>
internal readonly record struct Outline(Color Color, float Width)
{
    /// <summary>Its width as a fraction of a font size.</summary>
    public float ShareOf(float fontSize) => Width > 0 ? Math.Min(Width / fontSize, .5f) : .1f;
}
