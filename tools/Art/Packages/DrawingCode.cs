using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Kelvory.Art.Packages;

/// <summary>
/// Tells which source files a package is drawn by. The sources are embedded in this assembly, so they are the ones that
/// it was compiled from. A file uses another if it names a type or an extension method that the other declares.
/// </summary>
public static partial class DrawingCode
{
    private static readonly string[] Files = [.. ReadEmbedded().Order(StringComparer.Ordinal)];

    private static readonly ILookup<string, string> FilesByName = Files
        .SelectMany(file => Declaration().Matches(file).Select(match => (Name: match.Groups["name"].Value, file)))
        .ToLookup(declared => declared.Name, declared => declared.file);

    /// <summary>A hash of all code that the package uses. It is the same in every checkout.</summary>
    public static string Fingerprint(IPackage package)
    {
        var used = FilesByName[package.GetType().Name].ToHashSet();
        var waiting = new Queue<string>(used);
        while (waiting.TryDequeue(out string? file))
        {
            var names = Name().Matches(CommentOrImport().Replace(file, "")).Select(match => match.Value).Distinct();
            foreach (string other in names.SelectMany(name => FilesByName[name]).Where(used.Add))
                waiting.Enqueue(other);
        }

        byte[] code = Encoding.UTF8.GetBytes(string.Concat(Files.Where(used.Contains)));
        return Convert.ToHexStringLower(SHA256.HashData(code));
    }

    private static IEnumerable<string> ReadEmbedded()
    {
        var assembly = typeof(DrawingCode).Assembly;
        foreach (string name in assembly.GetManifestResourceNames())
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
            yield return reader.ReadToEnd();
        }
    }

    [GeneratedRegex(
        @"^(\w+ )*(class|struct|record|enum|interface) (?<name>[A-Z]\w*)|\b(?<name>\w+)(<[^>]*>)?\(\s*this \w",
        RegexOptions.Multiline)]
    private static partial Regex Declaration();

    [GeneratedRegex(@"\b[A-Z]\w*")]
    private static partial Regex Name();

    [GeneratedRegex(@"^\s*(//|using |namespace )(?!static|var|\().*", RegexOptions.Multiline)]
    private static partial Regex CommentOrImport();
}
