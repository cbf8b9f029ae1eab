namespace Kelvory.Art.Windows;

/// <summary>A line of the pick list: which drawing an icon shows, and in what colours.</summary>
/// <param name="Set">
/// "gi" is a silhouette on a medallion, "kit" one of the game's own, "map" a thing of the home map.
/// </param>
public sealed record IconPick(int Line, string Name, string Set, string Drawing, string[] Options)
{
    public const string List = "icons/icons.tsv";

    /// <summary>The tint of a drawing or the colour of a medallion.</summary>
    public string? Colour => Option("c");

    /// <summary>The drawing that a heap or chest is full of.</summary>
    public string Filling => Option("of") ?? "";

    public static IEnumerable<IconPick> All() => File.ReadLines(Checkout.Source(List))
        .Select((text, index) => (Text: text, Line: index + 1))
        .Skip(1)
        .Where(row => row.Text != "")
        .Select(row => Parse(row.Line, row.Text));

    internal static InvalidDataException Fault(int line, string message) => new($"content/{List}({line}): {message}");

    private static IconPick Parse(int line, string text) =>
        text.Split('\t') is [var name, var source, .. var options] && source.Split(':') is [var set, var drawing]
            ? new(line, name, set, drawing, [.. options.SelectMany(cell => cell.Split(' '))])
            : throw Fault(line, "expected a name, a tab and set:drawing");

    private string? Option(string key) =>
        Options.FirstOrDefault(option => option.StartsWith(key + "=", StringComparison.Ordinal))?[(key.Length + 1)..];
}
