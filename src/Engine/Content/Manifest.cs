namespace Kelvory.Engine.Content;

/// <summary>Lists the built content's files with their lengths, so that a broken installation is noticed.</summary>
public static class Manifest
{
    public const string Address = "manifest.tsv";

    /// <summary>Lists what lies in the folder now.</summary>
    public static void Write(string folder)
    {
        string file = Path.Combine(folder, Address);
        string[] lines = [.. Files.Below(folder).Where(name => name != Address).Select(name => LineOf(folder, name))];
        if (!File.Exists(file) || !File.ReadLines(file).SequenceEqual(lines))
            File.WriteAllLines(file, lines);
    }

    /// <exception cref="IOException">A file of the content is missing or has another length.</exception>
    public static void Verify()
    {
        foreach (string line in File.ReadLines(Assets.PathOf(Address)))
        {
            string name = line.Split('\t')[0];
            if (LineOf(Assets.Folder, name) != line)
                throw new IOException($"{name} does not have the length that it was built with.");
        }
    }

    private static string LineOf(string folder, string name) =>
        $"{name}\t{new FileInfo(Path.Combine(folder, name)).Length}";
}
