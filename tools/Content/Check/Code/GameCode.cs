using System.Text.RegularExpressions;

namespace Kelvory.ContentTool.Check.Code;

/// <summary>The game's C# as text, searched for the names of content that it holds as literals.</summary>
public sealed partial class GameCode(ContentSources content)
{
    private readonly (string File, string Text)[] files =
    [
        .. content.List("src/Game", "*.cs")
            .Where(file => !file.Contains("/obj/"))
            .Select(file => (file, Comment().Replace(File.ReadAllText(content.PathOf(file)), ""))),
    ];

    /// <summary>
    /// The string literals that calls pass as one of their arguments, also as the branches of a condition. Strings that
    /// are put together at run time cannot be seen.
    /// </summary>
    /// <param name="callee">A pattern for what precedes the opening parenthesis.</param>
    /// <param name="place">Which argument, from 0.</param>
    public IEnumerable<(string File, int Line, string Value)> Arguments(string callee, int place = 0)
    {
        var call = new Regex($@"{callee}\(");
        foreach (var (file, text) in files)
        {
            foreach (Match found in call.Matches(text))
            {
                foreach (var literal in Literals(text, found.Index + found.Length, place))
                    yield return (file, text.AsSpan(0, literal.Index).Count('\n') + 1, literal.Value);
            }
        }
    }

    private static IEnumerable<Group> Literals(string text, int start, int place)
    {
        int depth = 0;
        for (var token = Token().Match(text, start); token.Success && depth >= 0; token = token.NextMatch())
        {
            if (token.Value is "(" or "[" or "{")
                depth++;
            else if (token.Value is ")" or "]" or "}")
                depth--;
            else if (depth == 0 && token.Value == ",")
                place--;
            else if (depth == 0 && place == 0 && token.Groups["whole"] is { Success: true } literal)
                yield return literal;
        }
    }

    /// <summary>A text that is a whole argument or branch; any other text; a character; a bracket or comma.</summary>
    [GeneratedRegex("""(?<=[(,?:]\s*)"(?<whole>[^"\\\n]*)"(?=\s*[),:])|"(\\.|[^"\\\n])*"|'\\?.'|[()\[\]{},]""")]
    private static partial Regex Token();

    [GeneratedRegex(@"^ *//.*", RegexOptions.Multiline)]
    private static partial Regex Comment();
}
