/*
 * The constructor prepares all that stays the same: the crowd's texture corners and indices, and a
 * plate with skin, area and text for each panel and visible row. Move then computes where the
 * crowd's corners lie in a given frame, and Draw paints crowd, panels and rows in that order. Move
 * has to run before the first Draw, as until then all corners lie at the origin. BenchPlan
 * measures upwards from the bottom while the canvas measures downwards from the top, so each
 * position is flipped by Screen.Height on its way in.
 */
using System.Numerics;
using Kelvory.Engine.Content;
using Kelvory.Engine.Drawing;
using SkiaSharp;

namespace Kelvory.Play.Benchmarks;

/// <summary>
/// The benchmark's scene drawn directly with SkiaSharp, as fast as hand-written code can: the crowd is one batch, texts
/// are cached blobs, and rows out of sight were left out beforehand.
/// </summary>
internal sealed class StraightScene : IDisposable
{
    private const float Outline = BenchPlan.FontSize / 5;

    /// <summary>
    /// Made a raster image at once, so that decoding the file does not fall into a measured frame.
    /// </summary>
    private readonly SKImage page = SKImage.FromEncodedData(Assets.PathOf("atlases/ui_0.png")).ToRasterImage(true);
    private readonly SKFont latin = Font("fonts/Baloo2.ttf");
    private readonly SKFont chinese = Font("fonts/NotoSansSC.ttf");
    private readonly SKPaint crowd = new();
    private readonly SKPaint letters = new() { IsAntialias = true, Color = SKColors.White };

    private readonly SKPaint outline = new()
    {
        IsAntialias = true,
        Color = SKColor.Parse("#3b2330"),
        Style = SKPaintStyle.Stroke,
        StrokeWidth = Outline,
        StrokeJoin = SKStrokeJoin.Round,
    };

    /// <summary>
    /// Parallel arrays with four corners for each quad: the same index is the same corner, on the
    /// screen in places and in the atlas in texels.
    /// </summary>
    private readonly SKPoint[] places, texels;
    private readonly ushort[] indices;
    private readonly Plate[] panels, rows;

    public StraightScene()
    {
        crowd.Shader = page.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp,
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        // The parts of a person stay together and in the order of BenchPlan.Parts; Move relies on
        // this to tell person and part from a corner's index.
        SKPoint[] ofPerson = [.. BenchPlan.Parts.SelectMany(name => Corners(Region(name).Whole))];
        texels = [.. Enumerable.Repeat(ofPerson, BenchPlan.People).SelectMany(corners => corners)];
        places = new SKPoint[texels.Length];
        int[] ofQuad = [0, 1, 2, 0, 2, 3];
        // Six indices make the two triangles of a quad: i = 7 belongs to quad 1 and its corner 1,
        // which gives 1 * 4 + 1 = 5. With 16 bits they reach 65,536 corners, so the crowd may have
        // at most 16,384 quads.
        indices = [.. Enumerable.Range(0, texels.Length / 4 * 6).Select(i => (ushort)(i / 6 * 4 + ofQuad[i % 6]))];
        panels = Plates(BenchPlan.PanelSprite, Enumerable.Range(0, BenchPlan.Panels), BenchPlan.Panel,
            BenchPlan.PanelText);
        // Rows that overlap the list only in part are kept, and Draw clips them.
        rows = Plates(BenchPlan.RowSprite,
            Enumerable.Range(0, BenchPlan.Rows).Where(row => BenchPlan.Row(row).Overlaps(BenchPlan.List)),
            BenchPlan.Row, BenchPlan.RowText);
    }

    public void Move(int frame)
    {
        for (int first = 0; first < places.Length; first += 4)
        {
            // With 5 parts to a person, quad 12 would be part 2 of person 2.
            var (person, part) = Math.DivRem(first / 4, BenchPlan.Parts.Length);
            var at = BenchPlan.PersonAt(person, frame) + BenchPlan.PartAt(part);
            // Corners 0 and 2 lie opposite each other, so half their sum is the middle of the
            // sprite.
            var middle = new Vector2(texels[first].X + texels[first + 2].X, texels[first].Y + texels[first + 2].Y) / 2;
            // The matrices apply from left to right: the middle goes to the origin first, so that
            // scaling and turning happen around it, and the move comes last. The angle is negated
            // because flipping the vertical axis also reverses the sense of turning.
            var place = Matrix3x2.CreateTranslation(-middle) * Matrix3x2.CreateScale(BenchPlan.PartScale)
                * Matrix3x2.CreateRotation(float.DegreesToRadians(-BenchPlan.TurnOf(part, frame)))
                * Matrix3x2.CreateTranslation(at.X, Screen.Height - at.Y);
            for (int i = first; i < first + 4; i++)
                places[i] = Vector2.Transform(texels[i], place);
        }
    }

