using System.Text;
using Kelvory.Engine.Text.Setting;

namespace Kelvory.Engine.Text;

/// <summary>
/// The tags that a label understands: &lt;color=#rrggbb&gt; or a colour's name, &lt;size=40&gt; or &lt;size=80%&gt;,
/// each nested, closed or left open; &lt;sprite name=X&gt;; &lt;br&gt;. Whatever else looks like a tag is shown.
/// </summary>
public static class RichText
{
    /// <summary>Makes a text that somebody typed safe to stand in a rich one: its tags are shown, not obeyed.</summary>
    public static string Escape(string text) => text.Replace("<", $"<{LineBreaks.Joiner}", StringComparison.Ordinal);

    /// <summary>The characters that a label would show, without tags and pictures.</summary>
    public static string Strip(string text)
    {
        var plain = new StringBuilder();
        for (int i = 0; i < text.Length; i++)
        {
            if (Tag.TryRead(text.AsSpan(i), out var tag))
            {
                i += tag.Length - 1;
                if (tag.Kind == TagKind.Break)
                    plain.Append('\n');
            }
            else if (text[i] != LineBreaks.Joiner)
            {
                plain.Append(text[i]);
            }
        }

        return plain.ToString();
    }

    /// <summary>The names of the pictures in a text.</summary>
    public static List<string> SpritesIn(string text)
    {
        var names = new List<string>();
        for (int i = 0; i < text.Length; i++)
        {
            if (Tag.TryRead(text.AsSpan(i), out var tag) && tag.Kind == TagKind.Sprite)
                names.Add(tag.SpriteName.ToString());
        }

        return names;
    }
}
