using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;
using Kelvory.Engine.Drawing;
using Kelvory.Engine.Text.Glyphs;

namespace Kelvory.Engine.Text.Setting;

/// <summary>
/// A text read into letters and broken into lines. Letters are measured in fractions of the font size, so that breaking
/// again at another size or width is one pass without garbage.
/// </summary>
internal sealed class Paragraph
{
    /// <summary>A box that was given the text's own width must hold it, whatever rounding did on the way.</summary>
    private const float Tolerance = .05f;

    private static readonly Stack<Color?> OuterColors = [];
    private static readonly Stack<float> OuterScales = [];

    private readonly List<Letter> letters = [];
    private int textLength;
    private bool hasBrokenWord;

    public ReadOnlySpan<Letter> Letters => CollectionsMarshal.AsSpan(letters);

    /// <summary>At least one, also without any letters.</summary>
    public List<Line> Lines { get; } = [];

    public float FontSize { get; private set; }

    public Vector2 Size { get; private set; }

    /// <param name="fontSize">What the sizes in tags are measured against.</param>
    public void Read(string text, bool rich, float fontSize)
    {
        letters.Clear();
        OuterColors.Clear();
        OuterScales.Clear();
        textLength = text.Length;
        Color? color = null;
        float scale = 1;
        for (int index = 0, length; index < text.Length; index += length)
        {
            if (!rich || !Tag.TryRead(text.AsSpan(index), out var tag))
            {
                Rune.DecodeFromUtf16(text.AsSpan(index), out var character, out length);
                Add(character, index, null, scale, color);
                continue;
            }

            length = tag.Length;
            switch (tag.Kind)
            {
                case TagKind.Color:
                    OuterColors.Push(color);
                    color = tag.Color;
                    break;
                case TagKind.EndColor:
                    OuterColors.TryPop(out color);
                    break;
                case TagKind.Size:
                    OuterScales.Push(scale);
                    scale = tag.SizeIsShare ? tag.Size : tag.Size / fontSize;
                    break;
                case TagKind.EndSize:
                    scale = OuterScales.TryPop(out float outer) ? outer : 1;
                    break;
                case TagKind.Sprite:
                    Add(new Rune(LineBreaks.Picture), index, Sprites.Get(tag.SpriteName), scale, color);
                    break;
                case TagKind.Break:
                    Add(new Rune('\n'), index, null, scale, color);
                    break;
            }
        }
    }

    public void Break(float fontSize, float width, float spacing)
    {
        FontSize = fontSize;
        Lines.Clear();
        hasBrokenWord = false;
        float top = 0, widest = 0;
        for (int first = 0; first <= letters.Count;)
        {
            int end = EndOfLine(first, width + Tolerance);
            var line = MakeLine(first, end, top);
            Lines.Add(line);
            top += line.Height * spacing;
            widest = Math.Max(widest, line.Width);
            first = end == letters.Count || letters[end].Character.Value == '\n' ? end + 1 : end;
        }

        Size = new Vector2(widest, letters.Count == 0 ? 0 : Lines[^1].Top + Lines[^1].Height);
    }

    /// <summary>Breaks at the largest size that fits the room, in whole units down from the largest allowed.</summary>
    public void BreakToFit(Vector2 room, float smallest, float largest, float width, float spacing)
    {
        Break(largest, width, spacing);
        if (smallest >= largest || Fits(room))
            return;
        int tooFew = 0, enough = (int)(largest - smallest);
        while (enough - tooFew > 1)
        {
            int less = (tooFew + enough) / 2;
            Break(largest - less, width, spacing);
            (tooFew, enough) = Fits(room) ? (tooFew, less) : (less, enough);
        }

        Break(largest - enough, width, spacing);
    }

    /// <summary>The leading above the first line and below the last may overflow.</summary>
    public bool Fits(Vector2 room) =>
        !hasBrokenWord && Size.X <= room.X + Tolerance && Size.Y - FontSize * Line.Air <= room.Y + Tolerance;

    /// <summary>The line that holds an index of the text, and how far into the line it lies.</summary>
    public (Line Line, float X) Find(int index)
    {
        int row = Lines.Count - 1;
        while (row > 0 && IndexOf(Lines[row].First) > index)
            row--;
        float x = 0;
        for (int i = Lines[row].First; i < Lines[row].End && letters[i].Index < index; i++)
            x += letters[i].Advance * FontSize;
        return (Lines[row], x);
    }

    /// <summary>The line nearest to a distance from the top.</summary>
    public Line LineAt(float depth)
    {
        int row = Lines.Count - 1;
        while (row > 0 && Lines[row].Top > depth)
            row--;
        return Lines[row];
    }

    /// <summary>The index of the text that is nearest to a distance into a line.</summary>
    public int IndexAt(Line line, float x)
    {
        int i = line.First;
        for (; i < line.End && x > letters[i].Advance * FontSize / 2; i++)
            x -= letters[i].Advance * FontSize;
        return IndexOf(i);
    }

    private int IndexOf(int letter) => letter < letters.Count ? letters[letter].Index : textLength;

    private void Add(Rune character, int index, Sprite? sprite, float scale, Color? color) => letters.Add(new Letter(
        character, index, sprite == null ? Fonts.GlyphOf(character) : Glyph.Unseen, sprite, scale, color,
        letters.Count > 0 && LineBreaks.AllowsBetween(letters[^1].Character, character)));

    private int EndOfLine(int first, float width)
    {
        var all = Letters;
        float x = 0;
        int lastChance = first;
        for (int i = first; i < all.Length; i++)
        {
            if (all[i].Character.Value == '\n')
                return i;
            if (all[i].MayBeginLine)
                lastChance = i;
            x += all[i].Advance * FontSize;
            if (x <= width || i == first || LineBreaks.IsSpace(all[i].Character))
                continue;
            hasBrokenWord |= lastChance == first;
            return lastChance == first ? i : lastChance;
        }

        return all.Length;
    }

    private Line MakeLine(int first, int end, float top)
    {
        float x = 0, inked = 0, scale = first == end ? 1 : 0;
        foreach (ref readonly var letter in Letters[first..end])
        {
            x += letter.Advance;
            scale = Math.Max(scale, letter.Scale);
            if (!LineBreaks.IsSpace(letter.Character))
                inked = x;
        }

        // Trailing spaces count: they may be intended as spacing, or the player may be typing.
        return new Line(first, end, (end == letters.Count ? x : inked) * FontSize, top, scale * FontSize);
    }
}
