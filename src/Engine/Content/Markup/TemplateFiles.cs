namespace Kelvory.Engine.Content.Markup;

/// <summary>The files of one folder of templates, each parsed once.</summary>
internal sealed class TemplateFiles(string folder)
{
    private const string StylesName = "styles";

    private readonly Dictionary<string, Tag> parsed = [];
    private readonly Dictionary<string, DateTime> readAt = [];
    private SortedSet<string>? listed;
    private string[]? addresses;
    private StyleSheet? styles;

    public string Folder { get; } = folder;

    public IReadOnlyList<string> Addresses => addresses ??= [.. Listed.Where(address => !IsStyles(address))];

    /// <summary>What the files named styles.xml define, in whatever folder.</summary>
    public StyleSheet Styles => styles ??= new StyleSheet(Listed.Where(IsStyles).SelectMany(one => Read(one).Children));

    public bool HasChanged => !Listed.SetEquals(List())
        || readAt.Any(file => File.GetLastWriteTimeUtc(PathOf(file.Key)) != file.Value);

    private SortedSet<string> Listed => listed ??= new SortedSet<string>(List(), StringComparer.Ordinal);

    /// <summary>
    /// Uses the file list, so an address is case-sensitive on every system and cannot leave the folder.
    /// </summary>
    public bool Exists(string address) => Listed.Contains(address);

    /// <summary>The root element of a file that exists. It is shared: clone it before a change.</summary>
    public Tag Read(string address)
    {
        if (parsed.TryGetValue(address, out var root))
            return root;
        readAt[address] = File.GetLastWriteTimeUtc(PathOf(address));
        try
        {
            return parsed[address] = Tag.Parse(File.ReadAllText(PathOf(address)), $"{address}.xml");
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            throw new MarkupException(new Source($"{address}.xml", 1), failure.Message);
        }
    }

    public string NameOf(string address) => Peek(address)?["name"] ?? Path.GetFileName(address);

    public string[] LogicOf(string address) =>
        Peek(address) is { } root && root.Attributes.TryGetValue("logic", out var logic) ? logic.Words : [];

    private static bool IsStyles(string address) => Path.GetFileName(address) == StylesName;

    /// <summary>Returns null for a broken file; the error is reported when the template is loaded.</summary>
    private Tag? Peek(string address)
    {
        try
        {
            return Read(address);
        }
        catch (MarkupException)
        {
            return null;
        }
    }

    private IEnumerable<string> List() =>
        Files.Below(Folder, "*.xml").Select(file => Path.ChangeExtension(file, null));

    private string PathOf(string address) => Path.Combine(Folder, $"{address}.xml");
}
