namespace Kelvory.Art;

/// <summary>The folders of the repository in which this tool was built.</summary>
public static class Checkout
{
    public static string Root { get; } = FindRoot();

    /// <summary>The sources of the content.</summary>
    public static string Content => Path.Combine(Root, "content");

    /// <summary>Whatever builds and tools make; never committed.</summary>
    public static string Artifacts => Path.Combine(Root, "artifacts");

    /// <summary>The path of a source, such as "icons/icons.tsv".</summary>
    public static string Source(string address) => Path.Combine(Content, address);

    private static string FindRoot()
    {
        for (var above = new DirectoryInfo(AppContext.BaseDirectory); above != null; above = above.Parent)
        {
            if (File.Exists(Path.Combine(above.FullName, "Kelvory.slnx")))
                return above.FullName;
        }

        throw new DirectoryNotFoundException($"{AppContext.BaseDirectory} lies in no checkout of the game");
    }
}
