/*
 * Generates the row classes in memory and compares their text with the files on disk.
 */
using Kelvory.Rows;

namespace Kelvory.ContentTool.Check.Tables;

/// <summary>The committed row classes are what the generator makes of the schema.</summary>
public sealed class RowClassesAreCurrent : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var generated = RowGenerator.Generate(content.Tables.Schema);
        // The union covers both directions: a class not yet written has no file, and a leftover
        // file has no generated text, so its comparison with null fails.
        foreach (string file in generated.Keys.Union(content.List(RowGenerator.RowFolder, "*.cs")))
        {
            string path = content.PathOf(file);
            if (!File.Exists(path) || File.ReadAllText(path) != generated.GetValueOrDefault(file))
                faults.Add(file, 1, "does not fit the schema: run \"dotnet run --project tools/Rows\"");
        }
    }
}
