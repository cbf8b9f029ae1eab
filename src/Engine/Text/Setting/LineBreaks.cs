using System.Globalization;
using System.Text;

namespace Kelvory.Engine.Text.Setting;

/// <summary>
/// Where a line may end. English and Korean break between words; Chinese breaks anywhere, but never so that a line
/// begins with a closing mark or ends with an opening one.
/// </summary>
internal static class LineBreaks
{
    /// <summary>An invisible character that prevents a line break.</summary>
    public const char Joiner = '\u2060';

    /// <summary>Stands for a picture in the text.</summary>
    public const char Picture = '\ufffc';

    private const string NeverFirst = "，。、；：？！）】》」』〉”’…—～·％,.;:?!)]}%\u2060";
    private const string NeverLast = "（【《「『〈“‘([{\u2060\ufffc";

    public static bool AllowsBetween(Rune before, Rune after)
    {
        if (IsSpace(after) || IsAmong(NeverFirst, after) || IsAmong(NeverLast, before))
            return false;
        return IsSpace(before) || IsChinese(before) || IsChinese(after) || after.Value == Picture
            || (before.Value == '-' && Rune.IsLetter(after));
    }

    /// <summary>Spaces at the end of a line hang over its edge.</summary>
    public static bool IsSpace(Rune character) => character.Value is ' ' or '\t' or '\u3000' or '\u200b';

    public static bool IsUnseen(Rune character) => character.Value is >= 0xfe00 and <= 0xfe0f
        || Rune.GetUnicodeCategory(character) is UnicodeCategory.Control or UnicodeCategory.Format;

    public static bool IsHangul(Rune character) =>
        character.Value is (>= 0xac00 and <= 0xd7a3) or (>= 0x3130 and <= 0x318f);

    private static bool IsChinese(Rune character) =>
        character.Value >= 0x2e80 && character.Value != Picture && !IsHangul(character);

    private static bool IsAmong(string marks, Rune character) =>
        character.IsBmp && marks.Contains((char)character.Value, StringComparison.Ordinal);
}
