/*
 * Groups the content files into sets by their first two folders and checks the credits page of
 * each. A set with the page goes to CheckLicences, which compares the licence names in its lines
 * with the licence files in both directions. A set without it gets a single fault, on its first
 * work or licence file.
 */
using System.Text.RegularExpressions;
using Kelvory.ContentTool.Build;

namespace Kelvory.ContentTool.Check.Sets;

/// <summary>
/// A set with fonts, pictures, sounds or licence texts says who made them, and its credits and its licence texts name
/// each other.
/// </summary>
public sealed partial class SetsHaveCredits : IRule
{
    private static readonly string[] works = [".ttf", ".otf", ".svg", ".png", ".jpg", ".webp", ".ogg", ".wav"];

    public void Check(ContentSources content, Faults faults)
    {
        // A file directly in content has one slash and belongs to no set; content/fonts/a.ttf has
        // two and belongs to content/fonts.
        foreach (var set in content.List("content").Where(file => file.Count('/') > 1).GroupBy(SetOf))
        {
            string credits = $"{set.Key}/{CreditsStep.Page}";
            string[] licences = [.. set.Where(file => Licence().IsMatch(file))];
            if (set.Contains(credits))
                CheckLicences(credits, File.ReadAllLines(content.PathOf(credits)), licences, faults);
            else if (set.FirstOrDefault(file => IsWork(file) || licences.Contains(file)) is { } work)
                faults.Add(work, 1, $"{credits} is missing: it says who made this, and under which licence");
        }
    }

    private static void CheckLicences(string credits, string[] lines, string[] licences, Faults faults)
    {
        // Keeps the line of each mention, so a licence named on two lines but absent is reported
        // on both.
        var named = lines.SelectMany((text, index) => Licence().Matches(text).Select(m => (m.Value, Line: index + 1)));
        foreach (var (name, line) in named.Where(n => !licences.Select(Path.GetFileName).Contains(n.Value)))
            faults.Add(credits, line, $"there is no file {name}");
        foreach (string licence in licences.Where(file => named.All(n => n.Value != Path.GetFileName(file))))
            faults.Add(licence, 1, $"{credits} does not say what this licence is for");
    }

    private static string SetOf(string file) => string.Join('/', file.Split('/')[..2]);

    /// <summary>
    /// Lowercased first, so that A.PNG counts as a work too.
    /// </summary>
    private static bool IsWork(string file) => works.Contains(Path.GetExtension(file).ToLowerInvariant());

    [GeneratedRegex(@"LICENSE-[\w-]+\.txt")]
    private static partial Regex Licence();
}