    public void Draw(SKCanvas canvas)
    {
        canvas.Clear(SKColors.Black);
        canvas.Save();
        // One factor, taken from the width, serves both axes, so the rest can be drawn in units of
        // Screen.
        canvas.Scale(canvas.DeviceClipBounds.Width / Screen.Width);
        canvas.DrawVertices(SKVertexMode.Triangles, places, texels, null, indices, crowd);
        Draw(canvas, panels);
        // Clipped only after the panels are drawn, since the clip is meant for the rows alone.
        // Restore lifts it together with the scale.
        canvas.ClipRect(Downwards(BenchPlan.List));
        Draw(canvas, rows);
        canvas.Restore();
    }

    public void Dispose()
    {
        foreach (var plate in panels.Concat(rows))
            plate.Text.Dispose();
        // All plates of one kind share a single skin, so it is disposed once through the first
        // plate, while each text belongs to its own plate. This needs at least one panel and one
        // visible row.
        IDisposable[] rest = [panels[0].Skin, rows[0].Skin, crowd, letters, outline, latin, chinese, page];
        foreach (var one in rest)
            one.Dispose();
    }

    private static SKFont Font(string address) =>
        new(SKTypeface.FromFile(Assets.PathOf(address)), BenchPlan.FontSize) { Subpixel = true };

    /// <summary>
    /// The upper edge comes from the maximum: with a height of 100, an area from 10 to 30 gets its
    /// top at 70 and its bottom at 90.
    /// </summary>
    private static SKRect Downwards(Rect area) =>
        new(area.Min.X, Screen.Height - area.Max.Y, area.Max.X, Screen.Height - area.Min.Y);

    private static SKPoint[] Corners(SKRectI area) =>
    [
        new(area.Left, area.Top), new(area.Right, area.Top), new(area.Right, area.Bottom), new(area.Left, area.Bottom),
    ];

    /// <summary>
    /// Whole is in pixels of the atlas, Middle in pixels from the sprite's own corner, as the
    /// nine-patch needs it. A width of 40 with 8 in columns 8 and 10 gives a middle from 8 to 32.
    /// The table is read anew in each call, and an unknown sprite throws.
    /// </summary>
    private static (SKRectI Whole, SKRectI Middle) Region(string sprite)
    {
        string[] cells = File.ReadLines(Assets.PathOf("atlases/ui.tsv")).Select(line => line.Split('\t'))
            .First(row => row[0] == sprite);
        int Cell(int column) => int.Parse(cells[column], provider: null);
        return (SKRectI.Create(Cell(2), Cell(3), Cell(4), Cell(5)),
            new SKRectI(Cell(8), Cell(9), Cell(4) - Cell(10), Cell(5) - Cell(11)));
    }

    private Plate[] Plates(string sprite, IEnumerable<int> which, Func<int, Rect> area, Func<int, string> text)
    {
        var (whole, middle) = Region(sprite);
        var skin = page.Subset(whole);
        return [.. which.Select(i => new Plate(skin, middle, Downwards(area(i)), Blob(text(i))))];
    }

    /// <summary>The text with its middle at the origin.</summary>
    private SKTextBlob Blob(string text)
    {
        SKFont FontOf(char letter) => char.IsAscii(letter) ? latin : chinese;
        using var builder = new SKTextBlobBuilder();
        // Starting half the total width to the left centres the text, even if it mixes both fonts.
        float x = -text.Sum(letter => FontOf(letter).MeasureText([letter])) / 2;
        // Gathers neighbouring letters of one font into a run. In "Lv升" the run grows to "Lv",
        // ends because the next letter needs the other font, and the last letter becomes a run of
        // its own.
        for (int start = 0, end = 1; start < text.Length; end++)
        {
            var font = FontOf(text[start]);
            if (end < text.Length && FontOf(text[end]) == font)
                continue;
            // The baseline lies below the origin by about half the height of the letters, which
            // centres them vertically.
            builder.AddRun(font.GetGlyphs(text[start..end]), font, new SKPoint(x, BenchPlan.FontSize * .35f));
            x += font.MeasureText(text[start..end]);
            start = end;
        }

        return builder.Build()!;
    }

    private void Draw(SKCanvas canvas, Plate[] plates)
    {
        foreach (var (skin, middle, area, text) in plates)
        {
            canvas.DrawImageNinePatch(skin, middle, area, SKFilterMode.Linear);
            canvas.DrawText(text, area.MidX, area.MidY, outline);
            // The second outline, slightly lower, thickens the bottom edge. The letters come last,
            // to cover the inner half of both strokes.
            canvas.DrawText(text, area.MidX, area.MidY + Outline / 3, outline);
            canvas.DrawText(text, area.MidX, area.MidY, letters);
        }
    }

    private sealed record Plate(SKImage Skin, SKRectI Middle, SKRect Area, SKTextBlob Text);
}
