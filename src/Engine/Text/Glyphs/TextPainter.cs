using System.Numerics;
using System.Text;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Text.Setting;

namespace Kelvory.Engine.Text.Glyphs;

/// <summary>
/// Draws the paragraph of one label. At rest its glyphs are made for exactly its size and put on whole pixels, so they
/// are sharp in a window of any size. While it grows or shrinks it borrows those of a size nearby.
/// </summary>
internal sealed class TextPainter
{
    /// <summary>Up to this font size in pixels, whole pixels would space the letters unevenly.</summary>
    private const float SmallPixels = 30;

    private const float ShiftsOfSmall = 3;

    /// <summary>
    /// A decimal point is drawn with the outline of a colon. Its own leaves a gap between the digits, in which a bright
    /// background looks like a second dot.
    /// </summary>
    private static readonly Rune Colon = new(':');

    /// <summary>Pixels for each unit of the label in the last frame, and in the glyphs that it is drawn with.</summary>
    private float shownScale, glyphScale;

    private bool isSharp;

    /// <param name="origin">The position that the lines are aligned to, at the top of the first.</param>
    /// <param name="align">The share of each line that lies left of the origin.</param>
    public void Draw(Painter painter, Paragraph paragraph, Vector2 origin, float align, Outline? outline)
    {
        ChooseScale(painter);
        // Outline, pictures and coloured words take only the opacity of the label's colour.
        var own = painter.Tint with { A = 1 };
        float alpha = painter.Tint.A;
        if (outline != null && painter.Look != Look.Silhouette)
        {
            // It fades sooner than the letters: it lies behind them too, and would shine through.
            painter.Tint = Color.White.Faded(alpha * alpha);
            DrawLines(painter, paragraph, origin, align, own, outline);
        }

        painter.Tint = Color.White.Faded(alpha);
        DrawLines(painter, paragraph, origin, align, own, null);
    }

    private static bool IsNear(float scale, float other) => Math.Abs(scale - other) < scale * .0005f;

    private static void DrawPicture(Painter painter, in Letter letter, Vector2 pen, float fontSize)
    {
        var sprite = letter.Sprite!;
        float size = fontSize * letter.Scale;
        var middle = pen + new Vector2(letter.Advance * fontSize / 2, size * Line.Middle);
        float scale = size * Letter.PictureHeight / sprite.Size.Y;
        painter.Draw(sprite, Rect.Around(middle, sprite.Size * scale), Color.White);
    }

    private void ChooseScale(Painter painter)
    {
        var place = painter.LocalToPixels;
        float scale = Math.Max(float.Hypot(place.M11, place.M12), float.Hypot(place.M21, place.M22));
        float usual = painter.PixelsPerUnit;
        bool rests = IsNear(scale, usual) || IsNear(scale, shownScale);
        glyphScale = rests ? scale : usual * float.Exp2(MathF.Ceiling(float.Log2(scale / usual) - .3f));
        isSharp = rests && IsNear(scale, place.M11) && Math.Abs(scale + place.M22) < scale * .002f;
        shownScale = scale;
    }

    private void DrawLines(Painter painter, Paragraph paragraph, Vector2 origin, float align, Color own,
        Outline? outline)
    {
        foreach (var line in paragraph.Lines)
        {
            var start = origin - new Vector2(line.Width * align, line.Baseline);
            if (isSharp)
                start = OnPixel(start, painter.LocalToPixels);
            float x = 0;
            var letters = paragraph.Letters[line.First..line.End];
            for (int i = 0; i < letters.Length; i++)
            {
                ref readonly var letter = ref letters[i];
                float size = paragraph.FontSize * letter.Scale;
                var color = outline?.Color.Faded(letter.Color?.A ?? 1) ?? letter.Color ?? own;
                var glyph = outline != null && IsDecimalPoint(letters, i) ? Fonts.GlyphOf(Colon) : letter.Glyph;
                if (letter.Sprite == null)
                    DrawGlyph(painter, glyph, start, x, size, outline?.ShareOf(size) ?? 0, color);
                else if (outline == null)
                    DrawPicture(painter, letter, start + new Vector2(x, 0), paragraph.FontSize);
                x += letter.Advance * paragraph.FontSize;
            }
        }
    }

    private static bool IsDecimalPoint(ReadOnlySpan<Letter> letters, int index) =>
        letters[index].Character.Value == '.'
        && index + 1 < letters.Length && Rune.IsDigit(letters[index + 1].Character);

    private static Vector2 OnPixel(Vector2 local, in Matrix3x2 toPixels)
    {
        var pixel = Vector2.Transform(local, toPixels);
        return local + (Vector2.Round(pixel) - pixel) / new Vector2(toPixels.M11, toPixels.M22);
    }

    private void DrawGlyph(Painter painter, Glyph glyph, Vector2 start, float x, float size, float outline, Color color)
    {
        float pixels = Math.Clamp(MathF.Round(size * glyphScale * 4) / 4, 1, GlyphAtlas.LargestPixels);
        float unitsPerPixel = size / pixels, shift = 0;
        if (isSharp && pixels < GlyphAtlas.LargestPixels)
        {
            float shifts = pixels <= SmallPixels ? ShiftsOfSmall : 1;
            float steps = MathF.Round(x * glyphScale * shifts);
            unitsPerPixel = 1 / glyphScale;
            shift = steps % shifts / shifts;
            x = MathF.Floor(steps / shifts) * unitsPerPixel;
        }

        if (GlyphAtlas.Get(new GlyphAtlas.Cut(glyph, pixels, outline, shift)) is { } stamp)
        {
            var place = new Matrix3x2(unitsPerPixel, 0, 0, unitsPerPixel, start.X + x, start.Y);
            painter.Add(stamp.Page, stamp.Texels, stamp.Area, place, color);
        }
    }
}
