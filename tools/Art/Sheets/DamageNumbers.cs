using Kelvory.Art.Drawing;
using SkiaSharp;

namespace Kelvory.Art.Sheets;

/// <summary>
/// How the numbers over heads are written: heavy digits, an ink outline of a fifth of their size, and the outline once
/// more below, so that they seem to stand. The game chooses the colours; these are its kinds.
/// </summary>
public static class DamageNumbers
{
    public const float Size = 46;

    /// <summary>Blows, critical blows with their mark, skills, healing.</summary>
    public static readonly (string Text, string Colour, bool Critical)[] Kinds =
        [("-128", "#ffffff", false), ("-2.56K", "#ec566e", true), ("-1.28K", "#fad344", false),
            ("+300", "#c8ff51", false)];

    private static string Font => Checkout.Source("fonts/Baloo2.ttf");

    /// <summary>One number with its middle at x on the line y.</summary>
    public static void Draw(SKCanvas canvas, string text, string colour, float x, float y)
    {
        using var face = SKTypeface.FromFile(Font);
        using var font = new SKFont(face, Size);
        using var path = font.GetTextPath(text, new SKPoint(x - font.MeasureText(text) / 2, y));
        using var line = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.Stroke,
            StrokeWidth = Size / 5,
            StrokeJoin = SKStrokeJoin.Round,
            Color = SKColor.Parse(Tone.Line),
        };
        using var fill = new SKPaint { IsAntialias = true, Color = SKColor.Parse(colour) };
        canvas.Save();
        canvas.Translate(0, Size / 15);
        canvas.DrawPath(path, line);
        canvas.Restore();
        canvas.DrawPath(path, line);
        canvas.DrawPath(path, fill);
    }
}
