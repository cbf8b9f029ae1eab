using System.Text;
using Kelvory.Engine.Content;
using Kelvory.Engine.Text.Glyphs;
using Kelvory.Engine.Text.Setting;
using SkiaSharp;

namespace Kelvory.Engine.Text;

/// <summary>
/// The three fonts, each for its own script: digits and Latin, Hangul, and Chinese with all the rest. What a font lacks
/// is taken from another; what all lack is drawn as a box. A font is loaded when its script first appears.
/// </summary>
public static class Fonts
{
    private const string Latin = "fonts/Baloo2.ttf";
    private const string Hangul = "fonts/Jua.ttf";
    private const string Chinese = "fonts/NotoSansSC.ttf";

    private static readonly Dictionary<string, SKFont?> Loaded = [];
    private static readonly Dictionary<Rune, Glyph> Known = [];
    private static string? folder;

    /// <summary>The characters of a text that no font has, each once.</summary>
    public static string Missing(string text) =>
        string.Concat(text.EnumerateRunes().Distinct().Where(character => GlyphOf(character) == Glyph.Missing));

    internal static Glyph GlyphOf(Rune character)
    {
        if (folder != Assets.Folder)
        {
            folder = Assets.Folder;
            Loaded.Clear();
            Known.Clear();
        }

        if (!Known.TryGetValue(character, out var glyph))
            Known[character] = glyph = Choose(character);
        return glyph;
    }

    private static Glyph Choose(Rune character)
    {
        if (character.Value is ' ' or '\t' or '\u00a0')
            return Glyph.Space;
        if (LineBreaks.IsUnseen(character))
            return Glyph.Unseen;
        string own = LineBreaks.IsHangul(character) ? Hangul : IsLatin(character) ? Latin : Chinese;
        foreach (string address in (ReadOnlySpan<string>)[own, Chinese, Latin, Hangul])
        {
            if (Load(address) is { } font && font.GetGlyph(character.Value) is > 0 and var id)
                return new Glyph(font, id);
        }

        return Glyph.Missing;
    }

    /// <summary>Only Chinese texts hold ellipses and dashes, at half the height of their characters.</summary>
    private static bool IsLatin(Rune character) => character.Value is < 0x2e80 and not ('…' or '—');

    private static SKFont? Load(string address)
    {
        if (Loaded.TryGetValue(address, out var font))
            return font;
        if (Assets.Exists(address) && SKTypeface.FromFile(Assets.PathOf(address)) is { } face)
            font = new SKFont(face, Glyph.Em) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
        else
            Log.Error($"The font {address} cannot be read.");
        return Loaded[address] = font;
    }
}
