using System.Text.RegularExpressions;
using Kelvory.ContentTool.Tables;

namespace Kelvory.ContentTool.Check.Texts;

/// <summary>Every text exists in all four languages, and each of them takes the same values.</summary>
public sealed partial class TextsAreComplete : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        foreach (var row in content.Tables[SourceTables.Texts])
        {
            string key = row["LanguageKey"];
            faults.Require(key != "" && !key.Contains('&'), row, "a key is not empty and holds no &");
            foreach (string language in SourceTables.Languages)
            {
                string text = row[language];
                if (text == "")
                    faults.Add(row, $"{key}: no {language} text");
                else if (language is "English" or "Korean" && text.Any(IsChinese))
                    faults.Add(row, $"{key}: the {language} text is Chinese");
                else if (!CanBeFilled(text))
                    faults.Add(row, $"{key}: a stray brace in {language}");
                else if (!PlaceholdersOf(text).SetEquals(PlaceholdersOf(row["Chinese"])))
                    faults.Add(row, $"{key}: {language} has other placeholders than Chinese");
            }
        }
    }

    private static bool IsChinese(char letter) => letter is >= '\u3400' and <= '\u9FFF';

    private static HashSet<string> PlaceholdersOf(string text) =>
        [.. Placeholder().Matches(text).Select(match => match.Value)];

    private static bool CanBeFilled(string text) => Placeholder().Replace(text, "").AsSpan().IndexOfAny('{', '}') < 0;

    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Placeholder();
}
