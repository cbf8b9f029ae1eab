/*
 * Climbs from the program's own folder to the nearest one holding the schema, then replaces the
 * generated C# files below it.
 */
namespace Kelvory.Rows;

/// <summary>Writes the game's row classes anew from content/schema.tsv.</summary>
internal static class Program
{
    private static void Main()
    {
        string root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, Schema.File)))
            root = Path.GetDirectoryName(root) ?? throw new FileNotFoundException(Schema.File);

        // Generating comes before deleting, so a schema that fails to parse leaves the old files
        // alone.
        var files = RowGenerator.Generate(Schema.Read(root));
        foreach (string old in Directory.GetFiles(Path.Combine(root, RowGenerator.RowFolder), "*.cs"))
            File.Delete(old);
        foreach (var (file, code) in files)
            File.WriteAllText(Path.Combine(root, file), code);
        Console.WriteLine($"{files.Count} files written");
    }
}
