namespace Kelvory.Engine.Content;

/// <summary>
/// The built content: files by address, such as "fonts/Jua.ttf". A published game has the folder "content" beside its
/// executable; in a checkout it is "artifacts/content".
/// </summary>
public static class Assets
{
    private static string? folder;

    /// <summary>Where the content lies. Tools and tests may name a folder of their own.</summary>
    public static string Folder
    {
        get => folder ??= FindFolder();
        set => folder = value;
    }

    public static bool Exists(string address) => File.Exists(PathOf(address));

    /// <summary>The file's bytes; null if there is no such file.</summary>
    public static byte[]? ReadBytes(string address) => Exists(address) ? File.ReadAllBytes(PathOf(address)) : null;

    /// <summary>The file's text; null if there is no such file.</summary>
    public static string? ReadText(string address) => Exists(address) ? File.ReadAllText(PathOf(address)) : null;

    /// <summary>The addresses of all files at any depth below a folder, sorted.</summary>
    public static IEnumerable<string> List(string below, string pattern = "*") =>
        Files.Below(PathOf(below), pattern).Select(file => $"{below}/{file}");

    public static string PathOf(string address) => Path.Combine(Folder, address);

    private static string FindFolder()
    {
        string published = Path.Combine(AppContext.BaseDirectory, "content");
        if (Directory.Exists(published))
            return published;
        for (var above = new DirectoryInfo(AppContext.BaseDirectory); above != null; above = above.Parent)
        {
            string built = Path.Combine(above.FullName, "artifacts", "content");
            if (Directory.Exists(built))
                return built;
        }

        return published;
    }
}
