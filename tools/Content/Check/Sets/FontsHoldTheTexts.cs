using Kelvory.Engine.Text;

namespace Kelvory.ContentTool.Check.Sets;

/// <summary>The fonts are cut down, and a character that none of them holds would show as a box.</summary>
public sealed class FontsHoldTheTexts : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        foreach (string file in content.List("content/texts", "*.tsv"))
        {
            foreach (var (index, line) in File.ReadLines(content.PathOf(file)).Index())
            {
                if (Fonts.Missing(Shown(line)) is [_, ..] missing)
                    faults.Add(file, index + 1, $"no font has {Listed(missing)}: see content/fonts/README.md");
            }
        }
    }

    /// <summary>The part of a line that a player can see: neither comments nor keys.</summary>
    private static string Shown(string line) => line.StartsWith('#') ? "" : string.Concat(line.Split('\t').Skip(1));

    private static string Listed(string characters) =>
        string.Join(", ", characters.EnumerateRunes().Select(c => $"{c} (U+{c.Value:X4})"));
}
