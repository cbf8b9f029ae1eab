namespace Kelvory.ContentTool.Check.Sets;

/// <summary>The game asks for a sprite by its name alone, so of two with one name it would show either.</summary>
public sealed class SpriteNamesAreUnique : IRule
{
    public void Check(ContentSources content, Faults faults)
    {
        var packed = content.List("artifacts/content/atlases", "*.tsv").SelectMany(file => File
            .ReadLines(content.PathOf(file))
            .Select((row, index) => (Name: row.Split('\t')[0], File: file, Line: index + 1))
            .Skip(1));
        var single = content.List("artifacts/content/pictures", "*.png")
            .Select(file => (Name: Path.GetFileNameWithoutExtension(file), File: file, Line: 1));

        foreach (var namesakes in packed.Concat(single).GroupBy(sprite => sprite.Name))
        {
            foreach (var (name, file, line) in namesakes.Skip(1))
                faults.Add(file, line, $"{name} is also the name of a sprite in {namesakes.First().File}");
        }
    }
}
