using System.Globalization;
using Kelvory.Engine.Drawing;

namespace Kelvory.Engine.Text.Setting;

/// <summary>One tag of a rich text.</summary>
internal ref struct Tag
{
    public TagKind Kind;

    /// <summary>Characters that it takes in the text.</summary>
    public int Length;

    public Color Color;

    /// <summary>In units, or as a fraction of the label's size.</summary>
    public float Size;

    public bool SizeIsShare;

    public ReadOnlySpan<char> SpriteName;

    /// <summary>Reads the tag with which the text begins, if it does.</summary>
    public static bool TryRead(ReadOnlySpan<char> text, out Tag tag)
    {
        tag = default;
        if (text[0] != '<' || text.IndexOf('>') is not (> 0 and var end))
            return false;
        var inside = text[1..end];
        int equals = inside.IndexOf('=');
        var name = (equals < 0 ? inside : inside[..equals]).TrimEnd();
        var value = equals < 0 ? [] : inside[(equals + 1)..].Trim(" \"'");
        TagKind? kind = name switch
        {
            "color" when Color.TryParse(HexOf(value), out tag.Color) => TagKind.Color,
            "/color" => TagKind.EndColor,
            "size" when tag.TryReadSize(value) => TagKind.Size,
            "/size" => TagKind.EndSize,
            "sprite name" => TagKind.Sprite,
            "br" or "br/" => TagKind.Break,
            "b" or "/b" => TagKind.Bold,
            _ => null,
        };
        tag.Kind = kind.GetValueOrDefault();
        tag.Length = end + 1;
        tag.SpriteName = value;
        return kind != null;
    }

    // Softer than the pure colours, so that they can be read on light and on dark ground.
    private static ReadOnlySpan<char> HexOf(ReadOnlySpan<char> color) => color switch
    {
        "red" => "#f0503c",
        "green" => "#56bf45",
        "blue" => "#3f8ff5",
        "yellow" => "#ffc62e",
        "orange" => "#ff9a2e",
        "purple" => "#a45cf0",
        "grey" or "gray" => "#a79fb4",
        "white" => "#ffffff",
        "black" => "#000000",
        _ => color,
    };

    private bool TryReadSize(scoped ReadOnlySpan<char> value)
    {
        SizeIsShare = value.EndsWith('%');
        bool read = float.TryParse(value.TrimEnd('%'), NumberStyles.AllowDecimalPoint, null, out Size);
        if (SizeIsShare)
            Size /= 100;
        return read && Size > 0 && float.IsFinite(Size);
    }
}
