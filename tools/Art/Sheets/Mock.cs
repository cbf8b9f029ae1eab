using System.Collections.Concurrent;
using Kelvory.Art.Drawing;
using Kelvory.Art.Windows;
using SkiaSharp;
using Svg.Skia;

namespace Kelvory.Art.Sheets;

/// <summary>
/// A screen of 1080 x 1920 put together from the kit's parts, to judge them side by side. Not for the game.
/// </summary>
public sealed class Mock : IDisposable
{
    public const int Width = 1080, Height = 1920;
    public const string Dark = Tone.Line, Soft = "#8a6a54", White = "#ffffff";

    private static readonly ConcurrentDictionary<string, SKBitmap> iconPictures = new();
    private static readonly Dictionary<string, IconPick> picks = IconPick.All().ToDictionary(pick => pick.Name);

    private static readonly SKTypeface latin = Font("Baloo2");
    private static readonly SKTypeface han = Font("NotoSansSC");
    private static readonly SKTypeface hangul = Font("Jua");

    private readonly SKCanvas canvas;

    public Mock(int width = Width, int height = Height)
    {
        Picture = new SKBitmap(width, height, SKColorType.Rgba8888, SKAlphaType.Premul);
        canvas = new SKCanvas(Picture);
    }

    public SKBitmap Picture { get; }

    public void Dispose()
    {
        canvas.Dispose();
        Picture.Dispose();
    }

    public void Save(string file, float scale = 1)
    {
        var size = new SKImageInfo((int)(Picture.Width * scale), (int)(Picture.Height * scale));
        using var small = Picture.Resize(size, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        Png.Save(small, file);
    }

    public Mock Paint(SKBitmap picture, float x = 0, float y = 0)
    {
        canvas.DrawBitmap(picture, x, y, SKSamplingOptions.Default);
        return this;
    }

    /// <summary>What lies behind a window.</summary>
    public Mock Dim(byte strength = 150)
    {
        canvas.DrawColor(new SKColor(0x2a, 0x1a, 0x3a, strength), SKBlendMode.SrcOver);
        return this;
    }

    /// <summary>A part of the skin; 0 keeps its own size.</summary>
    public Mock Part(string name, float x, float y, float w = 0, float h = 0) => Svg(WindowSkin.Draw(name, w, h), x, y);

    /// <summary>Any drawing with its 0,0 at the place.</summary>
    public Mock Svg(string drawing, float x, float y, float scale = 1, SKRect? clip = null)
    {
        const int reach = 2000;
        using var svg = new SKSvg();
        var picture = svg.FromSvg(Png.Svg(-reach, -reach, reach * 2, reach * 2, drawing));
        canvas.Save();
        if (clip != null)
            canvas.ClipRoundRect(new SKRoundRect(clip.Value, 24), antialias: true);
        canvas.Translate(x, y);
        canvas.Scale(scale);
        canvas.Translate(-reach, -reach);
        canvas.DrawPicture(picture);
        canvas.Restore();
        return this;
    }

    public Mock Icon(string name, float x, float y, int size)
    {
        var picture =
            iconPictures.GetOrAdd($"{name} {size}", _ => Icons.Make(picks[name], size));
        return Paint(picture, x, y);
    }

    /// <summary>One line of text on its baseline.</summary>
    /// <param name="align">0 starts at x, .5 is centred on it, 1 ends there.</param>
    /// <param name="line">Width of the outline: a fifth of the size on parts, none on paper.</param>
    public Mock Text(
        string text, float x, float y, float size, string colour = White, float align = 0, float? line = null)
    {
        using var runs = new SKPathBuilder();
        float width = 0;
        foreach (var (part, face) in Runs(text))
        {
            using var font = new SKFont(face, size);
            using var glyphs = font.GetTextPath(part, new SKPoint(width, 0));
            runs.AddPath(glyphs);
            width += font.MeasureText(part);
        }

        using var path = runs.Detach();
        canvas.Save();
        canvas.Translate(x - width * align, y);
        float outline = line ?? (colour is Dark or Soft ? 0 : size / 5);
        using var paint = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = outline };
        if (outline > 0)
        {
            paint.Style = SKPaintStyle.StrokeAndFill;
            paint.Color = SKColor.Parse(Dark);
            canvas.DrawPath(path, paint);
            canvas.Translate(0, outline / 3); // a second copy below gives weight
            canvas.DrawPath(path, paint);
            canvas.Translate(0, -outline / 3);
        }

        paint.Style = SKPaintStyle.Fill;
        paint.Color = SKColor.Parse(colour);
        canvas.DrawPath(path, paint);
        canvas.Restore();
        return this;
    }

    /// <summary>A button with its text, or with a price in front of it.</summary>
    public Mock Button(string colour, string text, float x, float y, float w, float h = 96, string? price = null)
    {
        Part($"btn_single_line_{colour}", x, y, w, h);
        if (price == null)
            return Text(text, x + w / 2, y + h / 2 + 10, 40, align: .5f);
        return Icon(price, x + 20, y + h / 2 - 32, 56).Text(text, x + w / 2 + 28, y + h / 2 + 10, 40, align: .5f);
    }

    /// <summary>A reward slot with its count in the lower right corner.</summary>
    public Mock Slot(string quality, string icon, string count, float x, float y, int size = 120)
    {
        Part($"ty_item_base_{quality}", x, y, size, size + 6)
            .Icon(icon, x + size * .15f, y + size * .12f, (int)(size * .7f));
        return Text(count, x + size - 12, y + size - 12, size * .25f, align: 1);
    }

    /// <summary>
    /// A window with its title board and close button; content starts 40 inside and 60 below the top.
    /// </summary>
    public Mock Window(string title, float x, float y, float w, float h)
    {
        Part("panel", x, y, w, h).Part("title", x + w / 2 - 210, y - 52, 420, 100);
        return Text(title, x + w / 2, y + 14, 46, align: .5f).Part("btn_close", x + w - 62, y - 24);
    }

    private static SKTypeface Font(string name) => SKTypeface.FromFile(Checkout.Source($"fonts/{name}.ttf"));

    private static IEnumerable<(string Text, SKTypeface Face)> Runs(string text)
    {
        static SKTypeface Face(char c) => c is >= '\uac00' and < '\ud7a4' ? hangul : c >= '\u2e80' ? han : latin;
        int start = 0;
        for (int k = 1; k <= text.Length; k++)
        {
            if (k < text.Length && Face(text[k]) == Face(text[start]))
                continue;
            yield return (text[start..k], Face(text[start]));
            start = k;
        }
    }
}
