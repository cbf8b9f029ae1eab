/*
 * Tests each cell whose column holds a number, numbers or a count against the format for that
 * kind, independent of the machine's culture. Whole parses the integers for both lists and counts.
 */
using System.Globalization;

namespace Kelvory.ContentTool.Check.Tables;

/// <summary>Big numbers, lists of numbers and count descriptions are written as their readers expect.</summary>
public sealed class NumbersCanBeRead : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        foreach (var (row, column, text) in content.Tables.Holding("number", "numbers", "count"))
        {
            bool readable = column.Holds switch
            {
                "number" => double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out double number)
                            && double.IsFinite(number) && number >= 0,
                "numbers" => text.Split('|').All(part => Whole(part) != null),
                _ => IsCount(text),
            };
            faults.Require(readable, row, $"{column.Name}: \"{text}\" cannot be read as {column.Holds}");
        }
    }

    /// <summary>
    /// With a bar, each choice is one whole number or two joined by ^, as in 1^20|2^5. Otherwise it
    /// is a number or a range: 3-7 passes, 7-3 fails, and 5 is compared with itself.
    /// </summary>
    private static bool IsCount(string text) => text.Contains('|')
        ? text.Split('|').All(choice => choice.Split('^', 2).All(part => Whole(part) != null))
        : text.Split('-', 2) is var ends && Whole(ends[0]) <= Whole(ends[^1]);

    /// <summary>
    /// No sign, space or separator is accepted. The null for unreadable text makes the comparison
    /// in IsCount false.
    /// </summary>
    private static int? Whole(string text) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number) ? number : null;
}
