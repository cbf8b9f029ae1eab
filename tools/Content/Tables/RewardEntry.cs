using System.Globalization;
using System.Text.RegularExpressions;

namespace Kelvory.ContentTool.Tables;

/// <summary>
/// One entry of a reward text, parsed strictly. The game's own parser is more lenient, and turns minutes into coins at
/// once.
/// </summary>
/// <param name="IsMinutes">The amount is minutes of the item's income.</param>
public sealed partial record RewardEntry(int Item, double Amount, bool IsMinutes, bool HasChance)
{
    /// <summary>The entries of a text that can be read.</summary>
    public static List<RewardEntry> All(string text) => [.. text.Split('|').Select(Parse).OfType<RewardEntry>()];

    /// <summary>Null if the text is not an entry.</summary>
    public static RewardEntry? Parse(string text) => Form().Match(text) is { Success: true, Groups: var parts }
        ? new RewardEntry(
            int.Parse(parts["item"].Value, CultureInfo.InvariantCulture),
            double.Parse(parts["amount"].Value, CultureInfo.InvariantCulture),
            parts["minutes"].Success,
            parts["chance"].Success)
        : null;

    // Only coins come in fractions and beyond 32 bits.
    [GeneratedRegex("""
        ^\( (  (?<item>1)(?<minutes>m)?, (?<amount>[0-9]+(\.[0-9]+)?(e[0-9]+)?)
             | ((?<item>4)(?<minutes>m) | (?<item>[0-9]{1,9})), (?<amount>[0-9]{1,9}) )
        (?<chance>,(0?\.[0-9]+|1))? \)$
        """, RegexOptions.IgnorePatternWhitespace | RegexOptions.ExplicitCapture)]
    private static partial Regex Form();
}
