namespace Kelvory.Engine.Content;

/// <summary>Files by their address inside a folder: with forward slashes on every system.</summary>
public static class Files
{
    /// <summary>The addresses of all files at any depth, sorted; empty if there is no such folder.</summary>
    public static string[] Below(string folder, string pattern = "*") =>
        Directory.Exists(folder)
            ? [.. Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))
                .Order(StringComparer.Ordinal)]
            : [];

    /// <summary>The path of a file that is about to be written; its folder is made.</summary>
    public static string Prepare(string folder, string address)
    {
        string path = Path.Combine(folder, address);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        return path;
    }
}
