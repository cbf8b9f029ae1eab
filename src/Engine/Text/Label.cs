using System.Numerics;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Scene;
using Kelvory.Engine.Text.Glyphs;
using Kelvory.Engine.Text.Setting;
using Kelvory.Engine.Ui;

namespace Kelvory.Engine.Text;

/// <summary>
/// A text in a box. It is set into lines only when it is drawn or measured, so writing to a label that nobody sees
/// costs next to nothing. What does not fit runs over the edge; it is never cut off.
/// </summary>
public sealed class Label : Graphic
{
    private static readonly Color Ink = Color.Parse("#3b2330");

    [Kept] private string text = "";
    [Kept] private float fontSize = 34;
    [Kept] private float minFontSize = 16;
    [Kept] private float lineSpacing = 1;
    [Kept] private bool rich = true;
    [Kept] private bool wrap = true;
    [Kept] private bool bestFit;

    private readonly Paragraph paragraph = new();
    private readonly TextPainter textPainter = new();
    private bool isRead;
    private Vector2? setFor;

    public Label() => TakesPointer = false;

    /// <summary>May hold the tags of <see cref="RichText"/>.</summary>
    public string Text
    {
        get => text;
        set => Change(ref text, value ?? "");
    }

    /// <summary>In units; with <see cref="BestFit"/> the largest size that it takes.</summary>
    public float FontSize
    {
        get => fontSize;
        set => Change(ref fontSize, value);
    }

    /// <summary>Makes the text smaller until it fits its box.</summary>
    public bool BestFit
    {
        get => bestFit;
        set => Change(ref bestFit, value);
    }

    public float MinFontSize
    {
        get => minFontSize;
        set => Change(ref minFontSize, value);
    }

    /// <summary>Whether lines break at the edge of the box.</summary>
    public bool Wrap
    {
        get => wrap;
        set => Change(ref wrap, value);
    }

    /// <summary>False shows tags as they are written.</summary>
    public bool Rich
    {
        get => rich;
        set => Change(ref rich, value);
    }

    /// <summary>Multiplies the distance between lines.</summary>
    public float LineSpacing
    {
        get => lineSpacing;
        set => Change(ref lineSpacing, value);
    }

    public TextAlign Align { get; set; } = TextAlign.Center;

    /// <summary>Draws a line around the letters, with a second copy a little lower that gives them weight.</summary>
    public bool Outlined { get; set; }

    /// <summary>How far the outline reaches beyond the letters; 0 for a tenth of their size.</summary>
    public float OutlineWidth { get; set; }

    public Color OutlineColor { get; set; } = Ink;

    /// <summary>The size at which it is shown, after the best fit.</summary>
    public float ShownFontSize => Set().FontSize;

    /// <summary>Width and height of the text as it is shown.</summary>
    public Vector2 TextSize => Set().Size;

    public int LineCount => Set().Lines.Count;

    /// <summary>Whether all of the text lies within the box, without a word broken in two.</summary>
    public bool Fits => Set().Fits(Box.Size);

    public override Vector2 PreferredSize =>
        new(Measure(float.PositiveInfinity).X, Measure(wrap ? Box.Size.X : float.PositiveInfinity).Y);

    public override Rect? Bounds
    {
        get
        {
            var corner = Area.At(Share) - TextSize * Share;
            return new Rect(corner, corner + TextSize).Grown(OutlineWidth + fontSize / 4);
        }
    }

    /// <summary>From the left and from the bottom.</summary>
    private Vector2 Share => new((int)Align % 3 / 2f, 1 - (int)Align / 3 / 2f);

    /// <summary>The position that the lines are aligned to, at the top of the first.</summary>
    private Vector2 Origin => Area.At(Share) + new Vector2(0, Set().Size.Y * (1 - Share.Y));

    /// <summary>The room that the text takes at its full size when its lines may be this wide.</summary>
    public Vector2 Measure(float width)
    {
        Read();
        setFor = null;
        paragraph.Break(fontSize, width, lineSpacing);
        return paragraph.Size;
    }

    /// <summary>
    /// The caret before the character at this index of the text: as high as its line, without a width.
    /// </summary>
    public Rect CaretAt(int index)
    {
        var (line, x) = Set().Find(index);
        var top = Origin + new Vector2(x - line.Width * Share.X, -line.Top);
        return new Rect(top - new Vector2(0, line.Height), top);
    }

    /// <summary>The index in the text whose caret is nearest to a position seen from the pivot.</summary>
    public int IndexAt(Vector2 local)
    {
        var place = local - Origin;
        var line = Set().LineAt(-place.Y);
        return paragraph.IndexAt(line, place.X + line.Width * Share.X);
    }

    public override void Draw(Painter painter) =>
        textPainter.Draw(painter, Set(), Origin, Share.X, Outlined ? new Outline(OutlineColor, OutlineWidth) : null);

    private void Read()
    {
        if (!isRead)
            paragraph.Read(text, rich, fontSize);
        isRead = true;
    }

    private Paragraph Set()
    {
        var room = Box.Size;
        if (setFor == room)
            return paragraph;
        Read();
        float width = wrap ? room.X : float.PositiveInfinity;
        if (bestFit)
            paragraph.BreakToFit(room, minFontSize, fontSize, width, lineSpacing);
        else
            paragraph.Break(fontSize, width, lineSpacing);
        setFor = room;
        return paragraph;
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        isRead = false;
        setFor = null;
        ReportPreferredSize();
    }
}
