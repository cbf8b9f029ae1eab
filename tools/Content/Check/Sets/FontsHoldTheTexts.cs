using System.Text;
using SkiaSharp;

namespace Kelvory.ContentTool.Check.Sets;

/// <summary>The fonts are cut down, and a character that none of them holds would show as a box.</summary>
public sealed class FontsHoldTheTexts : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        SKTypeface[] faces =
            [.. content.List("content/fonts", "*.ttf").Select(file => SKTypeface.FromFile(content.PathOf(file)))];
        SKFont[] fonts = [.. faces.Select(face => new SKFont(face))];
        foreach (string file in content.List("content/texts", "*.tsv"))
        {
            foreach (var (index, line) in File.ReadLines(content.PathOf(file)).Index())
            {
                Rune[] lacking = [.. Shown(line).Where(c => !fonts.Any(font => font.ContainsGlyph(c.Value)))];
                if (lacking.Length > 0)
                    faults.Add(file, index + 1, $"no font has {Listed(lacking)}: see content/fonts/README.md");
            }
        }

        foreach (IDisposable used in fonts.Concat<IDisposable>(faces))
            used.Dispose();
    }

    /// <summary>The characters of a line that a player can get to see: neither remarks nor keys.</summary>
    private static IEnumerable<Rune> Shown(string line) =>
        line.StartsWith('#') ? [] : string.Concat(line.Split('\t').Skip(1)).EnumerateRunes().Distinct();

    private static string Listed(Rune[] characters) =>
        string.Join(", ", characters.Select(c => $"{c} (U+{c.Value:X4})"));
}
