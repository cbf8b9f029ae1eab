using System.Security.Cryptography;
using System.Text;

namespace Kelvory.ContentTool.Build;

/// <summary>
/// The inputs of a step's last run, and the files it made. Only names inside the repository and the contents of files
/// count, never times, so built content stays valid when it is copied to another checkout.
/// </summary>
internal sealed record Stamp(string Hash, string[] Files)
{
    public static Stamp? Read(string file) =>
        File.Exists(file) && File.ReadAllLines(file) is [var hash, .. var files] ? new(hash, files) : null;

    public static string HashOf(IStep step, string root)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(Encoding.UTF8.GetBytes(step.Version));
        foreach (string file in step.Sources.SelectMany(source => FilesOf(source, root)))
        {
            byte[] bytes = File.ReadAllBytes(Path.Combine(root, file));
            hash.AppendData(Encoding.UTF8.GetBytes($"\n{file}\n{bytes.Length}\n"));
            hash.AppendData(bytes);
        }

        return Convert.ToHexStringLower(hash.GetHashAndReset());
    }

    public void Write(string file) => File.WriteAllLines(file, [Hash, .. Files]);

    private static IEnumerable<string> FilesOf(string source, string root) =>
        File.Exists(Path.Combine(root, source))
            ? [source]
            : Engine.Content.Files.Below(Path.Combine(root, source)).Select(file => $"{source}/{file}");
}
